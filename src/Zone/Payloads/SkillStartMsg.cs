namespace ZoneServerLib;

/// <summary>An ally started a skill.</summary>
public sealed class SkillStartMsg(SkillModel model, FieldObject caster)
{
    public readonly SkillModel Model = model;
    public readonly FieldObject Caster = caster;
}
