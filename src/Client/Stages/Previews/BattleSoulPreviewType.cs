/// <summary>
/// Selects the course of a soul; the numbers come from data, and BattleSoulActorPreview compares 1
/// to 3 as a range.
/// </summary>
public enum BattleSoulPreviewType
{
    NONE = 0,
    /// <summary>Takes the hero's place.</summary>
    REPLACE_BEAST_SOUL = 1,
    BEHIND_BEAST_SOUL_ALPHA = 2,
    BEHIND_BEAST_SOUL = 3,
    WARE_SOUL = 10,
    WARE_SOUL_NO_ANIM = 11,
    WARE_SOUL_REPLACE_ANIM = 12,
    WARE_SOUL_PREVIEW_STD = 13,
}
