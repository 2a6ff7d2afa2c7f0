namespace Platform.Tests;

using System;

static class Garbage
{
    /// <summary>Bytes of one call once everything has its size. The least of some, since the runtime now and then adds its own.</summary>
    public static long Of(Action act)
    {
        long least = long.MaxValue;
        for (int i = 0; i < 5 && least > 0; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            act();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
