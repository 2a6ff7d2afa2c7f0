using System;

namespace ServerShared.Calendar;

/// <summary>Unix time of local date-times, counted with the zone offset of 1970: off by what the offset has changed since.</summary>
/// <remarks><see cref="LocalTimestamp"/> is the one the timers use; it knows no zone.</remarks>
public static class Timestamp
{
    static readonly DateTime UnixStartTime = DateTime.UnixEpoch.ToLocalTime();

    public static ulong GetUnixTimeStamp(DateTime time) =>
        (ulong)((time - UnixStartTime).Ticks / TimeSpan.TicksPerMillisecond);

    public static int GetUnixTimeStampSeconds(DateTime time) =>
        (int)((time - UnixStartTime).Ticks / TimeSpan.TicksPerSecond);

    public static DateTime TimeStampToDateTime(ulong milliseconds) => UnixStartTime.AddMilliseconds(milliseconds);

    public static DateTime TimeStampToDateTime(int seconds) => UnixStartTime.AddSeconds(seconds);
}
