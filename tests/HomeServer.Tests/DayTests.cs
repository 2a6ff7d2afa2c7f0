/*
 * Checks what a new day brings, for a player who is online at midnight and for one whose server is
 * down at that time. Both tests move the clock of a TestHome instead of waiting, then read the
 * messages that reach the client. The maps are left unspent, so a second day shows as a pile of 2.
 */
namespace HomeServer.Tests;

/// <summary>Days begin at midnight where the server stands.</summary>
public class DayTests
{
    const int Hour = 3600;

    [Theory]
    [InlineData(8, 16)]
    [InlineData(-5, 5)]
    [InlineData(0, 24)]
    public void Whoever_plays_at_midnight_hears_of_the_new_day_and_finds_a_letter_at_the_next_login(int offset, int midnight)
    {
        using var home = new TestHome(offset: offset);
        using (var anna = home.InTown("Anna"))
        {
            var begin = anna.Wait<MSG_GC_TIME_SYNC>().TimeStamp;
            Assert.Equal(begin + midnight * Hour, anna.World.Counter.Counters.Single().NextTime);
            anna.Wait<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(new() { IsFree = true, IsSingle = true });
            Assert.Equal(1, anna.Wait<MSG_ZGC_COUNTER_INFO>().Counters.Single().CounterCount);
            anna.Wait<MSG_CG_WORSHIP, MSG_ZGC_CAMP_WORSHIP_RESULT>(new() { ToRank = 1 });
            anna.Wait<MSG_ZGC_CAMP_BASE>();
        }
        // Stops five seconds short, so that the login still falls in the old day and Pass(6)
        // crosses midnight.
        home.PassAtOnce(midnight * Hour - 5);
        using (var evening = home.InTown("Anna"))
        {
            Assert.Empty(evening.All<MSG_ZGC_EMAIL_REMIND>());
            Assert.True(evening.Wait<MSG_ZGC_CAMP_BASE>().Worships[0].Worshiped);
            // Takes the updates that have come so far, so that the Wait below meets the one sent
            // at midnight.
            evening.All<MSG_ZGC_BAG_UPDATE>();
            home.Pass(6);
            Assert.Equal(2, evening.Wait<MSG_ZGC_BAG_UPDATE>().Items.Single().PileNum);
            Assert.Equal((0, 24 * Hour), evening.Wait<MSG_ZGC_COUNTER_INFO>().Counters.Single() is var card ? (card.CounterCount, card.NextTime - evening.World.Counter.Counters[0].NextTime) : default);
            Assert.False(evening.Wait<MSG_ZGC_CAMP_BASE>().Worships[0].Worshiped);
        }
        using var night = home.InTown("Anna");
        Assert.Single(night.All<MSG_ZGC_EMAIL_REMIND>());
    }

    [Fact]
    public void A_day_that_begins_while_the_server_is_away_brings_its_map()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        home.Restart(home.PassDay);
        using var again = home.Client("Anna");
        Assert.Equal((int)ErrorCode.Success, again.GoOn(anna));
        Assert.Equal(2, again.Wait<MSG_ZGC_BAG_SYNC>().Items.Single().PileNum);
    }
}
