/*
 * Runs 10,000 rounds of the frame soak and wants it to end without a fault.
 */
using Runner;

namespace Client.Tests.Runner;

public sealed class FrameSoakTests
{
    [Fact]
    public void Broken_frames_harm_neither_side()
    {
        FrameSoak soak = new(3);
        soak.Run(10_000);
        Assert.Null(soak.Fault);
        // Both counts are needed, since a run that refused or accepted everything would show no
        // fault either.
        Assert.True(soak.Handled > 1000 && soak.Refused > 100);
    }
}
