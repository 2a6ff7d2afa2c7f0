/*
 * Loads the built-in scenes one after another and checks that each one arrives and that none
 * leaves a fault in the log.
 */
using System.Linq;
using Platform.Core;

namespace Client.Tests;

public sealed class ScenesTests
{
    [Fact]
    public void Every_scene_wakes_without_a_fault_in_the_order_of_a_start()
    {
        using Logged log = new();
        Screen.Window = new NullWindow();
        FrameLoop.Reset();
        Setup.Prepare();
        foreach (var name in Scenes.BuiltIn.Select(AssetPath.Last))
        {
            var load = Scenes.Load(name);
            Frames.Until(() => load.Done, .02f);
            Assert.True(load.Scene != null, name);
            FrameLoop.Step(.02f);
            // The scenes after Launch wake with the tables read, as they do in a real start.
            if (name == "Launch") ResManager.Inst.InitResData();
        }
        // Somebody new touches and fights before he ever sees a town.
        Assert.NotNull(Objects.FindComponent<InputManager>());
        // Resetting first lets faults of the clearing up count too.
        FrameLoop.Reset();
        Assert.Empty(log.Faults);
    }
}
