namespace Zone.Tests.Handlers;

/// <summary>A hero of 1000 hit points whose trigger runs one handler, in a dungeon that has started.</summary>
public abstract class HandlerTest : BattlefieldTest
{
    private protected readonly Rule rule;

    protected HandlerTest()
    {
        dungeon.PcList.Add(player.InstanceId, player);
        dungeon.Start();
        hero.InitBaseBattleInfo();
        Prepare(hero);
        rule = new(hero);
    }

    protected static void Prepare(FieldObject fighter, long hp = 1000)
    {
        fighter.InitTrigger();
        fighter.InBattle = true;
        fighter.SetNatureBaseValue(NatureType.PRO_MAX_HP, 1000);
        fighter.SetNatureBaseValue(NatureType.PRO_HP, hp);
    }

    protected BaseTriHdl Create(TriggerHandlerType type, string param) => TriggerHandlerFactory.CreateTriggerHandler(rule, type, param);

    /// <summary>A trigger that hears nothing by itself.</summary>
    private protected sealed class Rule(FieldObject? owner, FieldObject? caster = null, FieldMap? map = null)
        : BaseTrigger(owner, caster ?? owner)
    {
        public override FieldMap? CurMap => map ?? owner?.CurrentMap;
    }
}
