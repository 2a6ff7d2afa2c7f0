/*
 * Stands in for a combatant in the skill tests: it holds real attributes for the damage formula
 * and turns each effect applied to it into a line of text. Caster and target are given the same
 * list, so their calls appear in one sequence, told apart by the name in front.
 */
using System.Collections.Generic;
using CommonUtility;
using ServerShared;

/// <summary>Has attributes and writes down what is done to it.</summary>
sealed class Fighter(string name, List<string> calls) : IFightingObject
{
    public readonly Natures Natures = new();

    /// <summary>
    /// Sets the basis only, leaving added amount and ratio alone, and returns the fighter itself so
    /// that several attributes can be set in a chain.
    /// </summary>
    public Fighter With(NatureType type, long value)
    {
        Natures.SetNatureBaseValue(type, value);
        return this;
    }

    /// <summary>
    /// The tests compare these lines as whole strings, so a change in wording, spacing or argument
    /// order here breaks their expected texts.
    /// </summary>
    void Note(string call) => calls.Add($"{name}.{call}");

    public int GetInstanceId() => 1;
    public Natures GetNature() => Natures;
    public void AddBuff(IFightingObject caster, int buffId, int skillLevel) => Note($"AddBuff {caster} {buffId} {skillLevel}");
    public void EnhanceSkillEffect(int policy, int level) => Note($"Enhance {policy} {level}");
    public void AddTriggerCreatedBySkill(int triggerId, int level, IFightingObject caster) => Note($"AddTrigger {triggerId} {level} {caster}");
    public void HeroOwnerAddBuff(IFightingObject caster, int buffId, int level) => Note($"OwnerAddBuff {caster} {buffId} {level}");
    public void HeroOwnerAddTrigger(IFightingObject caster, int triggerId, int level) => Note($"OwnerAddTrigger {caster} {triggerId} {level}");
    /// <summary>
    /// Buff types are written by their enum names, so type 10 appears as "Silent".
    /// </summary>
    public void AddtionalDamageInBuffState(IFightingObject caster, List<BuffType> types, long damage) => Note($"DamageInBuff {caster} {string.Join(',', types)} {damage}");
    public void CleanAllBuff() => Note("CleanBuff");
    public void CleanAllDebuff() => Note("CleanDebuff");
    public void FullUpHp() => Note("FullUpHp");
    public void ReplaceSkill(int newSkillId, int oldSkillId) => Note($"Replace {newSkillId} {oldSkillId}");
    public void AddtionalDamageInmark(IFightingObject caster, int level, int markId, long damage) => Note($"DamageInMark {caster} {level} {markId} {damage}");
    public void AddtionalHalo(IFightingObject caster, int holaId, int level) => Note($"Halo {caster} {holaId} {level}");

    /// <summary>
    /// Other fighters are written into the lines through this, which is why an argument reads just
    /// "caster".
    /// </summary>
    public override string ToString() => name;
}
