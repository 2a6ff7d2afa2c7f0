/*
 * Tells whether a battle map is open; an unset value reads as Open.
 */
namespace EnumerateUtility;

public enum BattleMapState
{
    Open = 0,
    Close = 1,
}
