/*
 * Checks how the main Lua state comes into being, where it finds its scripts, and what happens
 * when it can't start. Tests write a Main or start module first, because the first Run loads them.
 * A new EmptyWorld in the middle of a test stands for the next client, which reads the scripts
 * afresh. Other tests cover bundles, the name postfix and the release of functions.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using HotFix;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Scripting;

namespace Client.Tests.Scripts;

public sealed class StateTests : ScriptTest
{
    [Fact]
    public void TheFirstUseRunsMainAndTheNextClientReadsItsOwnScripts()
    {
        Write("Main", "function Main() ran = true end function OnLevelWasLoaded(index) level = index end");
        Assert.Equal(true, Run("return ran"));
        Assert.Equal(false, Run("return _LuaEncode"));
        // Without a new world the old state would stay, and the second Main would not be read.
        using var next = new EmptyWorld();
        Write("Main", "function Main() ran = 'again' end function OnLevelWasLoaded(index) end");
        Assert.Equal("again", Run("return ran"));
        Assert.Empty(Log);
    }

    [Fact]
    public void TheSameScriptsStartFromTheBundle()
    {
        var streaming = App.StreamingFolder;
        App.StreamingFolder = Path.Combine(App.DataFolder, "streaming");
        try
        {
            AssetsUtil.Init();
            CFG.assetBundleMode = true;
            var lua = Path.Combine(EmptyWorld.Content, "Lua");
            // Names in the bundle are flat: UI/Panel/Panel_Loading.lua becomes
            // UI$Panel$Panel_Loading.bytes.
            var files = Directory.EnumerateFiles(lua, "*", SearchOption.AllDirectories).Select(file =>
                (Path.GetRelativePath(lua, file).Replace('\\', '/').Replace(".lua", ".bytes").Replace('/', '$'), File.ReadAllBytes(file))).ToList();
            var bundle = AssetPath.Resolve(AssetsUtil.GetAssetBundlePath("lua/lua.ab"));
            Directory.CreateDirectory(Path.GetDirectoryName(bundle)!);
            BundleWriter.Write(bundle, files);
            // The bundle has to begin ABOffset bytes into the file, so that many zeros go in
            // front.
            File.WriteAllBytes(bundle, [.. new byte[AssetsUtil.ABOffset], .. File.ReadAllBytes(bundle)]);

            // _LuaEncode is true when scripts come from a bundle, and false when they come from
            // files.
            Assert.Equal(true, Run("return _LuaEncode and Event.OPEN_UI ~= nil"));
            Assert.Equal(true, Run("return #LuaNetUtil.LoadLuaPBFile('GateC') > 0 and #LuaNetUtil.LoadLuaPBFile('GateC.pb') > 0"));
            Assert.Equal(true, Run("return require('UI.Panel.Panel_Loading').New ~= nil"));
            Assert.Empty(Log);
        }
        finally
        {
            // Both settings are static, so they are put back even after a failed assertion.
            App.StreamingFolder = streaming;
            CFG.assetBundleMode = false;
        }
    }

    [Fact]
    public void ThePostfixChangesTheNamesOfAllButTheFirstScript()
    {
        // What start returns is appended to each later name: Main is read from Main_x, and
        // Own/Part from Own/Part_x.
        Write("start", "return '_x'");
        Write("Main_x", "function Main() ran = dofile 'Own/Part' end function OnLevelWasLoaded(index) end");
        Write("Own/Part_x", "return 'part'");
        Assert.Equal("part", Run("return ran"));
        Assert.Equal("UI/Panel/Panel_Login_x", LuaManager.Inst.FixLuaFileName("UI/Panel/Panel_Login"));
    }

    [Theory]
    [InlineData("function Main( end", "Main.lua:1: ")]
    [InlineData("function OnLevelWasLoaded() end", "there is no function Main")]
    public void ScriptsThatCannotStartLeaveANoticeWithAButtonToQuit(string main, string problem)
    {
        Write("Main", main);
        Assert.Null(LuaManager.GetMainState());
        Assert.Contains(Log, line => line.Contains(problem));
        Assert.NotNull(Objects.FindComponent<ScriptFailure>()!.Object.GetInChildren<Platform.Interface.Button>());
        Frames();
        // With no state to call into, this must still not throw.
        LuaManager.Inst.Call("CShapeInterface.ReBindProtocol");
    }

    [Fact]
    public void AMissingFunctionIsLoggedAndAReleasedOneLivesToTheNextFrame()
    {
        LuaManager.Inst.Call("Nothing.Here", 1);
        Assert.Contains("Nothing.Here", Assert.Single(Log));
        Run("function f() return 5 end");
        var function = LuaManager.Inst.GetLuaFunction("f")!;
        // Releasing twice must do no harm. The function still gives 5 in this frame, and only the
        // next one frees it.
        LuaManager.Inst.SetClearLuaFunc(function);
        LuaManager.Inst.SetClearLuaFunc(function);
        Assert.Equal(5, function.Invoke<int>());
        Frames();
        Assert.False(function.IsAlive);
    }
}
