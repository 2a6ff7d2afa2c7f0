/*
 * Drives one battle soul beside its hero, along a course chosen by soulType. Init must come first:
 * it stores the owner, reads the type and sets up the engines that CreateSoulModel and the poses
 * use. UseBattleSoulState and CancleBattleSoulState clear what is running, start the poses of soul
 * and hero, and hand later steps to Later, whose one pending action CancelStep can take back. A
 * soul without a model still moves its hero. With two souls, ReleaseOwner and RecallOwner act only
 * for the one with IsFirst, so his pose doesn't start twice.
 */
using CustomEventSystem;
using Engine;

/// <summary>A battle soul of a previewed hero: released into view and recalled together with the hero's own poses.</summary>
public class BattleSoulActorPreview : SoulFigure
{
    /// <summary>
    /// The release and recall names are used for soul and hero alike, each playing its own clip.
    /// </summary>
    const string None = ActorClips.None, ReleaseAnim = "preview_release", RecallAnim = "preview_recall", Stand = "preview_std", Armed = "astd";

    protected ActorPreview? owner;
    /// <summary>
    /// Stays NONE when the owner has no row; then no model is made, and release and recall only
    /// clear up.
    /// </summary>
    protected BattleSoulPreviewType soulType;
    /// <summary>Seconds.</summary>
    protected float delayShowSoul, delayHideSoul;

    /// <summary>
    /// The one step still to come. CancelStep must run before a new course begins, or an old step
    /// would break into it.
    /// </summary>
    BaseDelayAction? showDelayAction;
    LoopEffects? loops;
    /// <summary>
    /// Kept while the object is off, so that OnEnable can start the same effect again.
    /// </summary>
    string curBodyEffKey = "";

    /// <summary>A release has finished; a recall leaves it as it is.</summary>
    [NotStored] public bool IsSoulActor { get; set; }
    /// <summary>The soul is released.</summary>
    [NotStored] public bool IsUseSoulActor { get; set; }

    /// <summary>
    /// WARE_SOUL_NO_ANIM is left out because it is shown and hidden by delays, not by poses.
    /// </summary>
    bool IsWare => soulType is BattleSoulPreviewType.WARE_SOUL or BattleSoulPreviewType.WARE_SOUL_REPLACE_ANIM or BattleSoulPreviewType.WARE_SOUL_PREVIEW_STD;
    // Without a model it can't take the hero's place: the stage would be empty.
    bool IsReplacing => soulType == BattleSoulPreviewType.REPLACE_BEAST_SOUL && mObject != null;
    /// <summary>
    /// Values 1 to 3. A soul of type 1 without a model isn't replacing, so it falls in here and the
    /// hero stays in view; types 2 and 3 are always behind.
    /// </summary>
    bool IsBehind => !IsReplacing && soulType is >= BattleSoulPreviewType.REPLACE_BEAST_SOUL and <= BattleSoulPreviewType.BEHIND_BEAST_SOUL;

    /// <param name="index">0 or 1.</param>
    public void Init(ActorPreview owner, int index)
    {
        (this.owner, soulIndex) = (owner, index);
        if (owner.GetBaseClientData() is { } row)
        {
            // Index 0 reads "PreivewSoulType_1", index 1 "PreivewSoulType_2". The two delays have
            // no number and hold for both souls.
            soulType = (BattleSoulPreviewType)row.GetInt($"PreivewSoulType_{index + 1}");
            (delayShowSoul, delayHideSoul) = (row.GetFloat("PreivewSoulDelayShow"), row.GetFloat("PreivewSoulDelayHide"));
        }
        InitEffEngine();
        InitAnimEngine();
        InitDelayActionEngine();
    }

    /// <param name="soulModel">Row of "Model".</param>
    /// <param name="soundSoulModel">The row whose sounds it uses.</param>
    public void CreateSoulModel(string soulModel, string soundSoulModel, ActorPreviewShaderManager? sm, float scale)
    {
        // Whenever this returns early mObject stays null, and showing, hiding and Perform then do
        // nothing.
        if (soulType == BattleSoulPreviewType.NONE || soulModel == "" || owner == null || Join(owner, soulModel, scale) is not { } row) return;
        // A row that can't be found gives an empty sound model name, not the soul's own.
        if (soundSoulModel != "") soundModelName = DataListManager.Inst.GetData("Model", IMCUtil.ToInt(soundSoulModel))?.GetString("base_model") ?? "";
        mObject = ActorModel.Copy(row, ActorModel.PathOf(row), Transform);
        if (mObject == null) return;
        // A row with a rim colour gets the rim shader, any other an outline, never both.
        if (sm != null && row.Get("RimColor") is { } rim) sm.SetRimColorActorShader(mObject, ParseColor(rim), row.GetFloat("Opacity"));
        else if (sm != null) sm.UpdateOutline(mObject, row.GetFloat("outlineSize"), ParseColor(row.GetString("outlineColor")));
        mEffEngine!.SetEffectScale(scale);
        loops = new(this, row);
        AddModelLoopEffect("model_loop_effect");
        if (soulType != BattleSoulPreviewType.WARE_SOUL_NO_ANIM)
            InitSoulAnimator("Preview_SoulBaseAnimatorController", $"{ActorModel.OwnPathOf(row)}_AnimationList{(row.GetString("model_path") == "Hero" ? "_Preview" : "")}");
        SetAnimatorNotCulling();
        // It waits unseen, with no current pose, until it is released.
        HideSoulModel();
    }

