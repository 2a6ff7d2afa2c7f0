/*
 * Checks the way of messages between the session and the Lua scripts, in both directions. The
 * constructor makes the message ids and connects; Deliver then plays incoming messages, and a Peer
 * reads what scripts send. The tests cover answers across sessions, long and empty bodies, errors,
 * and the match of message names with the schemas.
 */
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using RazAderureru;

namespace Client.Tests.Scripts;

public sealed class MessageTests : ScriptTest
{
    public MessageTests()
    {
        GateCIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
        Connect();
    }

    public override void Dispose()
    {
        // The session is static, so it is cleared lest the next test inherit it.
        NET.mProtocol = null;
        base.Dispose();
    }

    [Fact]
    public void AScriptAnswersAMessageOnceAlsoAfterANewSession()
    {
        Run("""
            Messages = require 'Net.Messages'
            heard = 0
            Messages.On('MSG_GC_ENTER_WORLD', function(record) heard = heard + 1 end)
            """);
        Deliver(new MSG_GC_ENTER_WORLD());
        // The script does not register again. Two deliveries in two sessions must give 2: fewer
        // means the answer was lost, more that it was registered twice.
        Connect();
        Deliver(new MSG_GC_ENTER_WORLD());
        Assert.Equal(2, Run("return heard"));
    }

    [Fact]
    public void ALongBodyArrivesWholeAndAFailingAnswerLosesNoBuffer()
    {
        Run("LuaNetUtil.AddResponser(7, function(module, body) got = #body assert(module == nil) end) LuaNetUtil.AddResponser(8, function() error 'no' end)");
        Deliver(7, new byte[10_000]);
        Assert.Equal(10_000, Run("return got"));
        // An empty body still calls the script, with a length of 0 in place of the earlier 10000.
        Deliver(7, []);
        Assert.Equal(0, Run("return got"));
        Assert.Throws<Scripting.ScriptException>(() => Deliver(8, [1]));
    }

    [Fact]
    public void ARequestOfAScriptArrivesAsTheRecord()
    {
        using var peer = new Peer();
        Run("require('Net.Messages').Send('MSG_CG_CREATE_CHARACTER', { Name = 'abc', Job = 2 })");
        Assert.Equal(["{ \"Name\": \"abc\", \"Job\": 2 }"], peer.Read(MSG_CG_CREATE_CHARACTER.Parser));
    }

    [Fact]
    public void FragmentsAreNamedAnewForAServerThatOnlyKnowsTheirOldNumber()
    {
        using var peer = new Peer();
        Run("require 'UI.Heroes.Cards'.Compose(1005, function(answer) made = answer.Rewards[1].TypeId end)");
        Assert.Equal(["""{ "MainType": 91, "Id": 1005, "Num": 1 }"""], peer.Read(MSG_CG_ITEM_COMPOSE.Parser));
        // The refusal of type 91 makes the script ask again with type 9, without a second call to
        // Compose. Its callback runs on the success below.
        Deliver(new MSG_ZGC_ITEM_COMPOSE { Result = (int)ErrorCode.NoSuchItem });
        Assert.Equal(["""{ "MainType": 9, "Id": 1005, "Num": 1 }"""], peer.Read(MSG_CG_ITEM_COMPOSE.Parser));
        Deliver(new MSG_ZGC_ITEM_COMPOSE { Result = 1, Rewards = { new REWARD_ITEM_INFO { TypeId = 1005 } } });
        Assert.Equal(1005, Run("return made"));
    }

    [Fact]
    public void WithoutASessionAnAnswerIsAnErrorInTheScript()
    {
        _ = Lua;
        NET.mProtocol = null;
        LuaNetUtil.ResetCurProtocol();
        // The error names the script and its line, so it is raised inside Lua and a script could
        // catch it.
        Assert.Contains("test:1: ", Assert.Throws<Scripting.ScriptException>(() => Run("LuaNetUtil.AddResponser(7, print)")).Message);
        // Unlike AddResponser, Send without a session raises nothing.
        Run("LuaNetUtil.Send(7, 'abc')");
    }

    /// <summary>
    /// YWJj is Base64 for abc. The results are compared by their ends because Lua may put a
    /// position before an error's text.
    /// </summary>
    [Theory]
    [InlineData("return #LuaNetUtil.GetLuaByteBuffer('')", 0)]
    [InlineData("return LuaNetUtil.GetLuaByteBuffer('YWJj')", "abc")]
    [InlineData("return select(2, pcall(LuaNetUtil.LoadLuaPBFile, '../../Main'))", "../../Main lies outside of the schemas")]
    [InlineData("return select(2, pcall(LuaNetUtil.LoadLuaPBFile, 'None'))", "there is no schema None")]
    public void BytesCross(string script, object expected) =>
        Assert.EndsWith(expected.ToString()!, Run(script)!.ToString());

    [Fact]
    public void EveryNameAndNumberOfAMessageFits()
    {
        // Decoding an empty body needs nothing but the message's type, so a name that no loaded
        // schema knows raises an error and fails the test.
        Assert.Equal(true, Run("""
            local pb = require 'pb'
            for _, schema in ipairs { 'GateC', 'CGate', 'CBarrack', 'BarrackC' } do pb.load(LuaNetUtil.LoadLuaPBFile(schema)) end
            for name in pairs(require 'Net.MessageIds') do pb.decode(name, '') end
            return true
            """));
    }
}
