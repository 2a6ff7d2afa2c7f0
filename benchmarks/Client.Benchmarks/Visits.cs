/*
 * Enters the town once through ZoneStart, then loads it a hundred times more, and prints memory
 * and object counts at chosen visits. After each entry Wait runs 300 frames, which is all the time
 * a visit has to finish. The data folder is deleted at the end.
 */
using System;
using System.Diagnostics;
using System.IO;
using Helpers;
using Message.Gate.Protocol.GateC;
using Platform.Core;
using Platform.Devices;

namespace Client.Benchmarks;

/// <summary>Enters the town anew, again and again. After the last visit there must be no more memory and objects than after the second.</summary>
static class Visits
{
    const int Town = 1001, Count = 100, Frames = 5 * 60;

    public static void Run()
    {
        App.ContentFolder = Repository.Content;
        Setup.UseFolder(Directory.CreateTempSubdirectory("visits-").FullName);
        Setup.Prepare();
        App.IsDrawn = false;
        ZoneStart.Begin(Town);
        Wait();
        for (var i = 1; i <= Count; i++)
        {
            var watch = Stopwatch.StartNew();
            LoadingManager.Inst.StartLoading(new MSG_GC_ENTER_ZONE { MapId = Town });
            Wait();
            if (MapManager.Inst.ZoneID != Town || !FrameworkManager.Inst.IsZoneFramework()) throw new InvalidOperationException($"visit {i} did not come to its end");
            // Prints visits 2, 10, 25, 50, 75 and 100. GetTotalMemory(true) collects first, so the
            // number shows what is still held. The watch is read last, so its time includes that
            // collection and the search for objects.
            if (i is 2 or 10 or Count || i % 25 == 0) Console.WriteLine($"visit {i}: {GC.GetTotalMemory(true) >> 10} KB, {Objects.FindComponents<Transform>(true).Count} objects, {watch.Elapsed.TotalMilliseconds:0} ms");
        }
        Directory.Delete(App.DataFolder, true);
    }

    static void Wait()
    {
        for (var i = 0; i < Frames; i++) FrameLoop.Step(1 / 60f);
    }
}
