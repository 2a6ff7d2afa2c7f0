/*
 * Names the amounts a camp collects, with 0 for none.
 */
namespace EnumerateUtility;

public enum CampCoin
{
    None = 0,
    Grain = 1,
    BoxCount = 2,
    BuildValue = 3,
    BattleScore = 4,
}
