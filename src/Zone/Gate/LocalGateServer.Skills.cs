/*
 * Takes the client's orders to cast skills, for the player and for its heroes, and answers with a
 * result code. The player's cast is tried at once and its outcome sent back. A hero's is first
 * judged by CheckHeroSkill and answered; only a success is then queued in the hero's skill engine
 * and may push its state machine into attack. With no player in the host, nothing is done or sent.
 */
using Message.Client.Protocol.CGate;

namespace ZoneServerLib;

// Skill requests are always answered.
public partial class LocalGateServer
{
    public void OnCastSkill(MSG_CG_CAST_SKILL msg)
    {
        if (ZoneHost.Inst.Player is not { } player) return;
        var accepted = player.CastSkill(
            msg.SkillId, new(msg.AngleX, msg.AngleY), new(msg.TargetPosX, msg.TargetPosY), msg.TargetId);
        player.Write(new MSG_ZGC_CAST_SKILL
        {
            SkillId = msg.SkillId,
            Result = (int)(accepted ? ErrorCode.Success : ErrorCode.Fail),
        });
    }

    public void OnCastHeroSkill(MSG_CG_CAST_HERO_SKILL msg)
    {
        if (ZoneHost.Inst.Player is not { } player) return;
        var hero = player.HeroMng.GetHero(msg.HeroId);
        if (hero == null) Log.Debug("未找到id为{0}的伙伴", msg.HeroId);
        var result = CheckHeroSkill(player, hero, msg.SkillId);
        player.Write(new MSG_ZGC_CAST_HERO_SKILL { HeroId = msg.HeroId, SkillId = msg.SkillId, Result = (int)result });
        if (result != ErrorCode.Success) return;
        // Success from CheckHeroSkill proves that hero, skill manager, skill and skill engine
        // exist; the null-forgiving marks here rest on that, so its checks must stay.
        var skill = hero!.SkillManager!.GetSkill(msg.SkillId)!;
        hero.SkillEngine!.AddSkill(msg.SkillId, null);
        if (skill.IsBodySkill()) hero.CurDungeon?.CallSoul(skill);
        // What can't be broken off goes on to its end, and the hero then casts what waits.
        if (hero.FsmManager?.CurFsmState is FsmSkillState running && !hero.SkillManager.CanBreakUpNormalSkill(running, skill)) return;
        hero.FsmManager?.SetNextFsmStateType(FsmStateType.HERO_ATTACK);
    }

    /// <summary>
    /// The order decides which code the client sees: a dead hero with an unknown skill reports
    /// Dead. A skill already in the engine's ready list is refused, so it is not queued twice.
    /// </summary>
    static ErrorCode CheckHeroSkill(PlayerChar player, Hero? hero, int skillId)
    {
        if (hero == null) return ErrorCode.NoSuchHero;
        if (player.IsDead || hero.IsDead) return ErrorCode.Dead;
        if (hero.SkillManager is not { } manager || manager.GetSkill(skillId) is not { } skill)
            return ErrorCode.SkillNotExist;
        return manager.Check(skill) && skill.SkillModel.CastedByOwner && hero.SkillEngine is { } engine && !engine.InReadyList(skillId)
            ? ErrorCode.Success
            : ErrorCode.CheckSkillFailed;
    }
}
