namespace ZoneServerLib;

/// <summary>A fighter's skills, and the rules by which they feed each other with energy and follow one another.</summary>
public partial class SkillManager
{
    readonly FieldObject owner;

    /// <summary>In the order in which they came; a replacing skill takes the place of the old one.</summary>
    public Dictionary<int, Skill> SkillList { get; } = [];

    /// <summary>It has the skill that turns the real body on.</summary>
    public bool HasBodySkill { get; protected set; }

    /// <summary>It has the first normal skill.</summary>
    public bool HasActiveSkill { get; protected set; }

    public SkillManager(FieldObject owner) => this.owner = owner;

    public void Add(int skillId, int level) => throw new NotImplementedException();

    public Skill? GetSkill(int skillId) => SkillList.GetValueOrDefault(skillId);

    public void ReplaceSkillByType(int newSkillId, int oldSkillId) => throw new NotImplementedException();

    public int GetSkillUsedCount(int skillId) => throw new NotImplementedException();

    public void AddSkillUsedCount(int skillId) => throw new NotImplementedException();

    public int GetSkillEnhancedDamageRatio(int skillId) => throw new NotImplementedException();

    public void AddSkillEnhanceDamageRatio(int skillId, int addRatio) => throw new NotImplementedException();

    public void FrozenSkill(SkillType skillType) => throw new NotImplementedException();

    public void UnFrozenSkill(SkillType skillType) => throw new NotImplementedException();
}
