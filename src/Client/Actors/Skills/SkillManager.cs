/*
 * Keeps an actor's skills by id, decides whether one may be shown and counts energy. Add binds the
 * skills, Check is asked before a cast, and AfterCasting is called once it is accepted: it
 * remembers the attack for the next one in the row and moves energy. Charging between skills
 * happens only while isSoloDungeon is set. Changes made by skill id report to the panels through
 * UpdateUISkillEnergy, which is silent for actors other than the player's own.
 */
using CustomEventSystem;
using Logger;
using ServerShared;

namespace BattleClientLib;

/// <summary>The skills that an actor can show, and the energy that the client counts for them.</summary>
public class SkillManager(Actor owner)
{
    /// <summary>Casts charge other skills.</summary>
    public bool isSoloDungeon;

    readonly Actor owner = owner;
    /// <summary>
    /// The attack that the next one in its row is measured against, one for normal attacks and one
    /// for the real body. They change only through AfterCasting and the setters.
    /// </summary>
    Skill? lastNormalSkill, lastBodyAtkSkill;
    List<int>? eventTempList;

    /// <summary>By id, in the order in which they were bound.</summary>
    public Dictionary<int, Skill> SkillList { get; } = [];

    public void Add(int skillId, int level)
    {
        // A skill that is already bound stays with its level and energy; a second Add with another
        // level has no effect.
        if (SkillLibrary.GetSkillModel(skillId) is { } model) SkillList.TryAdd(skillId, new(model, level));
        else PlatformLog.Error($"player {owner.Info.uid} skill manager bind skill id {skillId} failed: not in skill lib");
    }

    public Skill? GetSkill(int id) => SkillList.GetValueOrDefault(id);

    public SkillType GetSkillTypeById(int id) => GetSkill(id)?.SkillModel.Type ?? 0;

    /// <summary>Whether the skill may be shown now.</summary>
    public bool Check(Skill? skill) => skill != null &&
        (skill.IsNormalAttack() ? CheckNormalAttack(skill) : skill.IsRealBodyAttack() ? CheckBodyAttack(skill) : CheckCommonSkill(skill));

    /// <summary>
    /// The first attack of the row needs no predecessor. Any other passes only if the remembered
    /// attack has the type number just below its own, so the SkillType values of a row must stay
    /// consecutive.
    /// </summary>
    public bool CheckNormalAttack(Skill skill) =>
        owner.CanCastNormalAttack() && (skill.SkillModel.Type == SkillType.Normal_Attack_1 || Follows(skill, lastNormalSkill));

    public bool CheckBodyAttack(Skill skill) =>
        owner.InRealBody && (skill.SkillModel.Type == SkillType.Body_Attack_1 || Follows(skill, lastBodyAtkSkill));

    /// <summary>
    /// Asks the owner alone; the energy isn't compared here, so a caller who cares has to ask
    /// IsEnergyEnough as well.
    /// </summary>
    public bool CheckCommonSkill(Skill skill) => owner.CanCastSkill();

    public void SetLastNormalSkill(Skill? skill) => lastNormalSkill = skill;

    public Skill? GetLastNormalSkill() => lastNormalSkill;

    public void SetLastBodyAtkSkill(Skill? skill) => lastBodyAtkSkill = skill;

    public Skill? GetLastBodyAtkSkill() => lastBodyAtkSkill;

    /// <summary>Keeps the books of an accepted cast.</summary>
    public void AfterCasting(Skill skill)
    {
        var model = skill.SkillModel;
        if (model.IsNormalAttack())
        {
            lastNormalSkill = skill;
            AddNormalSkillEnergy();
        }
        else if (model.IsRealBodySkill()) lastBodyAtkSkill = skill;
        else if (model.IsNormalSkill())
        {
            // The cast charges the body skills by 1 in a solo dungeon, and then spends the energy
            // of the skill itself everywhere.
            AddBodyEnergy();
            SetSkillEnergy(skill.Id, 0);
        }
        else if (model.Type is SkillType.Body or SkillType.Captain) SetSkillEnergy(skill.Id, 0);
    }

