/*
 * Rewards a bow to a leader of the player's camp, and describes that camp's statues with those
 * already bowed to today. The table bows links both: Do writes a row for player, leader and day,
 * and Describe reads it. The row and the reward belong to one change of the base class, and Done
 * tells of the reward only once that is kept.
 */
namespace HomeServer;

/// <summary>A bow to one of the three leaders of one's own camp. Each thanks for it once a day.</summary>
sealed class Worship(Keepers keepers, HomeTables tables, Arena arena, HomeClock clock) : Deed<MSG_CG_WORSHIP, MSG_ZGC_CAMP_WORSHIP_RESULT>(keepers.Database)
{
    readonly List<Reward> thanks = Reward.Read(tables.Row("CampConfig", 1)?.GetString("WorshipGift"));

    public MSG_ZGC_CAMP_BASE Describe(int uid)
    {
        var camp = keepers.Ladder.CampOf(uid);
        var bowed = keepers.Database.Read("SELECT leader FROM bows WHERE uid = $1 AND day = $2", row => row.GetInt32(0), uid, clock.Day);
        return new()
        {
            Camp = camp,
            Worships =
            {
                arena.Statues(camp).Select(leader => new MSG_ZGC_CAMP_WORSHIP_INFO
                {
                    PcUid = leader.PcUid, Name = leader.Name, Rank = leader.Rank, HeroId = leader.HeroId, GodType = leader.GodType, Worshiped = bowed.Contains(leader.PcUid),
                }),
            },
        };
    }

    protected override MSG_ZGC_CAMP_WORSHIP_RESULT Echo(MSG_CG_WORSHIP ask) => new() { Rank = ask.ToRank };

    protected override ErrorCode Do(Player player, MSG_CG_WORSHIP ask, MSG_ZGC_CAMP_WORSHIP_RESULT reply)
    {
        // Ranks count from 1. A rank outside the list yields 0, which the pattern refuses; another
        // uid is bound to leader.
        if (keepers.Ladder.Leaders(keepers.Ladder.CampOf(player.Uid)).ElementAtOrDefault(ask.ToRank - 1) is not (not 0 and var leader)) return ErrorCode.NotExist;
        if (leader == player.Uid) return ErrorCode.NotAllowed;
        // Of other days nothing need be known.
        keepers.Database.Run("DELETE FROM bows WHERE uid = $1 AND day <> $2", player.Uid, clock.Day);
        // A second bow to the same leader on the same day is ignored and changes 0 rows, so the
        // refusal comes before the reward is given.
        if (keepers.Database.Run("INSERT OR IGNORE INTO bows(uid, leader, day) VALUES($1, $2, $3)", player.Uid, leader, clock.Day) == 0) return ErrorCode.NotOnTime;
        keepers.Purse.Give(player.Uid, thanks);
        return ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_WORSHIP ask) => keepers.Purse.Tell(player, thanks);
}
