namespace ZoneServerLib;

/// <summary>The skills of type C cannot be cast.</summary>
public sealed class FrozenSkillBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    protected override void Start() => owner.SkillManager?.FrozenSkill((SkillType)(int)c);

    protected override void End() => owner.SkillManager?.UnFrozenSkill((SkillType)(int)c);
}
