/*
 * Checks the damage of a hit, its dodge and critical chances, the events that follow it and the
 * calculators for buff and trigger parameters. Hit and After run on two Fighters that share the
 * list of calls, so a test reads either the returned damage or the recorded lines. Randomness
 * comes from static generators that the constructor seeds and Dispose releases. Chances are
 * measured over many seeds, and the number of draws is checked as well.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using CommonUtility;
using ServerModels;
using ServerShared;

public sealed class SkillDamageTests : IDisposable
{
    readonly DefaultSkillEffectHandler handler = new();
    readonly List<string> calls = [];
    readonly Fighter caster;
    readonly Fighter target;

    public SkillDamageTests()
    {
        SeedSource.Reset(1);
        RAND.Reset(1);
        (caster, target) = (new Fighter("caster", calls), new Fighter("target", calls));
    }

    public void Dispose()
    {
        // The generators are static and outlive this object, so a seed left in place would make
        // later tests draw from it too.
        SeedSource.UseSecure();
        RAND.Reset();
    }

    static SkillEffect Effect(string attributes, int level = 1) => new(new SkillEffectModel(Cells.Row(attributes)), level);

    /// <summary>
    /// Shared by the tests, so none may set an enhancement on it; those that do build an effect of
    /// their own.
    /// </summary>
    static readonly SkillEffect plain = Effect("T='1'");

    SkillDamage Hit(SkillEffect effect, bool critical = false, bool mustHit = false) =>
        handler.CalcDamages(caster, target, effect, 2, critical, 10, mustHit);

    /// <summary>
    /// The seed is not renewed between hits, so each one draws further along the sequence and the
    /// extremes of the spread turn up.
    /// </summary>
    int[] Damages(int count) => [.. Enumerable.Range(0, count).Select(_ => Hit(plain).Damage)];

    [Fact]
    public void Without_attribute_weight_the_formula_stands_alone()
    {
        // This ratio would make the target dodge, but with T at 0 neither dodge, critical nor
        // spread takes part, and the exact damage can be compared.
        target.With(NatureType.PRO_FLEE_FIN_RATIO, 20000);
        var effect = Effect("T='0' B='100' K='3' C='0.5'");
        var hit = Hit(effect, critical: true);
        Assert.Equal((140, false, false), (hit.Damage, hit.Critical, hit.Dodge));

        // The enhancement counts towards the damage without EnbaleEnhance having been called.
        effect.SetEnhanceModel(new SkillEffectModel(Cells.Row("K='5' B='10'")));
        effect.SetEnhanceLevel(8);
        Assert.Equal(210, Hit(effect).Damage);
    }

    [Fact]
    public void Damage_spreads_by_a_tenth_around_attack_less_defence()
    {
        caster.With(NatureType.PRO_ATK, 1000);
        target.With(NatureType.PRO_DEF, 300).With(NatureType.PRO_RES, 1);
        var damages = Damages(5000);
        // 1000 - 300 = 700, and a tenth of that to either side gives 630 and 770.
        Assert.Equal((630, 770), (damages.Min(), damages.Max()));
    }

    [Fact]
    public void Pierced_defence_is_cut_off_in_single_precision()
    {
        // Armour of 100 against 500 of piercing leaves a fifth of the defence. In single precision
        // that comes out just below 200 and is cut to 199 before it is subtracted.
        caster.With(NatureType.PRO_ATK, 1000).With(NatureType.PRO_IMP, 500);
        target.With(NatureType.PRO_DEF, 1000).With(NatureType.PRO_ARM, 100);
        // 1000 - 199 = 801, and a tenth more is 881; with 200 it would be 880.
        Assert.Equal(881, Damages(5000).Max());
    }

    [Fact]
    public void Weak_hits_keep_a_twentieth_of_the_attack()
    {
        caster.With(NatureType.PRO_ATK, 1000);
        target.With(NatureType.PRO_DEF, 1_000_000_000_000);
        var damages = Damages(5000);
        // However far the defence exceeds the attack of 1000, some damage remains, here from 85 to
        // 115.
        Assert.Equal((85, 115), (damages.Min(), damages.Max()));
    }

    [Fact]
    public void Huge_attributes_end_at_the_greatest_damage()
    {
        // The tripled attack is far beyond int, so it has to be limited before the conversion. The
        // lower bound lies just under nine tenths of int.MaxValue, which leaves room for the
        // spread.
        caster.With(NatureType.PRO_ATK, long.MaxValue).With(NatureType.PRO_MUL_CRI, 30000);
        Assert.InRange(Hit(plain, critical: true).Damage, 1_900_000_000, int.MaxValue);
    }

    /// <summary>
    /// The first chance is 1 - hit / flee, at most 900 per thousand and zero once hit reaches flee.
    /// The final dodge, in ten-thousandths, is then tried on the hits that are left: 500 + 500 *
    /// 0.5 = 750.
    /// </summary>
    [Theory]
    [InlineData(1, 1000000, 0, 900)]
    [InlineData(500, 1000, 0, 500)]
    [InlineData(1000, 1000, 0, 0)]
    [InlineData(1000, 0, 3000, 300)]
    [InlineData(500, 1000, 5000, 750)]
    public void Dodges_per_thousand(long hit, long flee, long finalDodge, int expected)
    {
        caster.With(NatureType.PRO_HIT, hit);
        target.With(NatureType.PRO_FLEE, flee).With(NatureType.PRO_FLEE_FIN_RATIO, finalDodge);
        Assert.Equal(expected, PerThousand(() => Hit(plain) is { Dodge: true, Damage: 0 }), 15.0);
        Assert.False(Hit(plain, mustHit: true).Dodge);
    }

    /// <summary>
    /// The chance is 1 - resistance / critical, so 1000 against 800 gives 200, and never less than
    /// zero. The rate is added to it, 1000 being another 100, and the sum stops at 660.
    /// </summary>
    [Theory]
    [InlineData(3000, 1000, 0, 660)]
    [InlineData(1000, 800, 0, 200)]
    [InlineData(1000, 800, 1000, 300)]
    [InlineData(0, 5, 1000, 100)]
    [InlineData(0, 3_000_000_000, 0, 0)]
    [InlineData(1000, 800, 2147483520, 660)]
    public void Criticals_per_thousand(long cri, long res, long rate, int expected)
    {
        caster.With(NatureType.PRO_CRI, cri).With(NatureType.PRO_CRI_RATE, rate);
        target.With(NatureType.PRO_RES, res);
        Assert.Equal(expected, PerThousand(() => Hit(plain).Critical), 15.0);
    }

    // A seed for each try: one seed repeats itself after 10,000 draws.
    static double PerThousand(Func<bool> happens) => Enumerable.Range(0, 20000).Count(seed =>
    {
        // The seeds are the same in each run, so the measured share is too. 20,000 tries divided
        // by 20 give thousandths.
        RAND.Reset(seed);
        return happens();
    }) / 20.0;

    [Fact]
    public void Criticals_multiply_only_by_more_than_one()
    {
        caster.With(NatureType.PRO_ATK, 1000);
        // 9000 would mean 0.9 times the damage and is ignored; 20000 doubles it.
        caster.With(NatureType.PRO_MUL_CRI, 9000);
        Assert.InRange(Hit(plain, critical: true).Damage, 900, 1100);
        caster.With(NatureType.PRO_MUL_CRI, 20000);
        Assert.InRange(Hit(plain, critical: true).Damage, 1800, 2200);
    }

    // Replays depend on it: a skipped roll must not draw.
    [Theory]
    [InlineData("0", false, false, 0)]
    [InlineData("1", false, false, 4)]
    [InlineData("1", false, true, 2)]
    [InlineData("1", true, true, 1)]
    public void Shared_draws_of_one_hit(string weight, bool critical, bool mustHit, int draws)
    {
        // Both dodge chances are above zero but tiny, about one in a million and one in 10,000, so
        // their rolls take place and the hit still lands. mustHit saves these two draws, and a
        // critical decided beforehand saves one more.
        caster.With(NatureType.PRO_HIT, 1000000);
        target.With(NatureType.PRO_FLEE, 1000001).With(NatureType.PRO_FLEE_FIN_RATIO, 1);
        var effect = Effect($"T='{weight}'");
        Assert.Equal(draws, DrawsOf(() => Hit(effect, critical, mustHit)));
    }

    /// <summary>
    /// Records the first 20 numbers of a seed, runs the action from the same seed and looks up the
    /// number that comes next: its index is the count of draws. An action drawing 20 or more would
    /// give -1.
    /// </summary>
    static int DrawsOf(Action action)
    {
        int Next() => RAND.Range(0, int.MaxValue);
        RAND.Reset(3);
        var sequence = Enumerable.Range(0, 20).Select(_ => Next()).ToList();
        RAND.Reset(3);
        action();
        return sequence.IndexOf(Next());
    }

    /// <summary>
    /// Buffs and the halo get the 90 passed to After, triggers and the enhancement the effect's own
    /// level 5. The 270 of type 8 is 3 * 90. Types 0, 10 and 17 call nothing.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "target.AddBuff caster 7 90")]
    [InlineData(2, "target.AddTrigger 7 5 caster")]
    [InlineData(3, "caster.AddBuff caster 7 90")]
    [InlineData(4, "caster.AddTrigger 7 5 caster")]
    [InlineData(5, "caster.Enhance 7 5")]
    [InlineData(6, "caster.OwnerAddBuff caster 7 90")]
    [InlineData(7, "caster.OwnerAddTrigger caster 7 5")]
    [InlineData(8, "target.DamageInBuff caster Silent 270")]
    [InlineData(9, "caster.CleanDebuff")]
    [InlineData(10, "")]
    [InlineData(11, "caster.FullUpHp")]
    [InlineData(12, "caster.Replace 7 3")]
    [InlineData(13, "target.CleanBuff")]
    [InlineData(14, "target.CleanDebuff")]
    [InlineData(15, "target.DamageInMark caster 90 7 3")]
    [InlineData(16, "target.Halo caster 7 90")]
    [InlineData(17, "")]
    public void After_events(int type, string call)
    {
        // Silent is 10, and the cell of type 8 is a list.
        var param = type == 8 ? "10" : "7";
        var effect = Effect($"AfterEventType='{type}' AfterEventParam='{param}' AfterEventParam_2='3' AfterProbability='10000'", 5);
        // A probability of 10000 is certain and must not draw.
        Assert.Equal(0, DrawsOf(() => handler.After(caster, target, effect, 90, 0)));
        Assert.Equal(call, string.Join(';', calls));
    }

    [Fact]
    public void Enhanced_after_event_follows_when_the_basic_one_fails()
    {
        var effect = Effect("AfterEventType='11' AfterProbability='0'");
        handler.After(caster, target, effect, 1, 2);
        Assert.Empty(calls);
        // '100:0' is 100 for each level, so enhancement level 100 makes 10000, a certainty. The
        // enhanced event passes on After's last argument, 2, where the basic one uses the argument
        // before it.
        effect.SetEnhanceModel(new SkillEffectModel(Cells.Row("AfterEventType='1' AfterEventParam='7' AfterProbability='100:0'")));
        effect.SetEnhanceLevel(100);
        handler.After(caster, target, effect, 1, 2);
        Assert.Equal(["target.AddBuff caster 7 2"], calls);
    }

    [Fact]
    public void After_event_probability_grows_with_the_level()
    {
        // 100 * 50 = 5000 in ten thousand, that is 500 per thousand, decided by a single draw.
        var effect = Effect("AfterEventType='11' AfterProbability='100:0'", 50);
        Assert.Equal(1, DrawsOf(() => handler.After(caster, target, effect, 0, 0)));
        Assert.Equal(500, PerThousand(() =>
        {
            // The list grows across tries, so without clearing it only the first event would
            // count.
            calls.Clear();
            handler.After(caster, target, effect, 0, 0);
            return calls.Count == 1;
        }), 15.0);
    }

    /// <summary>
    /// The rate of the reached step applies to the whole amount, not just to the part above the
    /// limit: 4000 * 10 = 40000, but 4001 * 15 = 60015. An unnamed calculation gives 0.
    /// </summary>
    [Theory]
    [InlineData("201_04_1", 4000, 40000)]
    [InlineData("201_04_1", 4001, 60015)]
    [InlineData("201_04_1", 50001, 1250025)]
    [InlineData("201_04_1", -2, -50)]
    [InlineData("18", 2, 5000)]
    [InlineData("18", -1, 10000)]
    [InlineData("18", 0, 0)]
    [InlineData(null, 5, 0)]
    public void Counting_buffs(string? name, long counted, long value) =>
        Assert.Equal(value, BuffParamCalculator.SpecCalc(name, 1, counted));

    /// <summary>
    /// "31_01_1" adds one from level 20 on, and an unknown name returns the parameter unchanged.
    /// </summary>
    [Theory]
    [InlineData("1", 10, 100, 151)]
    [InlineData("31_01_1", 19, 3, 3)]
    [InlineData("31_01_1", 20, 3, 4)]
    [InlineData("other", 20, 3, 3)]
    public void Trigger_parameters_at_a_level(string name, int level, int param, int value) =>
        Assert.Equal(value, TriggerCreatedBySkillCalculator.CalcParam(name, TriggerHandlerType.None, level, param));
}
