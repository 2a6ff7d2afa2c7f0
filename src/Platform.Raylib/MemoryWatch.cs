using System;
using Platform.Devices;

namespace Platform.Raylib;

/// <summary>Tells the game when the machine runs short of memory.</summary>
sealed class MemoryWatch
{
    const float Pause = 5;

    float wait = Pause;
    long seen;

    public void Pass(float seconds)
    {
        wait -= seconds;
        if (wait > 0) return;
        wait = Pause;
        // Each collection measures the load anew.
        var memory = GC.GetGCMemoryInfo();
        if (memory.Index == seen) return;
        seen = memory.Index;
        if (memory.MemoryLoadBytes >= memory.HighMemoryLoadThresholdBytes) App.LowMemory();
    }
}
