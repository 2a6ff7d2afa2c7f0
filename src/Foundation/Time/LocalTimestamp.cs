using System;

/// <summary>Unix-style stamps of the wall clock: no time zone is applied in either direction.</summary>
public static class LocalTimestamp
{
    public static readonly DateTime UnixStartTime = new(1970, 1, 1);

    public static ulong GetUnixTimeStamp(DateTime time) =>
        (ulong)((time - UnixStartTime).Ticks / TimeSpan.TicksPerMillisecond);

    public static int GetUnixTimeStampSeconds(DateTime time) =>
        (int)((time - UnixStartTime).Ticks / TimeSpan.TicksPerSecond);

    /// <param name="unixTimestamp">In milliseconds; the overload with an int takes seconds.</param>
    public static DateTime TimeStampToDateTime(ulong unixTimestamp) => UnixStartTime.AddMilliseconds(unixTimestamp);

    public static DateTime TimeStampToDateTime(int unixTimestamp) => UnixStartTime.AddSeconds(unixTimestamp);
}
