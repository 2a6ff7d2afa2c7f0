/// <summary>How a battle soul stands beside its fighter, or replaces it.</summary>
public enum BattleSoulType
{
    NONE = 0,
    BEAST_SOUL = 1,
    WARE_SOUL_SHOW = 2,
    WARE_SOUL_HIDE = 3,
    WARE_SOUL_REPLACE_ANIM = 4,
    WARE_SOUL_ISMERT = 5,
    WARE_SOUL_KORVEN = 6,

    /// <summary>A beast soul that comes into view with the first attack of the real body.</summary>
    NEW_BEAST_SOUL = 7,
}
