using System;
using ServerFrame;

namespace ServerShared;

/// <summary>The device's local time. The battle runner and the tests hold it and move it by hand.</summary>
public static class LocalClock
{
    static readonly SteadyClock device = new();
    // As it was at the start: when summer time ends, whoever waits for seconds would wait for an hour.
    static readonly TimeSpan zoneOffset = DateTimeOffset.Now.Offset;
    static DateTime? held;

    public static DateTime Now => held ?? DateTime.SpecifyKind(device.Read(DateTime.UtcNow) + zoneOffset, DateTimeKind.Local);

    /// <summary>As a clock on the wall shows it, for whatever happens at a time of the day.</summary>
    public static DateTime Wall => held ?? device.Read(DateTime.UtcNow).ToLocalTime();

    public static void Hold(DateTime time) => held = time;

    /// <summary>Lets the clock run with the device again.</summary>
    public static void Release() => held = null;

    /// <summary>Moves a held clock by seconds, in the same steps as <see cref="BaseApi.Tick"/>.</summary>
    public static void Tick(float dt)
    {
        if (held is { } time) held = BaseApi.Add(time, dt);
    }
}
