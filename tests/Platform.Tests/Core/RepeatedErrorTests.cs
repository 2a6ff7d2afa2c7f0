/*
 * Tests that a TimeoutException from Patience.Until carries the errors reported before and during
 * the wait, here with a frame and an error in each step.
 */
using System;
using System.Linq;
using Helpers;
using Platform.Core;

namespace Platform.Tests.Core;

public sealed class RepeatedErrorTests
{
    [Fact]
    public void A_wait_in_vain_tells_the_cause_however_often_another_error_follows_and_so_does_the_next_one()
    {
        using Logged log = new();
        for (var i = 0; i < 2; i++)
        {
            FrameLoop.Reset();
            RepeatedError.Report("cause");
            var fault = Assert.Throws<TimeoutException>(static () => Patience.Until(static () => Time.Now < 0, static () =>
            {
                FrameLoop.Step(1);
                RepeatedError.Report("what follows");
            }, 9));
            // Nine steps report "what follows" nine times, but the message has it once, behind the
            // cause. Reset makes the second round log its cause again.
            Assert.Equal("after 9 steps still not Time.Now < 0\nError: cause\nError: what follows", fault.Message);
        }
        Assert.Equal(2, log.Faults.Count(static line => line == "cause"));
    }
}
