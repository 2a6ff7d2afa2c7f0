/*
 * Checks that using a treasure map leads the player to the digging NPC before the digging game can
 * start. The constructor builds the interface and the scripts, enters the world, grants one map
 * and binds player and NPC to the field. The test acts through Open and Press, which both step the
 * field by half a second so that the scripts can react.
 */
using CustomEventSystem;
using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using Platform.Files;

namespace Client.Tests.Scripts;

/// <summary>A map leads through the town to the one who lets people dig.</summary>
public sealed class TreasureWayTests : IDisposable
{
    const string Digging = "Panel_Digging";
    const int Digger = 103;

    readonly Field field = new(Field.Town);
    readonly Peer server;

    public TreasureWayTests()
    {
        GateCIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
        Objects.Copy(Resources.Load<SceneObject>("UI/RootOverlay")!);
        UI.InitScene();
        UIManager.Inst.Init();
        _ = LuaManager.Inst;
        server = new();
        var world = new MSG_GC_ENTER_WORLD { MyselfInfo = new() { Uid = 7, HeroId = 1001 }, Currencies = new() };
        EventManager.Dispatch(EventConst.ON_ENTER_WORLD, new LuaByteBuffer(world.ToByteArray()));
        // Written straight into the scripts' store, so the map is there without a message from the
        // server.
        LuaManager.GetMainState()!.DoText("require 'Game.Me'.things[22] = { Id = 22, PileNum = 1 }", "test");
        Field.Registry.BindPlayer(PLAYER.CurrentActorInfo);
        Field.Registry.BindNPC(DataListManager.Inst.GetData("ZoneNPC", Digger)!);
        field.Step(1);
    }

    public void Dispose()
    {
        field.Dispose();
        server.Dispose();
    }

    [Fact]
    public void Who_is_far_away_is_led_there_first()
    {
        var (me, digger) = (PLAYER.CurrentActor!, Field.Registry.GetNPCActor(Digger)!);
        Open();
        Press("Confirm");
        Assert.False(UIManager.Inst.IsShowPanel(Digging));
        // The map is used at once, while the player is still far away.
        Assert.Equal(["{ \"UidHigh\": 2, \"UidLow\": 22, \"Num\": 1 }"], server.Read(MSG_CG_ITEM_USE.Parser));
        // Time alone must not open the panel again, only nearness.
        field.Step(2);
        Assert.False(UIManager.Inst.IsShowPanel(Digging));
        // Placed by hand 1.5 units beside the NPC, which stands for the end of the walk.
        me.Transform.Position = digger.Transform.Position + new Vector3(1.5f, 0, 0);
        field.Step(0.5f);
        Assert.True(UIManager.Inst.IsShowPanel(Digging));
        Press("Confirm");
        Assert.Equal(SGDungeonController.GameState.START, UIManager.Inst.GetPanel(Digging)!.Object.GetInChildren<SGDungeonController>()!.curGameState);
    }

    void Open()
    {
        EventManager.Dispatch(EventConst.OPEN_UI, Digging);
        field.Step(0.5f);
    }

    void Press(string button)
    {
        UIEventListener.Get(UI.GetButtonElement(UIManager.Inst.GetPanel(Digging)!.Transform)[button].Object).onClick!(null!);
        field.Step(0.5f);
    }
}
