namespace HomeServer;

sealed class HomeClock(TimeProvider time)
{
    readonly long start = time.GetTimestamp();

    /// <summary>Seconds since the server began; never jumps.</summary>
    public double Now => time.GetElapsedTime(start).TotalSeconds;

    /// <summary>Seconds since 1970.</summary>
    public int Date => (int)time.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>Days since 1970.</summary>
    public int Day => Date / 86400;
}
