/*
 * Plays a cast from the Skill handed over as startParam. Start sets two countdowns, LeftTime for
 * the state and loopAnimLeftTime for the end animation, and Update runs both down; the start
 * animation's callback leads into the loop animation on its own. For the player's own actor the
 * state also pauses the joystick, reports the cast to PlayerSkillManager and turns a remembered
 * press into the next attack. End lifts the skill mask and, except after a body skill, the
 * joystick pause, but leaves the effects to ClearSkillEffect.
 */
using Battle;
using ServerModels;

namespace BattleClientLib;

/// <summary>Shows one cast of one skill.</summary>
public class FsmSkillClientState(Actor owner) : FsmBaseState(owner, FsmStateType.SKILL)
{
    // Its start animation holds until another state is asked for.
    const string EndlessAnim = "cast";

    Skill? skill;
    float loopAnimLeftTime;
    bool loopAnimEnd, isPauseJoystick, nextComboAtk;

    /// <summary>Seconds until the state ends.</summary>
    public float LeftTime { get; private set; }

    /// <summary>The skill keeps its last pose.</summary>
    public bool IsKeepSkillAnim { get; private set; }

    static PlayerAutoAttack Auto => PlayerAutoAttack.Inst;

    public override void Start(FsmStateType previous)
    {
        skill = startParam as Skill;
        if (skill == null)
        {
            isEnd = true;
            return;
        }
        var model = skill.SkillModel;
        IsKeepSkillAnim = DataListManager.Inst.GetData("SkillClientEffect", skill.Id)?.GetBoolean("KeepSkillAnim") ?? false;
        SetSkillTarget(skill);
        // A normal attack lasts as long as its start animation, any other skill DuringTime
        // seconds. This has to stand before TakeOver, which compares LeftTime with DuringTime
        // through CheckComboAtk.
        LeftTime = skill.IsNormalAttack() ? owner.GetAnimLen(model.StartAnim ?? "") : model.DuringTime;
        (loopAnimLeftTime, loopAnimEnd) = (model.EndAnimTime, false);
        if (owner.IsMyActor) TakeOver(skill);
        owner.ResetCurAnim();
        if (string.IsNullOrEmpty(model.StartAnim)) owner.StopAllEngineAnim();
        else owner.PlaySkillAnim(model.StartAnim, 0, null, OnAnimDone, null);
        PlaySkillEffect(skill);
        SetUISkillMask(skill, true);
        if (model.Type == SkillType.Normal_Skill_1) owner.PlayEffectSkill_1(true);
        else if (model.Type == SkillType.Body) owner.PlayEffectSoulActor(true);
        else if (model.Type == SkillType.Body_Attack_1) owner.SetRealBodyOnBodyAttackStart();
    }

    public override void Update(float deltaTime)
    {
        LeftTime -= deltaTime;
        loopAnimLeftTime -= deltaTime;
        // The end animation is due EndAnimTime seconds after the start, whatever plays then;
        // loopAnimEnd lets it through once per cast. With an EndAnimTime of 0 it comes in the
        // first Update.
        if (loopAnimLeftTime <= 0 && !loopAnimEnd)
        {
            loopAnimEnd = true;
            PlayEndAnim(skill!);
        }
        if (nextComboAtk && owner.IsMyActor) DoNextComboAtk();
        if (LeftTime <= 0 && skill!.SkillModel.StartAnim != EndlessAnim) isEnd = true;
    }

    public override void End(FsmStateType nextType)
    {
        // Start left early without a skill, so there is no pause or mask to take back.
        if (skill == null) return;
        if (owner.IsMyActor)
        {
            if (Auto.IsUseAutoAllSkill()) Auto.UseSkillEndTime(skill);
            if (skill.IsBodySkill()) PlayerSkillManager.Inst.DoAttack();
            else if (isPauseJoystick) PLAYER.PauseJoystick(false);
        }
        SetUISkillMask(skill, false);
    }

    public bool IsAttack() => skill != null && (skill.IsNormalAttack() || skill.IsRealBodyAttack());

    public bool IsBodySkill() => skill != null && skill.IsBodySkill();

    public SkillType GetSkillType() => skill?.SkillModel.Type ?? 0;

    /// <summary>Remembers a press of the attack button for the next attack of the row. Always false.</summary>
    public bool CheckComboAtk()
    {
        // A press counts only while at least DuringTime is left: with an animation of 1.2 seconds
        // and a DuringTime of 0.4, that is in the first 0.8 seconds. Skills of other types than
        // these two ignore it.
        if (skill?.SkillModel is { Type: SkillType.Normal_Attack_1 or SkillType.Normal_Attack_2 } model && LeftTime >= model.DuringTime) nextComboAtk = true;
        return false;
    }

