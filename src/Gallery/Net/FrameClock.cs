using System;
using Platform.Core;

namespace Gallery.Net;

/// <summary>The clock of the frames, for a server that runs within them.</summary>
sealed class FrameClock : TimeProvider
{
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => (long)(Time.RealNow * (double)TimestampFrequency);

    public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddSeconds(Time.RealNow);
}
