/*
 * Keeps the skills by id, along with use counts and damage bonuses under the same ids. Add fills
 * the list from the skill library, and ReplaceSkillByType swaps one skill for another. Whatever is
 * addressed by type goes through OfType and reaches all skills of that type, not just one.
 */
namespace ZoneServerLib;

/// <summary>A fighter's skills, and the rules by which they feed each other with energy and follow one another.</summary>
public partial class SkillManager
{
    readonly FieldObject owner;
    readonly Dictionary<int, int> skillUsedCount = [];
    readonly Dictionary<int, int> enhanceSkillIdDamageRatio = [];

    /// <summary>In the order in which they came; a replacing skill takes the place of the old one.</summary>
    public Dictionary<int, Skill> SkillList { get; } = [];

    /// <summary>It has the skill that turns the real body on.</summary>
    public bool HasBodySkill { get; protected set; }

    /// <summary>It has the first normal skill.</summary>
    public bool HasActiveSkill { get; protected set; }

    public SkillManager(FieldObject owner) => this.owner = owner;

    public void Add(int skillId, int level)
    {
        if (SkillLibrary.GetSkillModel(skillId) is not { } model)
        {
            Log.Warn("player {0} skill manager bind skill id {1} failed: not in skill lib", owner.Uid, skillId);
            return;
        }
        // The new skill is built before TryAdd looks for the id; for a duplicate it is dropped and
        // the bound one stays.
        if (!SkillList.TryAdd(skillId, new(owner, model, level, GetSkillUsedCount(skillId))))
        {
            Log.Warn("player {0} skill manager bind skill id {1} failed: bound already", owner.Uid, skillId);
            return;
        }
        HasBodySkill |= model.Type == SkillType.Body;
        HasActiveSkill |= model.Type == SkillType.Normal_Skill_1;
    }

    public Skill? GetSkill(int skillId) => SkillList.GetValueOrDefault(skillId);

    public void ReplaceSkillByType(int newSkillId, int oldSkillId)
    {
        // An id that is already bound under another skill is refused, since Add below would throw.
        // Replacing a skill by its own id is allowed and gives a fresh one of the same level.
        if (SkillLibrary.GetSkillModel(newSkillId) is not { } model || GetSkill(oldSkillId) is not { } old
            || newSkillId != oldSkillId && SkillList.ContainsKey(newSkillId))
            return;
        // Must come before Add, which would throw if both ids are the same.
        SkillList.Remove(oldSkillId);
        SkillList.Add(newSkillId, new(owner, model, old.Level, 0));
    }

    public int GetSkillUsedCount(int skillId) => skillUsedCount.GetValueOrDefault(skillId);

    /// <summary>
    /// SkillStrike calls this for each effect it applies, so a cast with three effects can count 3.
    /// </summary>
    public void AddSkillUsedCount(int skillId) => skillUsedCount[skillId] = GetSkillUsedCount(skillId) + 1;

    public int GetSkillEnhancedDamageRatio(int skillId) => enhanceSkillIdDamageRatio.GetValueOrDefault(skillId);

    /// <summary>
    /// Bonuses add up: 200 and then 300 give 500. For a skill that is not in the list the call does
    /// nothing, so bind it first.
    /// </summary>
    public void AddSkillEnhanceDamageRatio(int skillId, int addRatio)
    {
        if (SkillList.ContainsKey(skillId))
            enhanceSkillIdDamageRatio[skillId] = GetSkillEnhancedDamageRatio(skillId) + addRatio;
    }

    public void FrozenSkill(SkillType skillType)
    {
        foreach (var skill in OfType(skillType))
            skill.UpdateFrozenCount(1);
    }

    public void UnFrozenSkill(SkillType skillType)
    {
        foreach (var skill in OfType(skillType))
            skill.UpdateFrozenCount(-1);
    }

    /// <summary>
    /// Runs over the live list: adding a skill inside such a loop makes the enumeration throw.
    /// </summary>
    IEnumerable<Skill> OfType(SkillType skillType)
    {
        foreach (var skill in SkillList.Values)
            if (skill.SkillModel.Type == skillType) yield return skill;
    }
}
