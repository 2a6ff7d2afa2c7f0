/*
 * Measures calls from the host into Lua: a bare function, a panel's OnUpdate through LuaBridge,
 * and an event with ten script listeners, with and without a text. Start prepares folders, scene
 * objects and a small panel script, then makes the bridge and registers the listeners. The
 * benchmarks only call what it left in place.
 */
using System;
using System.IO;
using BenchmarkDotNet.Attributes;
using CustomEventSystem;
using Platform.Core;
using Platform.Devices;
using RazAderureru;
using Scripting;

/// <summary>What a screen costs in each frame and at each event, beside a bare call of a script function.</summary>
[MemoryDiagnoser, ShortRunJob]
public class Hooks
{
    LuaBridge panel = null!;
    LuaFunction bare = null!;

    [GlobalSetup]
    public void Start()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Game.slnx"))) folder = Path.GetDirectoryName(folder)!;
        App.ContentFolder = Path.Combine(folder, "content");
        App.DataFolder = Directory.CreateTempSubdirectory().FullName;
        CFG.assetBundleMode = false;
        _ = new SceneObject("Managers", new SceneObject("GameManager").Transform);
        Directory.CreateDirectory(App.DataFolder + "/Android/Lua");
        // The script has to be on disk before the bridge named Panel is made.
        File.WriteAllText(App.DataFolder + "/Android/Lua/Panel.bytes", "return { New = function(m) return m end, OnUpdate = function(self) end }");
        panel = new LuaBridge("Panel", true, true);
        var lua = LuaManager.GetMainState()!;
        lua.DoText("for i = 1, 10 do LuaEventManager.AddListener(Event.START_INIT_GAME, function() end) end function f() end");
        bare = lua.GetFunction("f")!;
    }

    [Benchmark(Baseline = true)] public void Call() => bare.Call();
    [Benchmark] public void OnUpdate() => panel.Call("OnUpdate");
    [Benchmark] public void EventForTen() => EventManager.Dispatch(EventConst.START_INIT_GAME);
    [Benchmark] public void EventWithText() => EventManager.Dispatch(EventConst.START_INIT_GAME, "text");
}
