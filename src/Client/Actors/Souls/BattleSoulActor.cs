/*
 * Shows a soul's model beside its fighter or in his place while his real body lasts. Init reads
 * the soul type, which CreateSoulModel needs, and the type then decides what UseBattleSoulState
 * shows and CancleBattleSoulState takes back. Those two work as a pair through isUseBattleSoul, so
 * repeated calls do nothing. Only the first soul touches the fighter's model and animations. Clips
 * go through PlayAnim; OnDisable and OnUpdate carry the current one over a time in which the
 * fighter is hidden.
 */
using Looks;
using Engine;

/// <summary>A battle soul of a fighter, with a model and animations of its own.</summary>
public class BattleSoulActor : SoulFigure
{
    // Out of the picture, where a soul waits for the first pose of its entry.
    const float OutOfView = 100;
    // Seconds until a beast comes into view with the first attack.
    const float AttackDelay = 0.02f;

    Actor owner = null!;
    BattleSoulType soulType;
    LoopEffects? loops;
    // Waits until his fighter is shown again.
    string mSavedAnimID = ActorClips.None;
    bool isUseBattleSoul;
    BaseDelayAction? arrival;

    /// <summary>
    /// Relies on the order of the enum: values 1 to 7 are inside, NONE and unknown numbers from the
    /// table outside.
    /// </summary>
    bool HasBehaviour => soulType is >= BattleSoulType.BEAST_SOUL and <= BattleSoulType.NEW_BEAST_SOUL;
    bool IsInBarrack => owner.Info is PlayerInfo { isBarrackMode: true };

    /// <param name="soulIndex">0 for the fighter's first soul, 1 for the second.</param>
    public void Init(Actor owner, int soulIndex)
    {
        (this.owner, this.soulIndex) = (owner, soulIndex);
        InitEffEngine();
        InitAnimEngine();
        InitDelayActionEngine();
        // Index 0 reads "SoulType_1" and index 1 "SoulType_2". Without data the type is NONE, and
        // CreateSoulModel makes no model.
        soulType = (BattleSoulType)(owner.GetBaseClientData()?.GetInt("SoulType_" + (soulIndex + 1)) ?? 0);
    }

    /// <param name="soulModel">As <see cref="SoulFigure.Join"/> takes it.</param>
    /// <param name="soundSoulModel">The model that the sound cues are named after.</param>
    public void CreateSoulModel(string soulModel, string soundSoulModel, ActorShaderManager sm, float scale)
    {
        if (soulType == BattleSoulType.NONE || soulModel == "" || Join(owner, soulModel, scale) is not { } row) return;
        loops = new(this, row);
        if (owner.Info.godId > 0) soundModelName = DataListManager.Inst.GetData("Model", IMCUtil.ToInt(soundSoulModel))?.GetString("base_model") ?? "";
        if (!LoadModel(row)) return;
        Paint(row, sm);
        loops.Play("model_loop_effect");
        InitSoulAnimator("SoulBaseAnimatorController", ActorModel.PathOf(row) + "_AnimationList");
        // Most kinds wait hidden for UseBattleSoulState. These two stand beside the fighter from
        // the beginning.
        if (HasBehaviour && soulType is not (BattleSoulType.WARE_SOUL_SHOW or BattleSoulType.WARE_SOUL_REPLACE_ANIM)) SetActive(false);
    }

    public void UseBattleSoulState()
    {
        if (isUseBattleSoul) return;
        isUseBattleSoul = true;
        if (!HasBehaviour) return;
        // The barrack comes before the type, so there a beast plays its preview and the fighter
        // stays visible.
        if (IsInBarrack) ShowInBarrack();
        else if (soulType == BattleSoulType.BEAST_SOUL) ShowBeastSoul();
        else if (soulType == BattleSoulType.NEW_BEAST_SOUL) ShowNewBeastSoul();
        else if (soulType == BattleSoulType.WARE_SOUL_KORVEN && IsFirst)
        {
            // Only the first soul of this kind gets here. A second one matches no branch, since
            // the range below ends at WARE_SOUL_ISMERT, and stays hidden.
            HideSoulModel();
            PlayOwner("WHborn");
        }
        else if (soulType is >= BattleSoulType.WARE_SOUL_SHOW and <= BattleSoulType.WARE_SOUL_ISMERT) ShowWareSoul();
    }