    public void InitEnergy(int id, int value, int limit)
    {
        if (GetSkill(id) is not { } skill) return;
        // Value and limit are both set before the one event, so the panels don't see a new value
        // with an old limit.
        skill.SetEnergy(value);
        skill.SetEnergyLimit(limit);
        UpdateUISkillEnergy(id);
    }

    public void SetSkillEnergy(int id, int value)
    {
        GetSkill(id)?.SetEnergy(value);
        UpdateUISkillEnergy(id);
    }

    public void SetEnergyLimit(int id, int limit)
    {
        if (GetSkill(id) is not { } skill) return;
        skill.SetEnergyLimit(limit);
        UpdateUISkillEnergy(id);
    }

    public int GetEnergy(int id) => GetSkill(id)?.Energy ?? 0;

    public int GetEnergyLimit(int id) => GetSkill(id)?.EnergyLimit ?? 0;

    /// <summary>
    /// False for a skill that isn't bound; a limit of 0 is met from the start.
    /// </summary>
    public bool IsEnergyEnough(int id) => GetSkill(id) is { } skill && skill.Energy >= skill.EnergyLimit;

    // By type: the first bound skill of that type.

    public void AddEnergy(SkillType type, int value)
    {
        if (FirstOf(type) is { } skill) Charge(skill, value);
    }

    public void SetEnergyLimit(SkillType type, int limit)
    {
        // Goes through the overload by id, which also tells the panels.
        if (FirstOf(type) is { } skill) SetEnergyLimit(skill.Id, limit);
    }

    public void SetEnergyEnough(SkillType type) => FirstOf(type)?.SetEnergyEnough();

    public void ResetEnergy()
    {
        foreach (var skill in SkillList.Values)
            if (skill.SkillModel.IsNormalSkill() || skill.IsBodySkill()) SetSkillEnergy(skill.Id, 0);
    }

    /// <summary>A normal attack charges the skills.</summary>
    public void AddNormalSkillEnergy()
    {
        // Elsewhere casts charge nothing here, and the energy comes only through the other
        // methods.
        if (!isSoloDungeon) return;
        foreach (var skill in SkillList.Values)
            if (skill.SkillModel.IsNormalSkill()) Charge(skill, 1);
    }

    /// <summary>A skill charges the real body.</summary>
    public void AddBodyEnergy()
    {
        if (!isSoloDungeon) return;
        foreach (var skill in SkillList.Values)
            if (skill.IsBodySkill()) Charge(skill, 1);
    }

    public bool IsTargetInRange(int id, Actor? target)
    {
        if (target == null || GetSkill(id) is not { } skill) return false;
        // The distance is compared as a square, without a root. A range of 3 and two radii of 0.5
        // reach 4, so a DisPower of up to 16 counts, the edge included.
        var reach = skill.SkillModel.CastRange + target.Radius + owner.Radius;
        return GameUtil.DisPower(target.Position, owner.Position) <= reach * reach;
    }

    /// <summary>Tells the panels of the player's own skill: id, energy, limit and type, in a list that the next event fills anew.</summary>
    public void UpdateUISkillEnergy(int id)
    {
        if (!owner.IsMyActor) return;
        eventTempList ??= [];
        eventTempList.Clear();
        eventTempList.AddRange([id, GetEnergy(id), GetEnergyLimit(id), (int)GetSkillTypeById(id)]);
        EventManager.Dispatch(EventConst.UPDATE_UI_SKILL_ENERGY, eventTempList);
    }

    // The second and third attack of a row need the one before.
    static bool Follows(Skill skill, Skill? last) => last != null && last.SkillModel.Type == skill.SkillModel.Type - 1;

    Skill? FirstOf(SkillType type)
    {
        foreach (var skill in SkillList.Values)
            if (skill.SkillModel.Type == type) return skill;
        return null;
    }

    void Charge(Skill skill, int value)
    {
        // The limit is kept by Skill.AddEnergy; the event goes out even when the skill was full
        // already.
        skill.AddEnergy(value, true);
        UpdateUISkillEnergy(skill.Id);
    }
}
