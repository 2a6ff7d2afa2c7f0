/*
 * Tests how Scenes replaces or adds scenes and how Objects delivers messages by path. Scene files
 * are written to a temporary content folder, and the Waker scripts in them note their waking and
 * ending in the static list seen. Loads and messages take effect while frames are stepped, so the
 * tests check the state before and after a step.
 */
using System;
using System.Collections.Generic;
using Platform.Core;
using Platform.Devices;

namespace Platform.Tests.Core;

public sealed class SceneTests : IDisposable
{
    /// <summary>
    /// Static, because the scene loader makes the Wakers and they have no way to a test's instance.
    /// The constructor empties it for each test.
    /// </summary>
    static readonly List<string> seen = [];
    readonly TempFolder folder = new();

    public SceneTests()
    {
        FrameLoop.Reset();
        seen.Clear();
        App.ContentFolder = folder.Path;
        Scenes.BuiltIn.Clear();
    }

    public void Dispose() => folder.Dispose();

    public sealed class Waker : Script
    {
        public Waker? Partner;
        public string Message = "";
        /// <summary>
        /// Tells whether the partner was set and whether B could be found at the moment of waking.
        /// </summary>
        protected override void OnCreate() => seen.Add($"{Name} sees {Partner?.Name} {Objects.Find("B")?.Name}");
        protected override void OnDestroy() => seen.Add($"{Name} ends");
        public void Take(string text) => Message = text;
    }

    [Fact]
    public void A_scene_takes_the_place_of_the_old_one_and_wakes_in_file_order()
    {
        folder.Write("Scene/Login.scene", "object A\n  Waker\n    Partner: @/B\nobject B\n  Waker\n    Partner: @/A\n");
        Scenes.BuiltIn.AddRange(["Scene/Launch", "Scene/Login"]);
        SceneObject old = new("Old"), child = new("child", new SceneObject("Stays").Transform);
        old.Add<Waker>();
        Objects.KeepOverScenes(child);
        List<int> entered = [];
        Scenes.Entered += Note;
        // Drops what the Waker on the old object noted when it was added.
        seen.Clear();

        var load = Scenes.Load("Login");
        FrameLoop.Step(0.02f);
        // After one step the load stands at 0.9 and the old object still lives; the second step
        // makes the change.
        Assert.True(load.Progress == 0.9f && !load.Done && old);
        FrameLoop.Step(0.02f);
        Scenes.Entered -= Note;
        Assert.True(load.Done && load.Progress == 1 && !old && child);
        // A sees B although B stands later in the file, so objects and references are complete
        // before the first script wakes.
        Assert.Equal(["Old ends", "A sees B B", "B sees A B"], seen);
        // Login is the second entry of BuiltIn, hence index 1.
        Assert.Equal([1], entered);

        Scenes.Load("Scene/Login.scene", add: true);
        Frames.Run(0.06f);
        // Two Wakers from the first load and two from the added scene; the one on the old object
        // is gone.
        Assert.Equal(4, Objects.FindComponents<Waker>().Count);

        void Note(Scene scene) => entered.Add(scene.Index);
    }

    [Fact]
    public void A_missing_scene_ends_its_load_and_leaves_the_old_one()
    {
        SceneObject old = new("Old");
        using Logged log = new();
        var load = Scenes.Load("Nowhere");
        Frames.Run(0.04f);
        Assert.True(load.Done && load.Scene is null && old);
        Assert.Equal("there is no scene Nowhere", Assert.Single(log.Lines));
    }

    [Fact]
    public void Messages_by_path_arrive_in_a_later_frame()
    {
        var waker = new SceneObject("Target", new SceneObject("Root").Transform).Add<Waker>();
        Objects.Send("Root/Target", "Take", "photo.png");
        Assert.Equal("", waker.Message);
        FrameLoop.Step(0.02f);
        Assert.Equal("photo.png", waker.Message);
    }
}
