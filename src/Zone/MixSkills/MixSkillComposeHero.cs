namespace ZoneServerLib;

/// <summary>The pair that may strike together; the first one casts.</summary>
public class MixSkillComposeHero(FieldObject hero_1, FieldObject hero_2, int composeId)
{
    public FieldObject Hero_1 { get; set; } = hero_1;
    public FieldObject Hero_2 { get; set; } = hero_2;
    public int ComposeId { get; set; } = composeId;
}
