/*
 * Casts a skill through a state machine in steps of 0.01 seconds and notes when its effects come.
 * The listener reads the time field that the loop in Cast advances, so each CastSkill message is
 * stamped with the moment of its step.
 */
namespace Zone.Tests.States;

public class FsmSkillStateTests : ZoneTest
{
    readonly Fighter caster = new() { InBattle = true };
    readonly FsmManager machine;
    readonly List<float> effects = [];
    float time;

    public FsmSkillStateTests()
    {
        machine = new(caster);
        machine.AddFsmState(FsmStateType.SKILL);
        machine.AddFsmState(FsmStateType.IDLE);
        machine.AddFsmState(FsmStateType.DEAD);
        // Rounding to tenths hides the small drift of the steps.
        caster.GetDispatcher()!.AddListener(TriggerMessageType.CastSkill, _ => effects.Add(MathF.Round(time, 1)));
    }

    void Cast(string row, float seconds)
    {
        Load("Skill", $"<s id='1' Type='1' EffectList='0' DelayTime='0' {row}/>");
        machine.SetNextFsmStateType(FsmStateType.SKILL, true, new Skill(caster, SkillLibrary.GetSkillModel(1)!, 1, 0));
        for (time = 0; time < seconds; time += 0.01f)
            machine.Update(0.01f);
    }

    /// <summary>
    /// EffectTime alone gives a steady gap. MultipleTime lists gaps, not moments: 0.1, then 0.1 +
    /// 0.5 = 0.6, and with the list used up EffectTime adds 0.3 to reach 0.9. It is ignored for a
    /// single effect, and DuringTime cuts off what comes later.
    /// </summary>
    [Theory]
    [InlineData("DuringTime='1' EffectTime='0.3' EffectCount='3'", new[] { 0.3f, 0.6f, 0.9f })]
    [InlineData("DuringTime='2' EffectTime='0.3' EffectCount='3' MultipleTime='0.1|0.5'", new[] { 0.1f, 0.6f, 0.9f })]
    [InlineData("DuringTime='1' EffectTime='0.3' EffectCount='1' MultipleTime='0.1|0.5'", new[] { 0.3f })]
    [InlineData("DuringTime='0.5' EffectTime='0.3' EffectCount='3'", new[] { 0.3f })]
    public void Effects_come_at_their_times_until_the_cast_ends(string row, float[] times)
    {
        Cast(row, 2.2f);
        Assert.Equal(times, effects);
        Assert.True(machine.CurFsmState.IsEnd);
    }

    [Fact]
    public void An_effect_may_end_its_own_cast()
    {
        // Ends the cast from inside its first effect, after which the other two must not follow.
        caster.GetDispatcher()!.AddListener(TriggerMessageType.CastSkill, _ => machine.CurFsmState.OnEnd(FsmStateType.SKILL));
        Cast("DuringTime='1' EffectTime='0.3' EffectCount='3'", 1);
        Assert.Single(effects);
    }

    [Fact]
    public void Whoever_dies_at_the_start_of_a_cast_does_not_live_on()
    {
        // Death is requested while the cast is only starting, and must still win over it.
        caster.GetDispatcher()!.AddListener(
            TriggerMessageType.SkillStart, _ => machine.SetNextFsmStateType(FsmStateType.DEAD));
        Cast("DuringTime='1' EffectTime='0.3' EffectCount='1'", 0.1f);
        Assert.Equal(FsmStateType.DEAD, machine.CurFsmState.FsmStateType);
    }
}
