/*
 * Tests what buffs do to their owner's attributes and hit points when hits and healings arrive.
 * Rows are written into the Buff table with Load and Row, buffs are started on owner, and time
 * passes only through Buffs.Update, so each step is under the test's control. Fixture members such
 * as caster, owner, Buffs and Start are inherited. Most expected numbers rest on an owner with
 * 1000 hit points and on ratios in ten-thousandths.
 */
namespace Zone.Tests.Buffs;

public class BuffEffectTests : BuffTest
{
    long Hit(DamageType type, long damage) => owner.OnHit(caster, type, damage, out _, 1);

    [Fact]
    public void Every_type_but_one_has_a_kind()
    {
        foreach (var type in Enum.GetValues<BuffType>())
        {
            // Row ids are the type's number plus one, so that type 0 does not get id 0.
            Load("Buff", Row((int)type + 1, type));
            var kind = BuffFactory.CreateBuff(caster, owner, 1, BuffLibrary.GetBuffModel((int)type + 1)!);
            // Reads as: the buff is a plain BaseBuff exactly when the type is Alive. Both a type
            // without a class of its own and a class for Alive would fail.
            Assert.True(kind.GetType() == typeof(BaseBuff) == (type == BuffType.Alive), $"{type}: BuffFactory makes a {kind.GetType().Name}");
        }
    }

    [Fact]
    public void Each_kind_takes_back_what_it_gave()
    {
        Load("BattleConfig", "<t id='1'/>");
        foreach (var type in Enum.GetValues<BuffType>())
        {
            // One set of columns serves all types, so each kind finds numbers in whichever columns
            // it reads.
            Load("Buff", Row((int)type + 1, type, "c='300' m='20' n='4000' x='50' r='5' DeltaTime='1'"));
            var before = Natures();
            Start((int)type + 1);
            Buffs.Update(1);
            Hit(DamageType.Skill, 30);
            owner.AddHp(caster, 500);
            Buffs.Update(1);
            // Hit and healing have given the reactive kinds a chance to act. With this step 22
            // seconds have passed, after which nothing that a buff added may be left.
            Buffs.Update(20);
            // The type is part of both sides only so that a failure names it.
            Assert.Equal((type, before), (type, Natures()));
        }
    }

    /// <summary>All attributes of both but for those that hits and healing change themselves.</summary>
    string Natures()
    {
        var text = "";
        // Lists only attributes with something in them, so one that was created and set back to 0
        // equals one that never existed.
        foreach (var type in Enum.GetValues<NatureType>())
            if (type is not (NatureType.PRO_HP or NatureType.PRO_TOTAL_DAMAGE))
                foreach (var fighter in new[] { caster, owner })
                    if (fighter.Nature.GetNature(type) is { } nature && (nature.AddedValue, nature.Ratio) != (0, 0))
                        text += $"{type} {nature.AddedValue} {nature.Ratio}; ";
        return text;
    }

    [Fact]
    public void Shields_add_up_and_break_together()
    {
        Load("Buff", Row(1, BuffType.Shield, "m='300'") + Row(2, BuffType.Shield_Spider, "m='200'"));
        var ends = new List<(int, BuffEndReason)>();
        owner.GetDispatcher()!.AddListener(TriggerMessageType.BuffEnd, end => ends.Add((((BuffEndTriMsg)end!).BuffId, ((BuffEndTriMsg)end).Reason)));
        Add(1);
        Start(2);
        Hit(DamageType.Skill, 600);
        // The shields hold 300 + 200 = 500 together. Of the 600, 100 remain and bring 1000 hit
        // points down to 900.
        Assert.Equal((900, 0), (owner.GetHp(), owner.GetNatureValue(NatureType.PRO_SHIELD_HP)));
        Buffs.Update(0.1f);
        // Both must end for the same reason and in the order in which they were added, not just
        // the one that took the last damage.
        Assert.Equal([(1, BuffEndReason.Damage), (2, BuffEndReason.Damage)], ends);
        Assert.Equal(0, Value(NatureType.PRO_SHIELD_MAX_HP));
    }

    [Fact]
    public void Whoever_survives_a_deadly_hit_keeps_what_that_heals()
    {
        Load("Buff", Row(1, BuffType.IgnoreAttackLockHP));
        Start(1);
        Hit(DamageType.Skill, 5000);
        // The hit stops at 1 hit point, and only the 999 really lost count as damage, not the
        // 5000.
        Assert.Equal((1, 999), (owner.GetHp(), Value(NatureType.PRO_TOTAL_DAMAGE)));
        // Heals in the middle of the second hit. If the hit points were set to 1 after this
        // message, the 300 would be lost; kept, they make 301.
        owner.GetDispatcher()!.AddListener(TriggerMessageType.ImmuneDead, _ => owner.AddHp(owner, 300));
        Hit(DamageType.Skill, 5000);
        Assert.Equal((301, false), (owner.GetHp(), owner.IsDead));
    }

    [Fact]
    public void Two_rebounding_shields_do_not_play_ball()
    {
        // 20000 gives back double the damage. Without an end to it, two such fighters would double
        // one hit for ever.
        Load("Buff", Row(1, BuffType.Shield, "m='100000'") + Row(2, BuffType.ShieldDamageRebound, "c='20000'"));
        foreach (var fighter in new[] { caster, owner })
        {
            fighter.AddBuff(owner, 1, 1);
            fighter.AddBuff(owner, 2, 1);
            fighter.BuffManager!.Update(0);
        }
        Hit(DamageType.Skill, 10);
        // 10, then 20 back, which itself comes back once as 40.
        Assert.Equal((99950, 99980), (Value(NatureType.PRO_SHIELD_HP), caster.GetNatureAddedValue(NatureType.PRO_SHIELD_HP)));
    }

