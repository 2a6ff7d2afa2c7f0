/*
 * Gives the actor its animation, soul and real body calls, and passes nearly all of them to three
 * helpers: ActorClips, ActorSouls and ActorRealBody. The helpers hold the actor, while the soul
 * actors and the ring controller are fields of the actor itself, open to the helpers as well.
 * Virtual members are where a kind of actor puts in its own behaviour.
 */
using Engine;

public abstract partial class Actor
{
    protected internal BattleSoulActor? soulActor1;
    protected internal BattleSoulActor? soulActor2;
    /// <summary>
    /// Null until OnBuildActorFinish has looked it up on the finished object.
    /// </summary>
    protected internal SoulRingEffectController? soulRingEffCtrl;

    /// <summary>
    /// Made at the first use and then kept, one for each actor. So there is no order of creation to
    /// keep, and OnDisable may ask for it before a record was bound.
    /// </summary>
    internal ActorClips Clips => field ??= new(this);
    internal ActorSouls Souls => field ??= new(this);
    internal ActorRealBody RealBody => field ??= new(this);

    public override float PlayAnim(string animID, bool isForced, bool isSyncSoul) => Clips.PlayAnim(animID, isForced, isSyncSoul);
    internal void PlayCue(string animID) => PlayActorCue(animID);
    public override void StopAnim() => Clips.StopAnim();
    public void ResetCurAnim() => Clips.ResetCurAnim();
    /// <summary>Seconds; 0 without such a clip.</summary>
    public float GetAnimLen(string animID) => Clips.GetAnimLen(animID);
    public bool HasAnim(string animID) => Clips.HasAnim(animID);
    /// <summary>
    /// Goes through the virtual PlayAnim, so a kind's own version of that applies here too. The
    /// clip isn't forced.
    /// </summary>
    public virtual void PlayIdleAnim(bool isSyncSoul) => PlayAnim("std", false, isSyncSoul);

    /// <summary>The body alone: past the kinds' own versions, which take the souls along.</summary>
    public void PlayAnimDelayNoSyncSoul(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone) =>
        base.PlayAnimDelay(name, delay, start, done, breakDone);
    public void PlaySkillAnim(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone) =>
        Souls.PlaySkillAnim(name, delay, start, done, breakDone);
    public void PlaySoulAnimDelay(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone) =>
        Souls.PlaySoulAnimDelay(name, delay, start, done, breakDone);

    protected void CreateSoulModel() => Souls.CreateSoulModel();
    public void GetSoulActorModel(out string? soul1, out string? soul2) => Souls.GetSoulActorModel(out soul1, out soul2);
    public bool IsNewBeastSoul() => Souls.IsNewBeastSoul();
    public void AddSoulEffect(string name, float delay) => Souls.AddSoulEffect(name, delay);
    public void RemoveSoulEff(string name) => Souls.RemoveSoulEff(name);

    /// <summary>The form shown, a frame behind <see cref="ActorInfo.inRealBody"/>.</summary>
    public virtual bool InRealBody { get; protected internal set; }
    public void SetRealBodyResetTime(float resetTime, float during) => RealBody.SetRealBodyResetTime(resetTime, during);
    /// <summary>
    /// Process doesn't call this itself. A kind that changes its form has to, with the seconds of
    /// the frame.
    /// </summary>
    protected void CheckRealBody(float deltaTime) => RealBody.CheckRealBody(deltaTime);
    public void SetRealBodyOnBodyAttackStart() => RealBody.SetRealBodyOnBodyAttackStart();
    public void PlayRealBodyHideEffect() => RealBody.PlayRealBodyHideEffect();

    /// <summary>
    /// Called at the end of OnBuildActorFinish, right after the ring controller was looked up; an
    /// earlier call finds that field still null.
    /// </summary>
    public void InitSoulRingEffect() => Souls.InitSoulRingEffect();
    public void PlayEffectSkill_1(bool isStart) => Souls.PlayEffectSkill_1(isStart);
    public void PlayEffectSoulActor(bool isStart) => Souls.PlayEffectSoulActor(isStart);
}
