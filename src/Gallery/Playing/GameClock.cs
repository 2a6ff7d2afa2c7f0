using System;

namespace Gallery.Playing;

/// <summary>Goes with the frames, and on over the ends of clients and servers.</summary>
sealed class GameClock : TimeProvider
{
    readonly DateTimeOffset begin = DateTimeOffset.UtcNow;
    TimeSpan passed;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => passed.Ticks;

    public override DateTimeOffset GetUtcNow() => begin + passed;

    public float Seconds => (float)passed.TotalSeconds;

    public void Pass(float seconds) => passed += TimeSpan.FromSeconds(seconds);
}
