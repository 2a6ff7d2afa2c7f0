namespace HomeServer;

sealed class HomeClock(TimeProvider time)
{
    readonly long start = time.GetTimestamp();

    /// <summary>Seconds since the server began; never jumps.</summary>
    public double Now => time.GetElapsedTime(start).TotalSeconds;

    /// <summary>Seconds since 1970.</summary>
    public int Date => (int)time.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>Days since 1970, as people count them here.</summary>
    public int Day => DayOf(Date);

    /// <summary>Seconds since 1970 at which the next day begins.</summary>
    public int NextDay
    {
        get
        {
            var midnight = DateTime.SpecifyKind(DateTime.UnixEpoch.AddDays(Day + 1), DateTimeKind.Unspecified);
            return (int)(midnight - time.LocalTimeZone.GetUtcOffset(midnight) - DateTime.UnixEpoch).TotalSeconds;
        }
    }

    public int DayOf(int date) => TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(date), time.LocalTimeZone).Date.Subtract(DateTime.UnixEpoch).Days;
}
