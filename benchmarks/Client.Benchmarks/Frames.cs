/*
 * Starts the client from its launch scene and measures a single step of its frame loop. Start runs
 * 15 simulated seconds, asks for the town if Place says so, and runs 10 more, so that loading lies
 * behind before Frame is measured.
 */
using System.IO;
using BenchmarkDotNet.Attributes;
using Helpers;
using Message.Gate.Protocol.GateC;
using Platform.Core;
using Platform.Devices;

namespace Client.Benchmarks;

/// <summary>A frame of the idle client without drawing: below 0.1 ms, no garbage.</summary>
[MemoryDiagnoser, ShortRunJob]
public class Frames
{
    const int Town = 1001;

    [Params("title", "town")] public string Place = "";

    [GlobalSetup]
    public void Start()
    {
        App.ContentFolder = Repository.Content;
        Setup.UseFolder(Directory.CreateTempSubdirectory("frames-").FullName);
        Setup.Prepare();
        Scenes.Load("Launch");
        Run(15);
        if (Place == "town") LoadingManager.Inst.StartLoading(new MSG_GC_ENTER_ZONE { MapId = Town });
        Run(10);
    }

    [Benchmark] public void Frame() => FrameLoop.Step(1 / 60f);

    static void Run(int seconds)
    {
        // Simulated, not real time: 15 seconds are 900 steps, run as fast as they go.
        for (var i = 0; i < seconds * 60; i++) FrameLoop.Step(1 / 60f);
    }
}
