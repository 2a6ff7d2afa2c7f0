namespace Drawing.Benchmarks;

using System;
using System.Collections.Generic;
using System.Diagnostics;

/// <summary>Times of frames, the first hundred left out. The processor's time counts when the machine is busy otherwise.</summary>
sealed class Clock
{
    public const int Frames = 400, WarmUp = 100;

    readonly List<double> times = new(Frames);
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
    public double Processor => processor / (Frames - WarmUp);

    public void Next()
    {
        count++;
        if (count > WarmUp && count <= Frames) times.Add(watch.Elapsed.TotalMilliseconds);
        if (count is not (WarmUp or Frames))
        {
            watch.Restart();
            return;
        }
        using Process self = Process.GetCurrentProcess();
        processor = self.TotalProcessorTime.TotalMilliseconds - processor;
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        watch.Restart();
    }

    public override string ToString() => $"{Median:0.00} ms a frame, {Processor:0.00} ms of processor, {garbage / (Frames - WarmUp)} bytes of garbage";
}
