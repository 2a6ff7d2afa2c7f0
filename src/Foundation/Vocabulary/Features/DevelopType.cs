/*
 * Names the ways a hero or its gear is developed, covering levels, soul rings, bones, equipment,
 * injection and resonance; a default 0 is none.
 */
namespace EnumerateUtility;

public enum DevelopType
{
    HeroLevel = 1,
    HeroAwakeLevel = 2,
    HeroClickTalent = 3,
    HeroStepLevel = 4,
    SoulRingLevel = 5,
    EquipmentLevel = 6,
    CampStarLevel = 7,
    HeroCombo = 8,
    InjectEquipment = 9,
    EquipSoulRing = 10,
    EquipSoulBone = 11,
    EquipEquipment = 12,
    HeroRevert = 13,
    Resonance = 13,
    ResonanceLevel = 14,
    HeroGodUnlock = 15,
    HeroGodEquip = 16,
}
