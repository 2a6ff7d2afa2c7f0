/*
 * Tests when a trigger fires on a message: its waiting times, its dice, its conditions, and being
 * stopped or used up. Create loads a single row and builds a trigger on it, Send dispatches the
 * message to the owner, and Fired counts the calls of Handle.
 */
namespace Zone.Tests.Triggers;

public class BaseTriggerTests : ZoneTest
{
    const TriggerMessageType Heard = TriggerMessageType.ShieldDamage;

    readonly Fighter owner = new();

    sealed class Counting(FieldObject owner) : TriggerInHero(owner, 1)
    {
        public int Fired { get; private set; }

        public override void Handle()
        {
            Fired++;
            base.Handle();
        }
    }

    Counting Create(string columns)
    {
        const string unused = "TriggerCondition_2='0' TriggerCondition_3='0' HandlerType_1='0' HandlerType_2='0' HandlerType_3='0'";
        // The row must be loaded before the trigger is built, because the trigger is given only
        // the id 1.
        Load("TriggerInHero", $"<t id='1' MessageType='{(int)Heard}' {unused} {columns}/>");
        return new(owner);
    }

    void Send(int times = 1)
    {
        for (var i = 0; i < times; i++)
            owner.DispatchMessage(Heard, null);
    }

    [Fact]
    public void It_waits_before_the_first_time_and_between_two_times()
    {
        // The first message comes before the 2 seconds have passed. Of the next two only one
        // fires, as the cool-down of 5 begins at once. At 4.9 it still blocks, and at 5.1 the
        // trigger fires again.
        var trigger = Create("TriggerCondition_1='0' Probability='10000' HandleFrequence='2' EffectiveTime='2' CoolDowns='5'");
        Send();
        trigger.Update(2);
        Send(2);
        trigger.Update(4.9f);
        Send();
        Assert.Equal(1, trigger.Fired);
        trigger.Update(0.2f);
        Send();
        Assert.Equal(2, trigger.Fired);
    }

    [Fact]
    public void Failed_dice_cost_the_waiting_time_too()
    {
        var trigger = Create("TriggerCondition_1='0' Probability='0' HandleFrequence='2' EffectiveTime='0' CoolDowns='5'");
        Send();
        // The new model would always pass the dice, so only the cool-down begun by the failed
        // throw can keep the trigger silent.
        trigger.Model = new(Row("<t id='2' Probability='10000' CoolDowns='5'/>"));
        Send();
        Assert.Equal(0, trigger.Fired);
    }

    [Fact]
    public void One_that_fires_once_leaves_its_owner()
    {
        var trigger = Create("TriggerCondition_1='0' Probability='10000' HandleFrequence='1' EffectiveTime='0' CoolDowns='0'");
        owner.TriggerMng!.Add(trigger);
        owner.TriggerMng.Update(0);
        Send(2);
        Assert.Equal(1, trigger.Fired);
        owner.TriggerMng.Update(0.1f);
        // The update has already taken out the used-up trigger, so there is nothing left to
        // remove.
        Assert.False(owner.TriggerMng.RemoveTrigger(1));
    }

    [Theory]
    [InlineData(1)] // or
    [InlineData(2)] // and
    [InlineData(0)]
    public void An_unknown_condition_never_holds(int combine)
    {
        // The other two conditions are 0, and under "or" they must not make up for the unknown
        // one.
        var trigger = Create($"TriggerCondition_1='29' ConditionCombine='{combine}' Probability='10000' EffectiveTime='0' CoolDowns='0'");
        Send();
        Assert.Equal(0, trigger.Fired);
    }

    [Fact]
    public void While_stopped_it_forgets_what_it_hears()
    {
        var trigger = Create("TriggerCondition_1='0' Probability='10000' HandleFrequence='2' EffectiveTime='0' CoolDowns='0'");
        trigger.Stop();
        trigger.AddCounter(TriggerCounter.Dodge);
        Send();
        Assert.Equal((0, 0), (trigger.Fired, trigger.GetCounter(TriggerCounter.Dodge)));
        trigger.Start();
        // Fired is 1 and not 2, so the message sent while stopped was dropped, not saved for
        // later.
        Send();
        Assert.Equal(1, trigger.Fired);
    }

    [Fact]
    public void Fixed_levels_are_1_when_absent_and_0_when_no_integer()
    {
        var trigger = new BaseTrigger();
        Assert.Equal(1, trigger.GetFixedParam_SkillLevelGrowth());
        // 2.5 is no whole number and reads as 0, while 3f is one and reads as 3.
        trigger.RecordFixedParam(TriggerParamKey.CreatedBySkillLevelGrowth, 2.5f);
        Assert.Equal(0, trigger.GetFixedParam_SkillLevelGrowth());
        trigger.RecordFixedParam(TriggerParamKey.CreatedBySkillLevelGrowth, 3f);
        Assert.Equal(3, trigger.GetFixedParam_SkillLevelGrowth());
    }

    /// <summary>
    /// Builds a row for a model directly, without going through a trigger's id.
    /// </summary>
    static DataProperty.Data Row(string row)
    {
        Load("Row", row);
        return DataProperty.DataListManager.Inst.GetDataList("Row")!.GetByIndex(0)!;
    }
}
