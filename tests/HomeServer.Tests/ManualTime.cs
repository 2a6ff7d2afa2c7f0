namespace HomeServer.Tests;

/// <summary>A clock that a test turns by hand.</summary>
sealed class ManualTime : TimeProvider
{
    TimeSpan passed, wrong;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    /// <summary>Of the server, whatever that of this machine is.</summary>
    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;
    public override TimeZoneInfo LocalTimeZone => Zone;

    public override long GetTimestamp() => passed.Ticks;

    public override DateTimeOffset GetUtcNow() => new DateTimeOffset(2030, 1, 1, 0, 0, 0, TimeSpan.Zero) + passed + wrong;

    /// <summary>Somebody sets the date.</summary>
    public void Turn(int days) => wrong += TimeSpan.FromDays(days);

    public void Pass(double seconds) => passed += TimeSpan.FromSeconds(seconds);
}