    /// <summary>
    /// True once DuringTime seconds of the animation have passed: with 1.2 and 0.4, from a LeftTime
    /// of 0.8 downwards. A press made earlier waits in nextComboAtk until then.
    /// </summary>
    public bool InComboAtkTime() =>
        nextComboAtk && skill != null && skill.IsNormalAttack() && LeftTime <= owner.GetAnimLen(skill.SkillModel.StartAnim ?? "") - skill.SkillModel.DuringTime;

    public void DoNextComboAtk()
    {
        if (!InComboAtkTime()) return;
        Auto.AutoAttack();
        // The press that was remembered; it counts as long as it isn't cleared.
        if (!Auto.IsUseAutoOnlyAttack() && !Auto.IsUseAutoAllSkill()) PlayerSkillManager.Inst.DoAttack();
        // Cleared here, so that one press gives one attack although Update asks in every frame.
        nextComboAtk = false;
    }

    /// <summary>
    /// Takes off by name what PlaySkillEffect, PlayLoopAnim and PlayEndAnim put on. The target is
    /// looked up again by its id because it may have left in the meantime.
    /// </summary>
    public void ClearSkillEffect()
    {
        if (skill == null) return;
        var looks = LooksOf(skill);
        RemoveSelfEffect(looks.SelfEffect);
        RemoveSelfEffect(looks.SkillLoopEffect);
        RemoveSelfEffect(looks.SkillEndEffect);
        var target = CharacterManager.Inst.GetActorById(skill.CastTargetId);
        if (target != null)
            foreach (var name in looks.TargetEffect ?? []) target.RemoveEff(name);
        foreach (var name in looks.SoulEffect ?? []) owner.RemoveSoulEff(name);
    }

    void SetSkillTarget(Skill skill)
    {
        if (skill.IsSelfTargetSkill())
        {
            // With no target to face, the actor turns to the direction stored in the cast.
            owner.SetForward(skill.CastLookDir.x, skill.CastLookDir.y);
            return;
        }
        if (!skill.IsTargetTypeSkill()) return;
        var target = CharacterManager.Inst.GetActorById(skill.CastTargetId);
        if (target != null) owner.SetTarget(target, true);
    }

    // The player's own cast: nobody walks during it.
    void TakeOver(Skill skill)
    {
        isPauseJoystick = !Auto.IsUseAutoAllSkill();
        // Under automatic skills the joystick stays free, and the next attack is asked for right
        // at the start instead of by a press.
        if (isPauseJoystick) PLAYER.PauseJoystick(true);
        else CheckComboAtk();
        PlayerSkillManager.Inst.OnSkillStart(skill);
    }

    void PlaySkillEffect(Skill skill)
    {
        var looks = LooksOf(skill);
        AddSelfEffect(looks.SelfEffect);
        foreach (var name in looks.SoulEffect ?? []) owner.AddSoulEffect(name, 0);
        var target = CharacterManager.Inst.GetActorById(skill.CastTargetId);
        if (target == null) return;
        foreach (var name in looks.TargetEffect ?? []) target.AddEffectDelay(name, 0, null);
    }

    void OnAnimDone()
    {
        // The callback can come after the state has ended; the loop must not start then.
        if (!isEnd) PlayLoopAnim(skill!);
    }

    void PlayLoopAnim(Skill skill)
    {
        var anim = skill.SkillModel.LoopAnim;
        if (!string.IsNullOrEmpty(anim))
        {
            owner.PlaySkillAnim(anim, 0, null, null, null);
            AddSelfEffect(LooksOf(skill).SkillLoopEffect);
        }
        else if (!IsKeepSkillAnim) RestUnlessEnded();
    }

    void PlayEndAnim(Skill skill)
    {
        var anim = skill.SkillModel.EndAnim;
        if (string.IsNullOrEmpty(anim)) return;
        if (monster != null) monster.RemoveSkillAlarm();
        owner.PlaySkillAnim(anim, 0, null, RestUnlessFollowed, null);
        AddSelfEffect(LooksOf(skill).SkillEndEffect);
    }

    // Whoever keeps his last pose stays in this state although it has ended.
    void RestUnlessFollowed()
    {
        if (owner.FsmManager.CurFsmState == this) owner.PlayIdleAnim(true);
    }

    SkillEffectData LooksOf(Skill skill) => skill.SkillModel.GetSkillClientEff(owner.Info.godId);

    void AddSelfEffect(string[]? names)
    {
        foreach (var name in names ?? []) owner.AddEffectDelay(name, 0, null);
    }

    void RemoveSelfEffect(string[]? names)
    {
        foreach (var name in names ?? []) owner.RemoveEff(name);
    }

    void SetUISkillMask(Skill skill, bool show)
    {
        // Normal attacks and body skills show no mask, neither at the start nor at the end, so
        // both calls pass the same test and stay paired.
        if (player == null || !owner.IsMyActor || skill.IsNormalAttack() || skill.IsRealBodyAttack() || skill.IsBodySkill()) return;
        player.SetUISkillMask(show, owner.Info.baseId, false);
    }
}
