/*
 * Drives one fighter's buff manager by hand and checks which buffs it holds and what they add to
 * the owner's attributes. Add only queues a buff, while Start also runs an update of zero seconds
 * that makes it active, so the choice between them and the updates that follow decide each result.
 * HaveBuff already counts a queued buff, whereas GetBuff finds it only once it has started. Each
 * test loads its own Buff rows before adding anything, and Row fills in a duration of 10 seconds
 * where none is given.
 */
namespace Zone.Tests.Buffs;

public class BuffManagerTests : BuffTest
{
    [Fact]
    public void A_buff_starts_one_update_late_and_runs_from_the_next()
    {
        Load("Buff", Row(1, BuffType.AddAttack, "s='1' c='99.9'"));
        Add(1);
        Assert.Equal((true, false), (Buffs.HaveBuff(1), Buffs.InBuffState(BuffType.AddAttack)));
        // These 5 seconds exceed the buff's single second, yet it survives: the update that starts
        // a buff does not charge its time, so KeepTime is still 0. The bonus of 99.9 arrives as
        // 99.
        Buffs.Update(5);
        Assert.Equal((99, 0f), (Value(NatureType.PRO_ATK), Buffs.GetBuff(1)!.KeepTime));
        Buffs.Update(0.5f);
        Assert.Equal(99, Value(NatureType.PRO_ATK));
        // 0.5 + 0.5 reaches the full second, so this update ends the buff and takes its bonus
        // back.
        Buffs.Update(0.5f);
        Assert.Equal((0, false), (Value(NatureType.PRO_ATK), Buffs.HaveBuff(1)));
    }

    [Theory]
    [InlineData(BuffOverlayType.NoEffect, BuffRefuseReplace.None, 1)]
    [InlineData(BuffOverlayType.ReplaceByType, BuffRefuseReplace.None, 1)]
    [InlineData(BuffOverlayType.ReplaceByType, BuffRefuseReplace.RefuseByType, 2)]
    [InlineData(BuffOverlayType.Add, BuffRefuseReplace.None, 2)]
    [InlineData(BuffOverlayType.ReplaceById, BuffRefuseReplace.RefuseByType, 1)]
    [InlineData(BuffOverlayType.ReplaceById, BuffRefuseReplace.RefuseAll, 2)]
    [InlineData(BuffOverlayType.NotAddById, BuffRefuseReplace.None, 1)]
    [InlineData(BuffOverlayType.ResetTimeById, BuffRefuseReplace.None, 1)]
    public void A_second_one_meets_the_first_by_the_rule_of_its_row(
        BuffOverlayType overlay, BuffRefuseReplace protection, int active)
    {
        Load("Buff", Row(1, BuffType.AddAttack, $"c='100' RefuseReplaceType='{(int)protection}'", overlay));
        Start(1);
        Buffs.Update(4);
        Start(1);
        Assert.Equal((active, active * 100), (Buffs.GetBuffList().Count, (int)Value(NatureType.PRO_ATK)));
        // After 4 of 10 seconds the first buff has 6 left. It keeps them when the newcomer is
        // dropped or stands beside it; 10 means that it was replaced or had its time reset.
        Assert.Equal(overlay is BuffOverlayType.NoEffect or BuffOverlayType.NotAddById || active == 2 ? 6 : 10,
            Buffs.GetBuff(1)!.LeftTime);
    }

    [Fact]
    public void Piles_add_up_to_their_maximum_and_all_go_at_the_end()
    {
        Load("Buff", Row(1, BuffType.AddAttackRatio, "c='500' MaxPileNum='4'", BuffOverlayType.PileById));
        owner.SetNatureBaseValue(NatureType.PRO_ATK, 10000);
        Start(1, piles: 2);
        var two = owner.GetNatureValue(NatureType.PRO_ATK);
        // Two piles plus five would be seven, but MaxPileNum stops at four. No update runs in
        // between, so piling onto a running buff counts at once.
        for (var i = 0; i < 5; i++)
            Add(1);
        var four = owner.GetNatureValue(NatureType.PRO_ATK);
        Buffs.Update(10);
        // 500 is a share of 10000, so two piles add 10% and four add 20% to the base of 10000; the
        // expected values lie one above those even sums.
        Assert.Equal((11001, 12001, 10000), (two, four, owner.GetNatureValue(NatureType.PRO_ATK)));
    }

