/*
 * Rebuilds the battle in steps: the player's hp, then shield, body and buffs of each listed
 * fighter, then the energy of the skills. UI events go out between the steps, and UI_SKILL_INIT
 * follows the last skill, so its listeners find the energies set.
 */
using Battle;
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

/// <summary>The state of a running battle to which the player has come back.</summary>
static class ReEnterDungeonResponder
{
    public static void OnReEnterDungeon(MSG_ZGC_REENTER_DUNGEON msg)
    {
        // The player's info must exist by now, while the actor may still be missing.
        PLAYER.CurrentActorInfo.SetHp(msg.Hp, msg.MaxHp);
        if (msg.Hp <= 0) PLAYER.CurrentActor.OrNull()?.Dead();
        EventManager.Dispatch(EventConst.UPDATE_UI_PLAYER_HP);
        EventManager.Dispatch(EventConst.UI_REENTER_DUNGEON);
        foreach (var fighter in msg.FieldObjectList) Restore(fighter);
        foreach (var skill in msg.SkillList) SkillEnergyResponder.OnInitHeroSkill(skill.HeroId, skill.SkillId, skill.Energy, skill.EnergyLimit);
        EventManager.Dispatch(EventConst.UI_SKILL_INIT);
        if (msg.NeedAlarm) EventManager.Dispatch(EventConst.UI_UPDATE_BATTLE_ENDTIME);
    }

    static void Restore(DUNGEON_FIELDOBJECT fighter)
    {
        var actor = CharacterManager.Inst.GetActorById(fighter.InstanceId);
        if (actor == null) return;
        // A shield of 0 isn't written, so the info keeps what it had.
        if (fighter.ShieldHp != 0) actor.Info.SetShieldHp(fighter.ShieldHp, fighter.ShieldMaxHp);
        if (fighter.RealBodyInfo is { } body)
        {
            // Both times must be above 0: with DuringTime 8 and OriginShapeTime 0 the flag is
            // false, yet the player's UI event still goes out with 8.
            actor.Info.inRealBody = body.DuringTime > 0 && body.OriginShapeTime > 0;
            actor.SetRealBodyResetTime(body.OriginShapeTime, body.DuringTime);
            if (body.DuringTime > 0 && actor == PLAYER.CurrentActor) EventManager.Dispatch(EventConst.UI_SET_BODY_EFF_TIME, body.DuringTime);
        }
        foreach (var buff in fighter.BuffList) BattleManager.Inst.AddBuff(fighter.InstanceId, buff);
    }
}
