/*
 * Events that trigger a timed gift, numbered from 1, with 0 for no event.
 */
namespace EnumerateUtility;

public enum TimingGiftType
{
    None = 0,
    GainCharacter = 1,
    LevelUp = 2,
    Break = 3,
    SoulRing = 4,
    SoulRingLevelUp = 5,
    SoulRingBreak = 6,
    Gold = 7,
    Diamond = 8,
    SoulBone = 9,
    EquipmentUpgrade = 10,
    EquipmentInject = 11,
}