    [Fact]
    public void What_does_not_fit_leaves_no_trace()
    {
        // This kind gives its bonus before it starts.
        Load("Buff", Row(1, BuffType.AddFleeSkillOnHpGreat, "c='5000' x='1'"));
        for (var i = 0; i < 105; i++)
            Add(1);
        // Each accepted buff gives 1, so 100 means that five of the 105 were turned away and left
        // no bonus behind.
        Assert.Equal(100, Value(NatureType.PRO_FLEE_SKL));
        Buffs.Update(0);
        for (var i = 0; i < 5; i++)
            Add(1);
        Buffs.Update(0);
        // The 100 queued buffs are running by now, and of the five added afterwards just one gets
        // in.
        Assert.Equal(101, Buffs.GetBuffList().Count);
        Buffs.Stop();
        Assert.False(Buffs.InBuffState(BuffType.AddFleeSkillOnHpGreat));
    }

    [Fact]
    public void A_delayed_one_comes_when_its_time_has_passed()
    {
        Load("Buff", Row(1, BuffType.None));
        owner.AddBuffDelay(caster, 1, 1, 0.5f);
        Buffs.Update(0.2f);
        Buffs.Update(0.2f);
        Assert.False(Buffs.HaveBuff(1));
        // 0.2 + 0.2 is short of 0.5, and this third step passes it. The buff is then merely
        // queued, so GetBuff stays null until the next update starts it.
        Buffs.Update(0.2f);
        Assert.Equal((true, null), (Buffs.HaveBuff(1), Buffs.GetBuff(1)));
        Buffs.Update(0.2f);
        Assert.NotNull(Buffs.GetBuff(1));
    }

    [Fact]
    public void Refusals_depend_on_what_the_owner_has()
    {
        Load("Buff", Row(1, BuffType.Silent, "Debuff='1'") + Row(2, BuffType.RefuseDebuff, "x='10000'")
            + Row(3, BuffType.DeControlledBuff, "x='0'") + Row(4, BuffType.Silent));
        var refused = 0;
        owner.GetDispatcher()!.AddListener(TriggerMessageType.RefuseDebuff, _ => refused++);
        Start(2);
        Add(1);
        Assert.Equal((1, false), (refused, Buffs.HaveBuff(1)));

        owner.SetNatureBaseValue(NatureType.PRO_REFUSE_SILENT, 10000);
        // Row 4 lacks the Debuff mark, so buff 2 lets it through although the owner's refusal of
        // silence is at 10000.
        Add(4);
        Assert.True(Buffs.HaveBuff(4)); // the attribute counts only under the buff
        // Clears buff 4 as well, so its absence below can come only from the refusal under buff 3.
        Buffs.Stop();
        Start(3);
        Add(4);
        Assert.False(Buffs.HaveBuff(4));
    }

    /// <summary>
    /// SpecParam 3000 of 10000 is 30%, or 300 of the owner's 1000 hit points. The limit itself fits
    /// both conditions, and one point beyond it fails, both on adding and in a later update.
    /// </summary>
    [Theory]
    [InlineData(BuffSpecConType.LessHpRate, 300, 301)]
    [InlineData(BuffSpecConType.GreaterHpRate, 300, 299)]
    public void Hit_points_decide_whether_it_comes_and_stays(BuffSpecConType condition, int fits, int fails)
    {
        Load("Buff", Row(1, BuffType.None, $"SpecConType='{(int)condition}' SpecParam='3000'"));
        owner.SetNatureBaseValue(NatureType.PRO_HP, fails);
        Add(1);
        Assert.False(Buffs.HaveBuff(1));
        owner.SetNatureBaseValue(NatureType.PRO_HP, fits);
        Start(1);
        Buffs.Update(1);
        Assert.True(Buffs.HaveBuff(1));
        owner.SetNatureBaseValue(NatureType.PRO_HP, fails);
        Buffs.Update(1);
        Assert.False(Buffs.HaveBuff(1));
    }

    [Theory]
    [InlineData(TriggerMessageType.BuffStartId)]
    [InlineData(TriggerMessageType.BuffEnd)]
    public void An_event_may_stop_the_manager_in_the_middle_of_an_update(TriggerMessageType message)
    {
        Load("Buff", Row(1, BuffType.AddAttack, "c='7' s='1'") + Row(2, BuffType.AddAttack, "c='7'"));
        // Leaves two buffs of one second running and two more queued, so the update of one second
        // has both endings and starts to work through when the listener stops it.
        Add(1);
        Start(1);
        Add(2);
        Add(2);
        var stops = 0;
        owner.GetDispatcher()!.AddListener(message, _ =>
        {
            if (stops++ == 0) Buffs.Stop();
        });
        Buffs.Update(1);
        // However many buffs survive, the attack must match them at 7 each; a bonus without its
        // buff, or a buff without its bonus, breaks the equation.
        Assert.Equal((1, Buffs.GetBuffList().Count * 7), (Math.Min(stops, 1), (int)Value(NatureType.PRO_ATK)));
    }
}
