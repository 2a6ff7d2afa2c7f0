/*
 * Runs each gallery scene as a test case of its own, found by its name. The loop steps a frame and
 * then the run until the run is over or the time limit is reached, and a logged error fails the
 * case even if the steps succeed.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Gallery;
using Helpers;
using Platform.Core;
using Platform.Devices;

namespace Gallery.Tests;

public sealed class SceneTests
{
    const float LongestRun = 120;

    public static IEnumerable<object[]> Names => GalleryScenes.All.Select(t => new object[] { t.Name });

    /// <summary>
    /// A static constructor runs before Names is first read, so the content folder is set by then.
    /// </summary>
    static SceneTests() => App.ContentFolder = Repository.Content;

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_scene_goes_through_its_steps(string name)
    {
        List<string> faults = [];
        var sink = EngineLog.Sink;
        EngineLog.Sink = (level, text) => { if (level == LogLevel.Error) faults.Add(text); };
        Screen.Window = new NullWindow();
        try
        {
            using GalleryRun run = new(GalleryScenes.Make(name)!);
            while (!run.IsOver && Time.RealNow < LongestRun)
            {
                FrameLoop.Step(1 / 60f);
                run.Advance();
            }
            // This comes before the other checks so that the missed step, the topmost panel and
            // the logged errors appear in one message.
            if (run.Failure is { } missed) Assert.Fail($"{missed}; on top lies {PanelKeys.Topmost()?.panelKey}\n{string.Join('\n', faults)}");
            // Without a failure, a run that is not over has run out of time.
            Assert.True(run.IsOver, $"still busy with: {run.Step}");
            Assert.Empty(faults);
        }
        finally { EngineLog.Sink = sink; }
    }
}