    [Fact]
    public void A_reduction_for_low_hit_points_sees_them_before_the_healing()
    {
        Load("Buff", Row(1, BuffType.ReduceDamageOnHpLess, "c='3000' n='500'"));
        // 200 of 1000 is below the 30 percent in c, so the reduction applies from the start.
        owner.SetNatureBaseValue(NatureType.PRO_HP, 200);
        Start(1);
        owner.AddHp(caster, 600);
        // The hit points are now 800, but the check saw the 200 before the healing. The next
        // healing sees 800 and takes the reduction away.
        Assert.Equal(500, Value(NatureType.PRO_RDC_DMG_RATIO));
        owner.AddHp(caster, 100);
        Assert.Equal(0, Value(NatureType.PRO_RDC_DMG_RATIO));
        // 900 - 700 = 200. A hit is judged by what it leaves, so the reduction is back at once.
        Hit(DamageType.Skill, 700);
        Assert.Equal(500, Value(NatureType.PRO_RDC_DMG_RATIO));
    }

    [Theory]
    [InlineData(BuffType.AddFleeSkillOnHpGreat, 50, 0, 0, 50)]
    [InlineData(BuffType.EnhanceCriticalRatioOnHpGreater, 4000, 0, 0, 4000)]
    [InlineData(BuffType.EnhanceDamageRatioOnFullHp, 4000, 0, 0, 4000)]
    [InlineData(BuffType.EnhanceAtkRatioOnHpRatioGT, 4000, 0, 4000, 4000)] // counts the healing in
    public void Bonuses_for_the_healthy_go_with_a_hit_and_come_back_with_healing(BuffType type, params int[] expected)
    {
        Load("Buff", Row(1, type, "c='4000' n='5000' x='50'"));
        // The hit points go 1000, 300, 600, 1000. At 600 the first two kinds still give nothing,
        // as they judge by the 300 before the healing.
        var seen = new List<int>();
        foreach (var step in new Action[]
            { () => Start(1), () => Hit(DamageType.Normal, 700), () => owner.AddHp(caster, 300), () => owner.AddHp(caster, 400) })
        {
            step();
            // Adds up the places where the four kinds put their bonus, so one expression serves
            // all of them.
            seen.Add((int)(Value(NatureType.PRO_FLEE_SKL) + Value(NatureType.PRO_CRI_RATE) + Value(NatureType.PRO_DAM))
                + (owner.Nature.GetNature(NatureType.PRO_ATK)?.Ratio ?? 0));
        }
        Assert.Equal(expected, seen);
    }

    [Fact]
    public void An_attack_bonus_ends_with_either_of_its_two_companions()
    {
        Load("Buff", Row(1, BuffType.AddAttackWithBuff, "c='1000' n='2' m='3'") + Row(3, BuffType.None, "s='2'")
            + Row(4, BuffType.None, "s='1'"));
        // The companions last 2 and 1 seconds. The bonus stands after the first second and must be
        // gone after the next one and a further pass without time.
        Add(3);
        Add(4);
        Start(1);
        Buffs.Update(1);
        Assert.Equal(1000, owner.Nature.GetNature(NatureType.PRO_ATK)!.Ratio);
        Buffs.Update(1);
        Buffs.Update(0);
        Assert.Equal(0, owner.Nature.GetNature(NatureType.PRO_ATK)!.Ratio);
    }

    /// <summary>
    /// A fifth of the damage is healed and fractions are dropped: 1000 gives 200, but 4 gives 0.8
    /// and so 0. Damage beyond the range of int heals nothing.
    /// </summary>
    [Theory]
    [InlineData(BuffType.Vampire, 500, 1000, 200)]
    [InlineData(BuffType.Vampire, 500, 4, 0)]
    [InlineData(BuffType.Vampire, 500, 3_000_000_000, 0)]
    [InlineData(BuffType.VampireOnHpLess, 290, 1000, 200)]
    [InlineData(BuffType.VampireOnHpLess, 300, 1000, 0)] // 300 / 1000 is a little more than 3000 * 0.0001
    public void Life_steal(BuffType type, int hp, long damage, long healed)
    {
        Load("Buff", Row(1, type, "c='2000' n='3000'"));
        owner.SetNatureBaseValue(NatureType.PRO_HP, hp);
        Start(1);
        // Calls the buff's logic directly with the damage, so no hit changes the hit points in
        // between.
        Buffs.DoSpecLogic(type, damage);
        Assert.Equal(hp + healed, owner.GetHp());
    }

    [Fact]
    public void Each_control_makes_the_next_one_shorter_and_likelier_to_be_refused()
    {
        Load("Buff", Row(1, BuffType.RefuseControlBuffNature, "name='18'") + Row(2, BuffType.RedeuceControlBuffTime, "c='3'")
            + Row(3, BuffType.Silent, "s='5'"));
        Add(1);
        Start(2);
        Start(3);
        // The silence of 5 seconds is cut by 3 to 2, and it leaves 2000 of resistance behind. The
        // second one raises that to 5000.
        Assert.Equal((2, 2000), (Buffs.GetBuff(3)!.LeftTime, Value(NatureType.PRO_REFUSE_SILENT)));
        Start(3);
        Assert.Equal(5000, Value(NatureType.PRO_REFUSE_SILENT));
    }
}
