/*
 * Checks what the effects of a skill do to two monsters, from damage to records and messages. The
 * constructor readies the fighters and enters the player into the map's list, so that broadcasts
 * reach a BroadcastList the tests can read. Skill builds a skill from columns, hero.SkillEffect
 * runs all its effects at once, and Records and Listen show what was sent to players and to
 * listeners.
 */
using System.Linq;

namespace Zone.Tests.Skills;

public class SkillEffectTests : BattlefieldTest
{
    readonly Monster[] monsters;

    public SkillEffectTests()
    {
        monsters = [AddMonster(1), AddMonster(2)];
        // Triggers, battle flag and hit points are set for hero and monsters alike; with 1000
        // points a monster survives the usual hits, and the losses are easy to read.
        foreach (var fighter in monsters.Prepend<FieldObject>(hero))
        {
            fighter.InitTrigger();
            fighter.InBattle = true;
            fighter.SetNatureBaseValue(NatureType.PRO_MAX_HP, 1000);
            fighter.SetNatureBaseValue(NatureType.PRO_HP, 1000);
        }
        hero.InitSkillManager();
        dungeon.PcList.Add(player.InstanceId, player);
    }

    /// <summary>Each of its effects reaches every enemy in the map.</summary>
    Skill Skill(params string[] effects)
    {
        var defaults = "TargetType='1' StartType='2' SplashType='6' Alive='1' TargetMaxCount='9'";
        Load("SkillEffect", string.Concat(effects.Select((columns, index) => $"<t id='{index + 1}' {defaults} {columns}/>")));
        Load("Skill", $"<t id='1' Type='199' Energy='0' InitEnergy='0' EffectList='{string.Join('|', effects.Select((_, index) => index + 1))}'/>");
        hero.SkillManager!.Add(1, 1);
        var skill = hero.SkillManager.GetSkill(1)!;
        skill.InitCastParam(Vec2.right, Vec2.zero, 0);
        return skill;
    }

    List<MSG_ZGC_SKILL_EFF> Records() =>
        [.. player.BroadcastList.List.Select(entry => entry.SkillEff).Where(record => record != null)];

    /// <summary>
    /// One list serves all the given types, so it also shows their order. It is returned empty and
    /// fills while the skill runs.
    /// </summary>
    List<TriggerMessageType> Listen(FieldObject fighter, params TriggerMessageType[] types)
    {
        var heard = new List<TriggerMessageType>();
        foreach (var type in types)
            fighter.GetDispatcher()!.AddListener(type, _ => heard.Add(type));
        return heard;
    }

    [Fact]
    public void One_record_carries_all_hits_of_an_effect()
    {
        hero.SkillEffect(Skill("DoDamage='1' B='100'", "DoDamage='1' B='50' MultipleT='1|3'"), 1, true, true);
        // The second argument, 1, picks the second entry of MultipleT: 50 * 3 = 150. Together with
        // the 100 of the first effect that leaves 750.
        Assert.Equal([750, 750], monsters.Select(monster => monster.GetHp()));
        var records = Records();
        Assert.Equal([100, 100], records[0].DamageList.Select(hit => hit.Damage));
        Assert.Equal([150, 150], records[1].DamageList.Select(hit => hit.Damage));
        Assert.Equal(monsters.Select(monster => monster.InstanceId), records[1].DamageList.Select(hit => hit.TargetId));
    }

    [Fact]
    public void Each_use_makes_a_skill_stronger_where_its_row_says_so()
    {
        Load("SkillGrowth", "<g id='1' Growth='10'/>");
        var skill = Skill("DoDamage='1' B='100' K='1' C='2'");
        for (var use = 1; use <= 3; use++) hero.SkillEffect(skill, 1, true, true);
        // The damage is 100 + 10 * (1 + 2 * use), so 130 at the first use. The count must survive
        // from one call to the next on the same skill.
        Assert.Equal([130, 150, 170], Records().Select(record => record.DamageList[0].Damage));
    }

    [Fact]
    public void Whoever_dodges_one_effect_dodges_the_whole_cast()
    {
        monsters[0].FleeNextDamageCount = 1;
        var heard = Listen(monsters[0], TriggerMessageType.DodgeSkill);
        hero.SkillEffect(Skill("DoDamage='1' B='100'", "DoDamage='1' B='100'"), 0, true, true);
        // A single dodge covers both effects, yet each of them sends its own message.
        Assert.Equal((1000, 800, 2), (monsters[0].GetHp(), monsters[1].GetHp(), heard.Count));
        Assert.Equal([true, false], Records()[1].DamageList.Select(hit => hit.Dodge));
        hero.SkillEffect(hero.SkillManager!.GetSkill(1), 0, true, true);
        // The dodge was used up by the first cast, so both effects hit now: 1000 - 200.
        Assert.Equal(800, monsters[0].GetHp());
    }

    [Fact]
    public void A_sure_critical_is_used_up_by_one_hit()
    {
        hero.NextCriticalHitCount = 1;
        hero.SetNatureBaseValue(NatureType.PRO_ATK, 100);
        hero.SetNatureBaseValue(NatureType.PRO_MUL_CRI, 50000);
        foreach (var monster in monsters)
            monster.SetNatureBaseValue(NatureType.PRO_RES, 1000);
        var struck = Listen(monsters[0], TriggerMessageType.GetCriticalStrike);
        hero.SkillEffect(Skill("DoDamage='1' T='1'"), 0, true, true);
        Assert.True(Records()[0].DamageList[0].Critical);
        // Five times the attack of 100 is about 500, and the range leaves room for a spread. A
        // plain hit would leave far more than 550.
        Assert.InRange(monsters[0].GetHp(), 450, 550);
        Assert.Equal((0, 1), (hero.NextCriticalHitCount, struck.Count));
    }

    [Fact]
    public void News_come_in_order_though_a_listener_searches_for_others()
    {
        // This listener empties the hero's own target list in the middle of the news, as another
        // search would. The skill must not depend on that list while it reports its hits.
        hero.GetDispatcher()!.AddListener(TriggerMessageType.AnySkillDoDamage, _ => hero.targetList.Clear());
        var heard = Listen(hero, TriggerMessageType.AnySkillDoDamage, TriggerMessageType.KillEnemy,
            TriggerMessageType.OneSkillDamage, TriggerMessageType.AnySkillHit, TriggerMessageType.SkillMissedPlayer);
        monsters[1].SetNatureBaseValue(NatureType.PRO_HP, 100);
        hero.SkillEffect(Skill("DoDamage='1' B='100'"), 0, true, true);
        // The damage to both monsters is reported before the kill of the second, and the messages
        // about the skill as a whole follow at the end.
        Assert.Equal([TriggerMessageType.AnySkillDoDamage, TriggerMessageType.AnySkillDoDamage, TriggerMessageType.KillEnemy,
            TriggerMessageType.OneSkillDamage, TriggerMessageType.AnySkillHit, TriggerMessageType.SkillMissedPlayer], heard);
    }

    [Fact]
    public void Later_repeats_of_a_cast_bring_no_after_events()
    {
        Load("Buff", "<t id='7' BuffType='12' OverlayType='3' s='10' SpecConType='0'/>");
        // 10000 is certainty, so a missing buff cannot be bad luck.
        var skill = Skill("AfterEventType='1' AfterEventParam='7' AfterProbability='10000'");
        hero.SkillEffect(skill, 1, false, false);
        Assert.False(monsters[0].BuffManager!.HaveBuff(7));
        hero.SkillEffect(skill, 0, false, true);
        Assert.True(monsters[0].BuffManager!.HaveBuff(7));
    }
}
