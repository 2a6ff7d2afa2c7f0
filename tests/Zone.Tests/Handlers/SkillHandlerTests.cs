/*
 * Checks handlers that move a hero, feed body energy or read numbers from their parameter. Their
 * results show in the next state, the log or the rule's state, so a test prepares the state
 * machine or the log sink before it calls Create and Handle.
 */
using Logger;

namespace Zone.Tests.Handlers;

public sealed class SkillHandlerTests : HandlerTest
{
    [Fact]
    public void A_hero_flashes_to_the_far_side_of_an_enemy()
    {
        hero.InitFSM();
        var enemy = AddMonster(3);
        enemy.SetRadius(1);
        Create(TriggerHandlerType.Flash2EnemyBack, "1:1").Handle();
        Assert.Equal(FsmStateType.HERO_TRANSMIT, hero.FsmManager!.NextStateType);
        // Handle only queues the state; this update enters it and moves the hero.
        hero.FsmManager.Update(0);
        Assert.Equal(5.5f, hero.Position.x);
    }

    [Theory]
    [InlineData(TriggerHandlerType.AddBodyEnergy, "Alert")]
    [InlineData(TriggerHandlerType.AddBodyEnergyOnlyForNormalSKill1, "Log")]
    public void A_body_feeder_tells_its_log_and_rests_for_good_without_a_body_skill(TriggerHandlerType type, string log)
    {
        List<string> lines = [];
        // Sink and switch are static, so the old sink is kept and put back for whatever runs
        // later.
        var sink = PlatformLog.Sink;
        (PlatformLog.Sink, Log.enable) = (lines.Add, true);
        Create(type, "1:5").Handle();
        (PlatformLog.Sink, Log.enable) = (sink, false);
        Assert.Contains($"LocalServer{log}====> hero instanceId {hero.InstanceId} AddBodyEnergyTrlHdl done!", Assert.Single(lines));
        Assert.Equal(TriggerState.Stop, rule.State);
    }

    [Fact]
    public void Some_kinds_refuse_a_number_they_cannot_read()
    {
        // Create alone throws, before any call of Handle.
        Assert.Throws<FormatException>(() => Create(TriggerHandlerType.SkillReady, "x"));
        Assert.Throws<FormatException>(() => Create(TriggerHandlerType.SelfNaureEnhance, "1:x:1"));
    }
}
