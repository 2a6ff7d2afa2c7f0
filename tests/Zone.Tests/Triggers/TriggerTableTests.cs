using System.Linq;
using DataProperty;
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
        Log.enable = false;
        base.Dispose();
        PlatformLog.WarnSink = null;
    }

    [Fact]
    public void Every_row_makes_a_trigger_without_a_warning()
    {
        TriggerCreatedBySoulBoneLibrary.Init();
        TriggerCreatedByGodLibrary.Init();
        hero.InitTrigger();
        var made = new (string Table, Func<int, BaseTrigger> Make)[]
        {
            ("TriggerInMap", id => new TriggerInMap(dungeon, id)),
            ("TriggerInHero", id => new TriggerInHero(hero, id)),
            ("TriggerInMonster", id => new TriggerInMonster(hero, id)),
            ("TriggerCreatedBySkill", id => new TriggerCreatedBySkill(hero, id, 1, hero)),
            ("TriggerCreatedBySoulRing", id => new TriggerCreatedBySoulRing(hero, id, 1)),
            ("TriggerCreatedBySoulBone", id => new TriggerCreatedBySoulBone(hero, id)),
            ("TriggerCreatedByGod", id => new TriggerInGod(hero, id)),
        }.Sum(kind => DataListManager.Inst.GetDataList(kind.Table)?.AllData.Keys.Count(id => kind.Make(id).Model != null) ?? 0);
        Assert.Empty(warnings);
        Assert.NotEqual(0, made);
    }

    [Fact]
    public void A_parameter_that_cannot_be_read_is_told()
    {
        var trigger = new TestTrigger(hero);
        trigger.Ask(TriggerCondition.HeroInBattleGround, "x");
        foreach (var type in new[] { TriggerHandlerType.EnhanceDebuffBuffTime, TriggerHandlerType.EnhanceBuffBuffTime, TriggerHandlerType.CureBySkillDamage, TriggerHandlerType.SkilDamageCureSelf, TriggerHandlerType.OwnerDoRandomDamage })
            TriggerHandlerFactory.CreateTriggerHandler(trigger, type, "x");
        MonsterGenFactory.CreateMonsterGen(dungeon, new(new([], 0)));
        Assert.Equal(7, warnings.Count);
    }
}
