/*
 * Measures a run of frames whose number is known from the start. The caller calls Next once after
 * each frame; Median and Processor hold good only after the last of them.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;

namespace Drawing.Benchmarks;

/// <summary>Times of frames, the first quarter left out. The processor's time counts when the machine is busy otherwise.</summary>
sealed class Clock(int frames = Clock.Frames)
{
    public const int Frames = 400;

    readonly List<double> times = new(frames);
    readonly int warmUp = frames / 4;
    readonly Stopwatch watch = Stopwatch.StartNew();
    double processor;
    long garbage;
    int count;

    public double Median
    {
        get
        {
            times.Sort();
            return times[times.Count / 2];
        }
    }

    /// <summary>Milliseconds a frame, all threads together.</summary>
    public double Processor => processor / (frames - warmUp);

    public void Next()
    {
        count++;
        // With 400 frames the first 100 are left out, and 101 to 400 give 300 times.
        if (count > warmUp && count <= frames) times.Add(watch.Elapsed.TotalMilliseconds);
        if (count != warmUp && count != frames)
        {
            watch.Restart();
            return;
        }
        using var self = Process.GetCurrentProcess();
        // Runs twice. At the end of the warm-up it stores the reading so far, at the last frame it
        // takes that from the new reading, which leaves the difference. The bytes work alike.
        processor = self.TotalProcessorTime.TotalMilliseconds - processor;
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        watch.Restart();
    }

    public override string ToString() => $"{Median:0.00} ms a frame, {Processor:0.00} ms of processor, {garbage / (frames - warmUp)} bytes of garbage";
}
