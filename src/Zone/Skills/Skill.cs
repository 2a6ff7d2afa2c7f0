namespace ZoneServerLib;

/// <summary>One skill of one fighter: its energy, its effects and the cast under way.</summary>
public class Skill
{
    /// <summary>The vectors are the caster's own, not copies.</summary>
    public class CastParam
    {
        public Vec2 DestPos = Vec2.zero;
        public Vec2 LookDir = Vec2.zero;
        public int TargetId;
    }

    public int Id { get; set; }

    /// <summary>The highest comes first among the ready ones.</summary>
    public int Priority { get; set; }

    /// <summary>Uses of this skill id by the owner before the skill was made.</summary>
    public int UsedCount { get; set; }
    public FieldObject Owner { get; }
    public SkillModel SkillModel { get; }
    public List<SkillEffect> SkillEffectList { get; } = [];
    public int Level { get; protected set; }
    public int Energy { get; protected set; }
    public bool InFrozen => throw new NotImplementedException();
    public Vec2 CastDestPos => throw new NotImplementedException();
    public Vec2 CastLookDir => throw new NotImplementedException();
    public int CastTargetId => throw new NotImplementedException();

    public Skill(FieldObject owner, SkillModel model, int level, int usedCount) => throw new NotImplementedException();

    public void InitCastParam(Vec2 lookDir, Vec2 destPos, int targetId) => throw new NotImplementedException();

    public void AddEnergy(int value, bool needSync, bool fromOtherSkill) => throw new NotImplementedException();

    public void ReduceEnergy(int value, bool needSync, bool fromOtherSkill) => throw new NotImplementedException();

    public void ResetEnergy() => throw new NotImplementedException();

    public void SetEnergyEnough() => throw new NotImplementedException();

    public int GetEnergyLimit() => throw new NotImplementedException();

    public void SetEnergyLimit(int value) => throw new NotImplementedException();

    public bool IsEnergyEnough() => throw new NotImplementedException();

    public void SyncSkillEnergy(int addValue, bool fromOtherSkill) => throw new NotImplementedException();

    public void BroadCastSkillEnergyChange(int value) => throw new NotImplementedException();

    public MSG_ZGC_SKILL_ENERGY GenerateEnergyMsg(int addValue, bool fromOtherSkill) => throw new NotImplementedException();

    public void CheckNeedNotifyOnwer() => throw new NotImplementedException();

    public void CheckNotifyRobotEnergy() { }

    /// <summary>Enough energy and not frozen.</summary>
    public bool Check() => throw new NotImplementedException();

    public void UpdateFrozenCount(int count) => throw new NotImplementedException();

    public bool IsNormalAttack() => throw new NotImplementedException();

    public bool IsBodySkill() => throw new NotImplementedException();

    public bool IsBodyAttack() => throw new NotImplementedException();

    public DamageType GetDamageType() => throw new NotImplementedException();

    public void LevelUp() => throw new NotImplementedException();

    public void AddSkillEffect(SkillEffectModel model) => throw new NotImplementedException();

    public void AddSkillEffect(SkillEffectModel model, int level) => throw new NotImplementedException();

    public void AddSkillEffectT(int skillEffectId, float addV) => throw new NotImplementedException();
}
