using ServerShared;

namespace BattleClientLib;

/// <summary>The skills that an actor can show, and the energy that the client counts for them.</summary>
public class SkillManager(Actor owner)
{
    /// <summary>Casts charge other skills.</summary>
    public bool isSoloDungeon;

    readonly Actor owner = owner;
    Skill? lastNormalSkill, lastBodyAtkSkill;

    /// <summary>By id, in the order in which they were bound.</summary>
    public Dictionary<int, Skill> SkillList { get; } = [];

    [Unbuilt]
    public void Add(int skillId, int level)
    {
        if (SkillLibrary.GetSkillModel(skillId) is { } model) SkillList.TryAdd(skillId, new(model, level));
    }

    public Skill? GetSkill(int id) => SkillList.GetValueOrDefault(id);

    public SkillType GetSkillTypeById(int id) => GetSkill(id)?.SkillModel.Type ?? 0;

    /// <summary>Whether the skill may be shown now.</summary>
    [Unbuilt] public bool Check(Skill? skill) => false;

    [Unbuilt] public bool CheckNormalAttack(Skill skill) => false;

    [Unbuilt] public bool CheckBodyAttack(Skill skill) => false;

    public bool CheckCommonSkill(Skill skill) => owner.CanCastSkill();

    public void SetLastNormalSkill(Skill? skill) => lastNormalSkill = skill;

    public Skill? GetLastNormalSkill() => lastNormalSkill;

    public void SetLastBodyAtkSkill(Skill? skill) => lastBodyAtkSkill = skill;

    public Skill? GetLastBodyAtkSkill() => lastBodyAtkSkill;

    /// <summary>Keeps the books of an accepted cast.</summary>
    [Unbuilt] public void AfterCasting(Skill skill) { }

    [Unbuilt] public void InitEnergy(int id, int value, int limit) { }

    [Unbuilt] public void SetSkillEnergy(int id, int value) { }

    [Unbuilt] public void SetEnergyLimit(int id, int limit) { }

    public int GetEnergy(int id) => GetSkill(id)?.Energy ?? 0;

    public int GetEnergyLimit(int id) => GetSkill(id)?.EnergyLimit ?? 0;

    public bool IsEnergyEnough(int id) => GetSkill(id) is { } skill && skill.Energy >= skill.EnergyLimit;

    // By type: the first bound skill of that type.

    [Unbuilt] public void AddEnergy(SkillType type, int value) { }

    [Unbuilt] public void SetEnergyLimit(SkillType type, int limit) { }

    [Unbuilt] public void SetEnergyEnough(SkillType type) { }

    [Unbuilt] public void ResetEnergy() { }

    [Unbuilt] public void AddNormalSkillEnergy() { }

    [Unbuilt] public void AddBodyEnergy() { }

    [Unbuilt] public bool IsTargetInRange(int id, Actor? target) => false;

    [Unbuilt] public void UpdateUISkillEnergy(int id) { }
}