    public void CancleBattleSoulState()
    {
        if (!isUseBattleSoul) return;
        isUseBattleSoul = false;
        // A cancel within the 0.02 seconds of AttackDelay must drop the waiting action, or it
        // would still change the height and culling of a soul that is already hidden.
        mDelayActionEngine!.Remove(arrival);
        if (!HasBehaviour) return;
        if (IsBeastSoul()) HideBeastSoul();
        else if (IsInBarrack) HideSoulModel();
        else if (soulType == BattleSoulType.WARE_SOUL_REPLACE_ANIM)
        {
            // This kind isn't switched off: it plays its way out and stands beside the fighter
            // again, so its model loop starts anew.
            WareSoulHide();
            loops?.Play("model_loop_effect");
        }
        else if (soulType == BattleSoulType.WARE_SOUL_SHOW)
        {
            loops?.Play("model_loop_effect");
            BreakEffect(BreakType.All);
        }
        else if (soulType is BattleSoulType.WARE_SOUL_HIDE or BattleSoulType.WARE_SOUL_ISMERT or BattleSoulType.WARE_SOUL_KORVEN)
        {
            HideSoulModel();
            // Appear took the culling off for its entry, and this puts it back even if the entry
            // was cut short.
            if (soulType == BattleSoulType.WARE_SOUL_ISMERT) SetAnimatorDefaultCulling();
        }
    }

    /// <summary>
    /// The second half of the entry of a NEW_BEAST_SOUL. ShowNewBeastSoul left it idling at height
    /// 100 with the fighter still in view; now he is hidden, and 0.02 seconds later the soul comes
    /// down to 0.
    /// </summary>
    public void OnBodyAttackStart()
    {
        // Its time may be over before the fighter's record says so; then he fights himself.
        if (soulType != BattleSoulType.NEW_BEAST_SOUL || owner.InRealBody && !isUseBattleSoul) return;
        ReplaceOwner();
        arrival = AddDelayAction(AttackDelay, () =>
        {
            SetHeight(0);
            SetAnimatorDefaultCulling();
        });
    }

    /// <summary>
    /// Once the first clip is done, a beast rests in "preview_std" and the two ware souls in
    /// "astd"; other kinds start no further clip here.
    /// </summary>
    public void PlayPoseAnim() => PlayAnimDelay("preview_rstd", 0, null, () =>
    {
        if (IsBeastSoul()) Rest("preview_std");
        else if (soulType is BattleSoulType.WARE_SOUL_SHOW or BattleSoulType.WARE_SOUL_HIDE) Rest("astd");
    }, null);

    public override int GetTargetId() => owner.GetTargetId();

    // Or its effects would look for their target at the world's origin.
    public override BaseActor? GetBaseTarget() => owner.GetBaseTarget();

    public override float PlayAnim(string animID, bool isForced, bool isSyncSoul)
    {
        if (this == null || mOverrideController == null) return 0;
        // Switched on itself but hidden with a parent: the clip is kept for OnUpdate. A soul that
        // is switched off itself keeps nothing, and both get 0.
        if (Object.ActiveSelf && !Object.ActiveInHierarchy) mSavedAnimID = animID;
        if (!Object.ActiveInHierarchy) return 0;
        // In the real body "astd" becomes "WHastd" if the controller has that clip. A name such as
        // "WHborn" stays as it is unless there is a "WHWHborn".
        if (owner.Info.inRealBody && IsReleaceAnimSoul() && mOverrideController["WH" + animID] != null) animID = "WH" + animID;
        return PlayClip(animID, ref mCurrentAnimID, isForced);
    }

    /// <summary>Without such a clip nobody is called back.</summary>
    public override void PlayAnimDelay(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone)
    {
        var clip = mOverrideController.OrNull()?[name];
        if (clip != null && !clip.Empty) base.PlayAnimDelay(name, delay, start, done, breakDone);
    }

    public bool IsBeastSoul() => soulType is BattleSoulType.BEAST_SOUL or BattleSoulType.NEW_BEAST_SOUL;

    public bool IsNewBeastSoul() => soulType == BattleSoulType.NEW_BEAST_SOUL;

    /// <summary>Whether it follows the fighter's animations and effects.</summary>
    public bool IsActorSyncSoul() => soulType switch
    {
        BattleSoulType.BEAST_SOUL or BattleSoulType.WARE_SOUL_HIDE or BattleSoulType.WARE_SOUL_ISMERT
            or BattleSoulType.NEW_BEAST_SOUL => isUseBattleSoul,
        _ => true,
    };

    protected override void OnUpdate()
    {
        // After a return the saved clip is played only if no other has started meanwhile. It is
        // dropped either way, so it can't come up later.
        if (mSavedAnimID != ActorClips.None && mCurrentAnimID == ActorClips.None) PlayAnim(mSavedAnimID, false, true);
        mSavedAnimID = ActorClips.None;
        ProcessEngine(Time.Delta);
    }

    // Whoever comes back begins with his first state.
    protected override void OnDisable() =>
        (mSavedAnimID, mCurrentAnimID) = (mCurrentAnimID == ActorClips.None ? mSavedAnimID : mCurrentAnimID, ActorClips.None);

    bool IsReleaceAnimSoul() => soulType is BattleSoulType.WARE_SOUL_REPLACE_ANIM or BattleSoulType.WARE_SOUL_ISMERT;