    public void UseBattleSoulState(bool force)
    {
        // A second release is ignored unless forced; a forced one starts again from the beginning.
        if (owner == null || IsUseSoulActor && !force) return;
        (IsSoulActor, IsUseSoulActor) = (false, true);
        // These three end what an earlier release or recall left behind: effects, pose and the
        // pending step.
        BreakAll();
        HideSoulModel();
        CancelStep();
        // The length of the hero's clip, not the soul's, sets the moment at which the soul moves
        // on.
        var length = owner.GetAnimLen(ReleaseAnim);
        if (IsWare)
        {
            ReleaseOwner();
            Later(length, () =>
            {
                // WARE_SOUL_PREVIEW_STD doesn't report the end itself; for the first soul
                // ReleaseOwner does.
                if (soulType != BattleSoulPreviewType.WARE_SOUL_PREVIEW_STD) UseBattleSoulPreviewReleaseEnd();
                Perform(soulType == BattleSoulPreviewType.WARE_SOUL_PREVIEW_STD ? Stand : Armed);
            });
            ShowSoulModel();
            Perform(ReleaseAnim);
        }
        else if (soulType == BattleSoulPreviewType.WARE_SOUL_NO_ANIM)
        {
            ReleaseOwner();
            // Zero or less shows it within this call, without a pending step.
            if (delayShowSoul > 0) Later(delayShowSoul, ShowSoulModel);
            else ShowSoulModel();
        }
        else if (IsReplacing)
        {
            // The hero performs his release in full view first; the beast takes his place only
            // when the time below is up.
            if (IsFirst)
            {
                owner.StopAllEngineAnim();
                owner.SetModelRootVisible(true);
                owner.ResetCurAnim();
                owner.PlayAnimDelay(ReleaseAnim, 0, null, null, null);
            }
            Later(length, () =>
            {
                UseBattleSoulPreviewReleaseEnd();
                ShowBeastSoul();
            });
        }
        else if (IsBehind)
        {
            // Here both begin together, as the soul doesn't hide the hero.
            ReleaseOwner();
            ShowBeastSoul();
        }
    }

    public void CancleBattleSoulState(bool force)
    {
        // Without force there is nothing to recall unless the soul is released.
        if (owner == null || !IsUseSoulActor && !force) return;
        IsUseSoulActor = false;
        BreakAll();
        CancelStep();
        if (IsWare)
        {
            RecallOwner();
            // The model stays in view until its recall is over.
            Perform(RecallAnim, null, HideSoulModel);
        }
        else if (soulType == BattleSoulPreviewType.WARE_SOUL_NO_ANIM)
        {
            // The cancelled step may have been the one that shows it, so it is shown now and can
            // be seen leaving.
            ShowSoulModel();
            RecallOwner();
            if (delayHideSoul > 0) Later(delayHideSoul, HideSoulModel);
            else HideSoulModel();
        }
        else if (IsReplacing)
        {
            ReplaceOwner();
            // Recalled before the beast appeared: it is brought in standing, so that the recall
            // has something to start from.
            if (!mObject!.ActiveInHierarchy)
            {
                ShowSoulModel();
                PlayAnim(Stand, false, false);
            }
            // The hero comes back only when the beast has finished, in HideBeastSoul.
            Perform(RecallAnim, null, HideBeastSoul);
        }
        else if (IsBehind)
        {
            Perform(RecallAnim);
            HideBeastSoul();
        }
    }

    /// <summary>Breaks everything off; the hero idles.</summary>
    public void ResetBattleSoulState()
    {
        if (owner == null) return;
        IsUseSoulActor = false;
        BreakEffect(BreakType.All);
        CancelStep();
        HideSoulModel();
        owner.BreakEffect(BreakType.All);
        owner.StopAllEngineAnim();
        // It may have stood in his place.
        if (IsReplacing) owner.SetModelRootVisible(true);
        owner.PlayIdleAnim();
        // HideSoulModel does this too, but returns early when there is no model.
        mCurrentAnimID = None;
    }

