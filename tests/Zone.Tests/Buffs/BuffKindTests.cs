/*
 * Tests single kinds of buffs, mostly by starting one, changing the fight around it and reading
 * the owner's numbers. Add writes a table with one row and starts it; tests with several buffs
 * load their rows themselves and use Put and Remove. Time stands still between calls of
 * Buffs.Update, and an update by 0 only lets the manager carry out what is pending. Fighters,
 * manager and row helper are inherited.
 */
namespace Zone.Tests.Buffs;

public class BuffKindTests : BuffTest
{
    BaseBuff Add(BuffType type, string columns)
    {
        Load("Buff", Row(1, type, columns));
        return Put(1);
    }

    /// <summary>
    /// Throws if the buff is not there after its start, so a refused buff does not pass for one
    /// without effect.
    /// </summary>
    BaseBuff Put(int id)
    {
        Start(id);
        return Buffs.GetBuff(id) ?? throw new InvalidOperationException($"buff {id} did not start");
    }

    /// <summary>
    /// The update by 0 follows so that the effects of the removal can be read straight after the
    /// call.
    /// </summary>
    void Remove(int id)
    {
        Buffs.RemoveBuffsById(id);
        Buffs.Update(0);
    }

    /// <summary>
    /// The fraction of 150.7 is dropped: 100 + 150 = 250. As a ratio it is 1.507 percent of 100, so
    /// 1, and with the extra one 102.
    /// </summary>
    [Theory]
    [InlineData(BuffType.AddHit, NatureType.PRO_HIT, 250)]
    [InlineData(BuffType.AddHitRatio, NatureType.PRO_HIT, 102)] // a positive ratio adds one more
    [InlineData(BuffType.AddMulCritical, NatureType.PRO_MUL_CRI, 250)]
    public void A_bonus_lasts_as_long_as_its_buff(BuffType type, NatureType nature, long expected)
    {
        owner.SetNatureBaseValue(nature, 100);
        Add(type, "c='150.7'");
        Assert.Equal(expected, owner.GetNatureValue(nature));
        Remove(1);
        Assert.Equal(100, owner.GetNatureValue(nature));
    }

    [Fact]
    public void More_hit_points_stay_when_their_maximum_falls_back()
    {
        owner.SetNatureBaseValue(NatureType.PRO_HP, 500);
        Add(BuffType.AddMaxHp, "c='200'");
        // Maximum and hit points both rise by 200. The removal lowers only the maximum, as 700
        // still fits below 1000.
        Assert.Equal((1200, 700), (owner.GetMaxHp(), owner.GetHp()));
        Remove(1);
        Assert.Equal((1000, 700), (owner.GetMaxHp(), owner.GetHp()));
    }

    [Fact]
    public void Bleeding_starts_at_once_and_drops_the_time_left_over()
    {
        Add(BuffType.Bleed, "m='10' DeltaTime='1'");
        var lost = new List<long>();
        // Steps of 0.6 meet an interval of 1. The first update hurts at once, then two steps make
        // 1.2 and hurt again, on the third and fifth update.
        for (var i = 0; i < 5; i++)
        {
            Buffs.Update(0.6f);
            lost.Add(1000 - owner.GetHp());
        }
        Assert.Equal([10, 10, 20, 20, 30], lost);
    }

    [Fact]
    public void Reactions_to_control_last_until_the_last_control_ends()
    {
        Load("Buff", Row(1, BuffType.DeControlledReduceDmg, "c='3000'") + Row(2, BuffType.Silent) + Row(3, BuffType.Disarm));
        Put(1);
        var seen = new List<long>();
        foreach (var step in new Action[] { () => Put(2), () => Put(3), () => Remove(2), () => Remove(3), () => Put(2), () => Remove(1) })
        {
            step();
            seen.Add(owner.GetNatureValue(NatureType.PRO_RDC_DMG_RATIO));
        }
        // The reduction depends on whether any control is left, not on how many: it survives the
        // end of buff 2 while 3 runs. The last step removes the reaction itself while a control is
        // still on.
        Assert.Equal([3000, 3000, 3000, 0, 3000, 0], seen);
    }

    [Fact]
    public void A_control_buff_is_shortened_before_it_acts()
    {
        Load("Buff", Row(1, BuffType.DeControlledTime, "c='5000'") + Row(2, BuffType.Dizzy));
        Put(1);
        // S is read with no time passed, so the 5 is the duration as already halved by c='5000',
        // not what is left of a longer one.
        Assert.Equal(5, Put(2).S);
    }

