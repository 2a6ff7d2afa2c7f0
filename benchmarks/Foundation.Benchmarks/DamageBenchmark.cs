/*
 * Measures one damage calculation between two fighters with fixed values. Setup parses a single
 * skill effect from a text instead of the data files and builds the effect from it. Hit then looks
 * up the handler by the effect's name and lets it work out the damage. Fighter supplies the values
 * and does nothing else, so each hit starts from the same state.
 */
using System.Collections.Generic;
using BenchmarkDotNet.Attributes;
using CommonUtility;
using DataProperty;
using ServerModels;
using ServerShared;

/// <summary>One hit with every roll. Goal: below 200 ns, and no memory.</summary>
[MemoryDiagnoser]
public class DamageBenchmark
{
    readonly Fighter caster = new(
        (NatureType.PRO_ATK, 5000), (NatureType.PRO_HIT, 900), (NatureType.PRO_IMP, 500),
        (NatureType.PRO_CRI, 800), (NatureType.PRO_MUL_CRI, 15000), (NatureType.PRO_CRI_RATE, 500));

    readonly Fighter target = new(
        (NatureType.PRO_DEF, 2000), (NatureType.PRO_FLEE, 1000), (NatureType.PRO_FLEE_FIN_RATIO, 100),
        (NatureType.PRO_ARM, 100), (NatureType.PRO_RES, 300));

    SkillEffect effect = null!;

    [GlobalSetup]
    public void Setup()
    {
        // Must come before the look-up below, which asks for the effect with id 1 that this row
        // defines.
        DataListManager.Inst.Parse("", "<idspace id='SkillEffect'><r id='1' name='1' K='1' B='10' T='1.2' C='0.1'/></idspace>");
        effect = new SkillEffect(SkillEffectLibrary.GetSkillEffectModel(1)!, 10);
    }

    /// <summary>
    /// The look-up of the handler by name is part of the measured time. Returning the damage keeps
    /// the compiler from dropping the calculation as unused.
    /// </summary>
    [Benchmark]
    public int Hit() => SkillEffectHandlerFactory.GetSkillEffectHandler(effect.GetModel().Name)
        .CalcDamages(caster, target, effect, 1, false, 30, false).Damage;

    /// <summary>
    /// Carries only what the calculation reads. The methods for buffs, triggers, healing and
    /// further damage are empty, so whatever a hit sets off through them leaves no trace, and their
    /// own cost stays out of the result.
    /// </summary>
    sealed class Fighter : IFightingObject
    {
        readonly Natures natures = new();

        /// <summary>
        /// Sets the base values once, while the benchmark object is being created and so before
        /// Setup; types that aren't listed keep what a new Natures holds.
        /// </summary>
        public Fighter(params (NatureType type, long value)[] values)
        {
            foreach (var (type, value) in values)
                natures.SetNatureBaseValue(type, value);
        }

        /// <summary>
        /// Hands out the same object at each call, so that reading the values takes no memory.
        /// </summary>
        public Natures GetNature() => natures;
        public int GetInstanceId() => 0;
        public void AddBuff(IFightingObject caster, int buffId, int skillLevel) { }
        public void EnhanceSkillEffect(int enhancePolicy, int enhanceSkillLevel) { }
        public void AddTriggerCreatedBySkill(int triggerId, int skillLevel, IFightingObject caster) { }
        public void HeroOwnerAddBuff(IFightingObject caster, int buffId, int skillLevel) { }
        public void HeroOwnerAddTrigger(IFightingObject caster, int triggerId, int skillLevel) { }
        public void AddtionalDamageInBuffState(IFightingObject caster, List<BuffType> buffType, long damage) { }
        public void CleanAllBuff() { }
        public void CleanAllDebuff() { }
        public void FullUpHp() { }
        public void ReplaceSkill(int newSkillId, int oldSkillId) { }
        public void AddtionalDamageInmark(IFightingObject caster, int skillLevel, int markId, long damage) { }
        public void AddtionalHalo(IFightingObject caster, int holaId, int skillLevel) { }
    }
}
