/*
 * Checks what listeners write down when their owner sends a message. Hear makes a trigger for one
 * type of message, sends the payloads through the owner and hands back the trigger, whose notes
 * and counts the test then reads. These triggers are not ready to fire, so the notes are still
 * there afterwards. The last test sends nothing, because there the making of the trigger is what
 * changes the owner.
 */
using System.Linq;

namespace Zone.Tests.Triggers;

public class ListenerTests : BattlefieldTest
{
    // Dispatched after every death, but noted by nobody.
    static readonly TriggerMessageType[] plain = [
        TriggerMessageType.None, TriggerMessageType.EnemyDeadInWeak, TriggerMessageType.ControlledBuffEnd,
        TriggerMessageType.ShieldDamage, TriggerMessageType.ShieldBreakUp,
        TriggerMessageType.CheckAllyAliveCount, TriggerMessageType.CheckEnemyAliveCount];

    readonly Fighter owner = new();

    /// <summary>
    /// Each argument becomes a message of its own, in order. Without any, the trigger is only made.
    /// </summary>
    TestTrigger Hear(TriggerMessageType type, params object?[] messages)
    {
        var trigger = new TestTrigger(owner, type);
        foreach (var message in messages)
            owner.DispatchMessage(type, message);
        return trigger;
    }

    [Fact]
    public void Every_message_has_a_listener_that_stands_any_payload()
    {
        foreach (var type in Enum.GetValues<TriggerMessageType>())
        {
            var listener = TriggerListenerFactory.CreateTriggerListener(new TestTrigger(owner), type);
            // A type has its own listener exactly when it is missing from the plain list, so a new
            // type needs one or the other.
            Assert.Equal(plain.Contains(type), listener.GetType() == typeof(BaseTriLnr));
            // Wrong payloads, such as null, a text or a number beyond int, must be stood without
            // an exception.
            foreach (var payload in new object?[] { null, "x", 5_000_000_000, owner })
                listener.OnMessage(payload);
        }
    }

    [Fact]
    public void Deaths_of_heroes_and_players_are_counted_and_those_of_monsters_noted()
    {
        var monster = AddMonster(1);
        // The hero is sent twice and counts twice, so it is deaths that are counted, not different
        // heroes.
        var trigger = Hear(TriggerMessageType.Dead, hero, player, hero, monster);
        Assert.Equal((2, 1, monster),
            (trigger.GetParam_HeroDeadCount(), trigger.GetParam_PlayerDeadCount(), trigger.Note(TriggerParamKey.Dead)));
    }

    [Fact]
    public void The_sum_of_damage_leaves_out_giant_hits_and_never_wraps()
    {
        // 3,000,000,000 does not fit an int and is left out whole, which leaves 100 + 250.
        var trigger = Hear(TriggerMessageType.DamageTotal, 100L, 250L, 3_000_000_000);
        Assert.Equal(350, trigger.Note(TriggerParamKey.TotalDamage));
        // This one fits an int and is added, but 350 more would wrap, so the sum stops at the
        // largest int.
        owner.DispatchMessage(TriggerMessageType.DamageTotal, 2_147_483_647L);
        Assert.Equal(int.MaxValue, trigger.Note(TriggerParamKey.TotalDamage));
    }

    [Fact]
    public void Damage_of_monsters_is_summed_by_kind()
    {
        var trigger = Hear(TriggerMessageType.MonsterDamage, new MonsterDamageTriMsg { MonsterId = 5, Damage = 10 },
            new MonsterDamageTriMsg { MonsterId = 7, Damage = 20 }, new MonsterDamageTriMsg { MonsterId = 5, Damage = 30 });
        Assert.Equal(new Dictionary<int, long> { [5] = 40, [7] = 20 }, trigger.Note(TriggerParamKey.MonsterTotalDamage));
    }

    [Fact]
    public void Casts_are_counted_by_skill_and_by_type_apart()
    {
        // Skill 101 and type 101 share a number on purpose: counts kept together would mix. The
        // casts 101, 102, 101 make two of the skill and three of the type.
        Load("Skill", "<t id='101' Type='101' EffectList='1'/><t id='102' Type='101' EffectList='1'/>");
        var skills = new[] { 101, 102, 101 }.Select(id => new Skill(owner, SkillLibrary.GetSkillModel(id)!, 1, 0));
        var trigger = Hear(TriggerMessageType.SkillCastCount, [.. skills]);
        Assert.Equal((2, 3), (trigger.GetParam_SkillCastCount(101), trigger.GetParam_SkillTypeCastCount(101)));
    }

    [Fact]
    public void Allies_hear_of_each_others_skills()
    {
        Load("Skill", "<t id='1' Type='101' EffectList='1'/>");
        hero.InitTrigger();
        var friend = AddHero(3);
        friend.InitTrigger();
        var own = new TestTrigger(hero, TriggerMessageType.AllySkillTypeStart);
        var others = new TestTrigger(friend, TriggerMessageType.AllySkillTypeStart);
        hero.DispatchAllySkillTypeStartMessage(SkillLibrary.GetSkillModel(1)!);
        Assert.Equal((false, true),
            (own.Ask(TriggerCondition.AllySkillTypeStart, "101").Check(), others.Ask(TriggerCondition.AllySkillTypeStart, "101").Check()));
    }

    [Fact]
    public void Some_arm_their_owner()
    {
        // A skill already set must survive; only -1 is replaced, by 0.
        owner.CastSkillThenDeadSkillId = 7;
        Hear(TriggerMessageType.WillDead);
        Assert.Equal(7, owner.CastSkillThenDeadSkillId);
        owner.CastSkillThenDeadSkillId = -1;
        Hear(TriggerMessageType.WillDead);
        Hear(TriggerMessageType.GetDeadluHurt);
        Assert.Equal((0, true), (owner.CastSkillThenDeadSkillId, owner.GetDeadlyHurt));
    }
}