    [Fact]
    public void A_heal_bound_to_another_buff_ends_with_it()
    {
        Load("Buff", Row(1, BuffType.AddHpRateWithBuff, "m='1000' n='2' c='5000' DeltaTime='1'") + Row(2, BuffType.Disarm));
        // With 20000 as maximum, half is 10000. The first healing leads from 8000 to 9999, just
        // below it, so a second one follows and leads to 11998.
        owner.SetNatureBaseValue(NatureType.PRO_MAX_HP, 20000);
        owner.SetNatureBaseValue(NatureType.PRO_HP, 8000);
        Put(1);
        Buffs.Update(1);
        // Alone the buff does not heal, however low the hit points are; it waits for buff 2.
        Assert.Equal(8000, owner.GetHp());
        Put(2);
        Buffs.Update(1);
        Buffs.Update(1);
        Assert.Equal(11998, owner.GetHp()); // 1999 each; the second still finds it below half
        Buffs.Update(1);
        Assert.Equal(11998, owner.GetHp());
        Remove(2);
        // One more pass after the removal of buff 2, after which the dependent buff must have
        // ended too.
        Buffs.Update(0);
        Assert.False(Buffs.HaveBuff(1));
    }

    [Fact]
    public void A_cure_for_the_weak_switches_with_the_hit_points()
    {
        Add(BuffType.CureRateSelfOnHpLess, "c='3000' n='1000'");
        Buffs.Update(1);
        // Leaves 200 of 1000, below the 30 percent in c. Two healings of 99 lead to 299 and 398,
        // and the last update adds nothing.
        owner.DoSpecDamage(caster, DamageType.Skill, 800, null);
        Buffs.Update(1);
        Assert.Equal(299, owner.GetHp());
        // A healing is announced before it counts, so one more follows the one that was enough.
        Buffs.Update(1);
        Assert.Equal(398, owner.GetHp());
        Buffs.Update(1);
        Assert.Equal(398, owner.GetHp());
    }

    [Fact]
    public void A_rebound_hurts_the_attacker_and_ends_there()
    {
        Add(BuffType.DamageRebound, "c='5000'");
        // The attacker carries the same buff. Half of 100 comes back to it and leaves 950; if that
        // were thrown back once more, the owner would have less than 900.
        caster.AddBuff(owner, 1, 1, 1);
        caster.BuffManager!.Update(0);
        owner.DoSpecDamage(caster, DamageType.Normal, 100, null);
        Assert.Equal((900, 950), (owner.GetHp(), caster.GetHp()));
    }

    [Fact]
    public void Protection_cancels_hits_by_its_own_measure()
    {
        Load("Buff", Row(1, BuffType.IgnoreLessDamage, "m='50'") + Row(2, BuffType.EscapeFromDeath, "x='10000'"));
        Put(1);
        Put(2);
        // Damage equal to the limit of 50 is still cancelled. The hit of 1001 is above it and
        // would kill, so there the second buff steps in.
        owner.DoSpecDamage(caster, DamageType.Skill, 50, null);
        owner.DoSpecDamage(caster, DamageType.Skill, 1001, null);
        Assert.Equal(1000, owner.GetHp());
        // The escape works once: after this pass the same deadly hit goes through.
        Buffs.Update(0);
        owner.DoSpecDamage(caster, DamageType.Skill, 1001, null);
        Assert.True(owner.IsDead);
    }

    [Fact]
    public void The_bonus_for_a_type_of_buffs_grows_with_their_number()
    {
        Load("Buff", Row(1, BuffType.AddNatureRatioByTypeBuffCount, "c='1000' m='12' n='16' DeltaTime='0'")
            + Row(2, BuffType.Disarm) + Row(3, BuffType.Disarm));
        owner.SetNatureBaseValue(NatureType.PRO_ATK, 10000);
        // Buff 2 is there before the counting one, which therefore must find it at its own start.
        Put(2);
        Put(1);
        // Each counted buff brings 10 percent of 10000, and a positive ratio adds one more: 10000
        // + 1000 + 1, then 10000 + 2000 + 1 with two.
        Assert.Equal(11001, owner.GetNatureValue(NatureType.PRO_ATK));
        Put(3);
        Buffs.Update(0);
        Assert.Equal(12001, owner.GetNatureValue(NatureType.PRO_ATK));
        Remove(1);
        Assert.Equal(10000, owner.GetNatureValue(NatureType.PRO_ATK));
    }
}
