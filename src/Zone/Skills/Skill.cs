namespace ZoneServerLib;

/// <summary>One skill of one fighter: its effects and the cast under way.</summary>
public partial class Skill
{
    /// <summary>The vectors are the caster's own, not copies.</summary>
    public class CastParam
    {
        public Vec2 DestPos = Vec2.zero;
        public Vec2 LookDir = Vec2.zero;
        public int TargetId;
    }

    readonly CastParam castParam = new();

    public int Id { get; set; }

    /// <summary>The highest comes first among the ready ones.</summary>
    public int Priority { get; set; }

    /// <summary>Uses of this skill id by the owner before the skill was made.</summary>
    public int UsedCount { get; set; }
    public FieldObject Owner { get; }
    public SkillModel SkillModel { get; }
    public List<SkillEffect> SkillEffectList { get; } = [];
    public int Level { get; private set; }
    public Vec2 CastDestPos => castParam.DestPos;
    public Vec2 CastLookDir => castParam.LookDir;
    public int CastTargetId => castParam.TargetId;

    public Skill(FieldObject owner, SkillModel model, int level, int usedCount)
    {
        Owner = owner;
        SkillModel = model;
        Level = level;
        Id = model.Id;
        Priority = model.Priority;
        // A column that is missing reads as the least number there is.
        energyLimit = Math.Max(model.Energy, 0);
        Energy = Math.Max(model.InitEnergy, 0);
        UsedCount = usedCount;
        foreach (var effect in model.SkillEffectModelList)
            AddSkillEffect(effect);
    }

    public void InitCastParam(Vec2 lookDir, Vec2 destPos, int targetId)
    {
        castParam.LookDir = lookDir;
        castParam.DestPos = destPos;
        castParam.TargetId = targetId;
    }

    public bool IsNormalAttack() => SkillModel.IsNormalAttack();

    public bool IsBodySkill() => SkillModel.Type == SkillType.Body;

    // The fourth body attack counts as a common skill.
    public bool IsBodyAttack() =>
        SkillModel.Type is SkillType.Body_Attack_1 or SkillType.Body_Attack_2 or SkillType.Body_Attack_3;

    public DamageType GetDamageType() =>
        IsNormalAttack() ? DamageType.Normal : IsBodyAttack() || IsBodySkill() ? DamageType.Body : DamageType.Skill;

    public void LevelUp()
    {
        Level++;
        foreach (var effect in SkillEffectList)
            effect.SetBasicLevel(Level);
    }

    public void AddSkillEffect(SkillEffectModel model) => AddSkillEffect(model, Level);

    public void AddSkillEffect(SkillEffectModel model, int level) => SkillEffectList.Add(new(model, level));

    public void AddSkillEffectT(int skillEffectId, float addV) =>
        SkillEffectList.Find(effect => effect.BasicModel.Id == skillEffectId)?.AddFixT(addV);
}
