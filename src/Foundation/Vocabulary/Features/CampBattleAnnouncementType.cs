/*
 * Names camp battle announcements; None is 1 here, not 0.
 */
namespace EnumerateUtility;

public enum CampBattleAnnouncementType
{
    None = 1,
    Monster = 2,
    Defender = 3,
    GiveUp = 4,
    Inspire = 5,
}
