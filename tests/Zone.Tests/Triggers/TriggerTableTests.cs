/*
 * Checks that faults in trigger tables are reported. Logging is switched on for the length of a
 * test and its warnings land in a list, which shows what the factories complained about; the check
 * of whole tables returns its faults itself.
 */
using Logger;

namespace Zone.Tests.Triggers;

public class TriggerTableTests : BattlefieldTest
{
    readonly List<string> warnings = [];

    public TriggerTableTests()
    {
        Log.enable = true;
        PlatformLog.WarnSink = warnings.Add;
    }

    public override void Dispose()
    {
        // The log and its sink are static, so left as they are they would carry over into later
        // tests.
        Log.enable = false;
        base.Dispose();
        PlatformLog.WarnSink = null;
    }

    [Fact]
    public void Every_row_makes_a_trigger_without_a_warning()
    {
        hero.InitTrigger();
        Assert.Empty(TriggerCheck.Run(dungeon, hero));
        // Loaded only after the clean run above, which it would spoil.
        Load("TriggerInHero", "<t id='904' TriggerCondition_1='15' ConditionParam_1='x'/>");
        Assert.Contains(TriggerCheck.Run(dungeon, hero), fault => fault.StartsWith("TriggerInHero 904: ") && fault.Contains("invalid param x"));
    }

    [Fact]
    public void A_parameter_that_cannot_be_read_is_told()
    {
        var trigger = new TestTrigger(hero);
        trigger.Ask(TriggerCondition.HeroInBattleGround, "x");
        foreach (var type in new[] { TriggerHandlerType.EnhanceDebuffBuffTime, TriggerHandlerType.EnhanceBuffBuffTime, TriggerHandlerType.CureBySkillDamage, TriggerHandlerType.SkilDamageCureSelf, TriggerHandlerType.OwnerDoRandomDamage })
            TriggerHandlerFactory.CreateTriggerHandler(trigger, type, "x");
        MonsterGenFactory.CreateMonsterGen(dungeon, new(new([], 0)));
        // One from the condition, five from the handlers and one from the monster generator.
        Assert.Equal(7, warnings.Count);
    }
}