    /// <summary>
    /// Returns 0 when nothing can be played: the object is destroyed or inactive, or has no clips.
    /// </summary>
    public override float PlayAnim(string animID, bool isForced, bool isFromEngine)
    {
        if (this == null || !Object.ActiveInHierarchy || mOverrideController == null) return 0;
        // The variant is used only if it exists: "astd" becomes "WHastd", otherwise it stays
        // "astd".
        if (soulType == BattleSoulPreviewType.WARE_SOUL_REPLACE_ANIM && mOverrideController["WH" + animID] != null) animID = "WH" + animID;
        return PlayClip(animID, ref mCurrentAnimID, isForced);
    }

    protected override void OnUpdate() => ProcessEngine(Time.Delta);

    // Whoever is shown again begins with his first state.
    protected override void OnEnable()
    {
        // It may be enabled before Init, when there are no engines or loops yet.
        mEffEngine?.SetCaster(this);
        loops?.Play(curBodyEffKey);
        if (mCurrentAnimID != None && mAnimator != null && mAnimator.Object.ActiveInHierarchy) mAnimator.Play(mCurrentAnimID);
    }

    protected override void OnDisable()
    {
        loops?.Stop();
        mEffEngine?.OnCasterGone();
    }

    /// <summary>
    /// Without loops the key isn't stored either, since the argument is then not evaluated.
    /// </summary>
    void AddModelLoopEffect(string effKey) => loops?.Play(curBodyEffKey = effKey);

    void ShowSoulModel()
    {
        if (mObject == null) return;
        mObject.SetActive(true);
        AddModelLoopEffect("soul_loop_effect");
    }

    // The next pose must start, whatever the last one was.
    void HideSoulModel()
    {
        if (mObject == null) return;
        mObject.SetActive(false);
        StopAllEngineAnim();
        mCurrentAnimID = None;
    }

    // At once. A soul without a model has nothing to play.
    void Perform(string anim, AnimStart? start = null, AnimDone? done = null)
    {
        if (mObject != null) PlayAnimDelay(anim, 0, start, done, null);
    }

    /// <summary>
    /// The model appears when its release starts, not earlier, so it isn't seen in an old pose.
    /// After the release it stands.
    /// </summary>
    void ShowBeastSoul()
    {
        Perform(ReleaseAnim, ShowSoulModel, () => PlayAnim(Stand, false, false));
        if (IsReplacing) ReplaceOwner();
    }

    void HideBeastSoul()
    {
        // The soul behind stays for as long as the hero's recall lasts, then goes through a step
        // that a new release can cancel.
        if (IsBehind)
        {
            RecallOwner();
            Later(owner!.GetAnimLen(RecallAnim), HideSoulModel);
        }
        else if (IsReplacing)
        {
            // Visible before his recall starts, so that it is seen from its first frame; after it
            // he idles.
            owner!.SetModelRootVisible(true);
            owner.PlayAnimDelay(RecallAnim, 0, null, owner.PlayIdleAnim, null);
            HideSoulModel();
        }
    }

    void ReplaceOwner()
    {
        owner!.StopAllEngineAnim();
        owner.SetModelRootVisible(false);
    }

    /// <summary>
    /// For the first soul only. At the end of his clip the release is reported and he stands armed.
    /// </summary>
    void ReleaseOwner()
    {
        if (!IsFirst) return;
        owner!.PlayAnimDelay(ReleaseAnim, 0, null, () =>
        {
            UseBattleSoulPreviewReleaseEnd();
            owner.PlayAnim(Armed, false, false);
        }, null);
    }

    void RecallOwner()
    {
        if (IsFirst) owner!.PlayAnimDelay(RecallAnim, 0, null, owner.PlayIdleAnim, null);
    }

    void UseBattleSoulPreviewReleaseEnd()
    {
        IsSoulActor = true;
        EventManager.Dispatch(EventConst.UI_PREVIEW_RELEASE_END_OPEN_BATTLESOULE_TITLE);
    }

    void BreakAll()
    {
        BreakEffect(BreakType.All);
        // The hero's effects are broken off once, by the first soul, and not again by the second.
        if (IsFirst) owner!.BreakEffect(BreakType.All);
    }

    void Later(float delay, BaseDelayAction.DelayActionCallback step) => showDelayAction = AddDelayAction(delay, step);

    void CancelStep()
    {
        // A step that has already started is only forgotten, not removed.
        if (showDelayAction is { isStart: false }) mDelayActionEngine!.Remove(showDelayAction);
        showDelayAction = null;
    }
}