    bool LoadModel(Data row)
    {
        var path = ActorModel.PathOf(row);
        mObject = ActorModel.Copy(row, path, Transform);
        // CreateSoulModel stops on false, before it paints the model or sets up the animator.
        if (mObject == null) return false;
        FarShape.Add(mObject, ResManager.Inst.ResLoad<SceneObject>(path)!, ResManager.Inst.ResLoad<SceneObject>(path + "_Far"));
        bodyRenderer = mObject.GetInChildren<SkinnedRenderer>(true);
        return true;
    }

    void Paint(Data row, ActorShaderManager sm)
    {
        if (sm == null) return;
        var rim = row.GetString("RimColor");
        // A rim colour takes the place of the outline; a row gets one or the other.
        if (rim != "") sm.SetRimColorActorShader(mObject!, ParseColor(rim), row.GetFloat("Opacity"));
        else sm.UpdateOutline(mObject!, row.GetFloat("outlineSize"), ParseColor(row.GetString("outlineColor")));
    }

    // By itself he comes back with another animation than he went.
    void SetActive(bool active)
    {
        Object.SetActive(active);
        // Has to follow the switch, because going off runs OnDisable, which saves the running
        // clip.
        mSavedAnimID = ActorClips.None;
    }

    void SetHeight(float height) => Transform.LocalPosition = Transform.LocalPosition with { Y = height };

    void Rest(string animID) => PlayAnim(animID, false, true);

    void PlayOwner(string animID)
    {
        // With two souls only the first moves the fighter, so his clip isn't started twice.
        if (IsFirst) owner.PlayAnimDelayNoSyncSoul(animID, 0, null, null, null);
    }

    void Appear(float height)
    {
        // Whoever passes OutOfView has to bring the soul down with SetHeight(0) later, and give
        // the culling back.
        SetActive(true);
        loops?.Play("soul_loop_effect");
        SetHeight(height);
        // Up there nobody sees it, and still it must move.
        SetAnimatorNotCulling();
    }

    void ReplaceOwner()
    {
        // HideBeastSoul has the same condition, so what is hidden here is shown again by the same
        // soul.
        if (!IsFirst) return;
        owner.SetModelRootVisible(false);
        owner.StopAllEngineAnim();
    }

    void ShowBeastSoul()
    {
        ReplaceOwner();
        Appear(OutOfView);
        // The soul comes down only when "born" starts, so its resting pose isn't seen first.
        // Without that clip neither callback runs, and it stays at height 100.
        PlayAnimDelay("born", 0, () => SetHeight(0), () =>
        {
            SetAnimatorDefaultCulling();
            Rest("astd");
        }, null);
    }

    void ShowNewBeastSoul()
    {
        Appear(OutOfView);
        // It stays up there, moving, until OnBodyAttackStart.
        Rest("astd");
    }

    void ShowWareSoul()
    {
        // Only this kind enters from out of view; the others play where they stand.
        var lifts = soulType == BattleSoulType.WARE_SOUL_ISMERT;
        if (lifts) Appear(OutOfView);
        else if (soulType == BattleSoulType.WARE_SOUL_HIDE) SetActive(true);
        if (IsReleaceAnimSoul())
        {
            PlayOwner("WHborn");
            PlayAnimDelay("WHborn", 0, lifts ? () => SetHeight(0) : null, () => Rest("WHastd"), null);
        }
        loops?.Play("soul_loop_effect");
    }

    void ShowInBarrack()
    {
        var isBeast = IsBeastSoul();
        // Beasts wait out of view for the first pose, while other souls keep the height they have.
        Appear(isBeast ? OutOfView : Transform.LocalPosition.Y);
        PlayAnimDelay("preview_release", 0, isBeast ? () => SetHeight(0) : null, () => Rest(isBeast ? "preview_std" : "astd"), null);
    }

    void WareSoulHide()
    {
        PlayOwner("WHhide");
        // The effects are broken off only when the clip is done, so they last through the way out.
        PlayAnimDelay("WHhide", 0, null, () =>
        {
            BreakEffect(BreakType.All);
            Rest("astd");
        }, null);
    }

    void HideSoulModel()
    {
        SetActive(false);
        BreakEffect(BreakType.All);
    }

    void HideBeastSoul()
    {
        if (IsFirst)
        {
            owner.SetModelRootVisible(true);
            // ReplaceOwner stopped his animations, so he needs a fresh start once his model is
            // visible.
            owner.ResetCurAnim();
            // A dead fighter isn't sent to IDLE, which would take him out of his state of death.
            if (owner.IsAlive()) owner.FsmManager.SetNextFsmStateType(FsmStateType.IDLE, true, null);
            if (owner is HeroActor) owner.PlayRealBodyHideEffect();
        }
        HideSoulModel();
    }
}
