using System;

namespace Platform.Tests;

static class Garbage
{
    /// <summary>Bytes of one call once everything has its size. The least of some, since the runtime now and then adds its own.</summary>
    public static long Of(Action act)
    {
        var least = long.MaxValue;
        for (var i = 0; i < 5 && least > 0; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            act();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
