/*
 * Puts one hero's model on a screen, with his weapons and battle souls, and keeps their poses in
 * step. InitHeroActor comes first: it reads the table rows, copies the model, adds the clips,
 * starts the idle pose and, if asked, makes the souls. A step that fails ends the building there,
 * so later calls check for null. PlayAnim changes the state of the hero and his weapons, and
 * mCurrentAnimID remembers it, so that OnEnable can resume it after the preview was hidden. The
 * two cultivation calls switch between the armed pose and the standing one.
 */
using Engine;

/// <summary>A hero as a live model on a screen of the interface: poses, weapons and battle souls, but no fight.</summary>
/// <remarks>An unknown hero or file costs one line in the log; the preview then stays empty, and its calls do nothing.</remarks>
public class ActorPreview : BaseActor
{
    const string None = ActorClips.None;

    protected ActorPreviewShaderManager? sm;
    /// <summary>"NONE" lets the next call of <see cref="PlayAnim"/> start its state anew.</summary>
    protected internal string mCurrentAnimID = None;
    protected int heroId;
    /// <summary>0 or less is the plain hero.</summary>
    protected int godId;
    /// <summary>Row of "HeroCardClient".</summary>
    protected Data? baseClientData;
    /// <summary>
    /// Filled by CreateSoulModel in the order of "SoulModel"; null means that the hero has no such
    /// soul, and callers rely on that.
    /// </summary>
    protected BattleSoulActorPreview? soulActor1, soulActor2;
    /// <summary>Clips whose names begin with "WH" take the place of others.</summary>
    protected bool isReplaceWHAnim;

    readonly List<RecycleObjectComponent> pooled = [];
    readonly PreviewWeapon left, right;
    LoopEffects? loops;
    bool isBindWeapon;

    /// <summary>
    /// Both hands exist from the start, so calls to them need no null check, even before BindWeapon
    /// has loaded anything.
    /// </summary>
    public ActorPreview() => (left, right) = (new(this, "L"), new(this, "R"));

    /// <summary>Builds the preview; it shows one hero for its whole life.</summary>
    /// <param name="godId">0 for the plain hero.</param>
    public void InitHeroActor(int heroId, int godId, Camera? camera, bool createSoulModel)
    {
        // A second call with the same pair would copy the model again, so it ends here.
        if (heroId == 0 || heroId == this.heroId && godId == this.godId) return;
        (this.heroId, this.godId) = (heroId, godId);
        InitEffEngine();
        InitAnimEngine();
        InitDelayActionEngine();
        // The order matters: ReadRows sets modelData, which LoadModel needs, and LoadModel sets
        // mObject, which InitAnimator uses without a check.
        if (!ReadRows() || !LoadModel(camera)) return;
        if (mAudio == null) mAudio = Object.Get<AudioSource>();
        if (!InitAnimator()) return;
        PlayIdleAnim();
        if (createSoulModel) CreateSoulModel();
    }

    public Data? GetBaseClientData() => baseClientData;
    public int GetHeroId() => heroId;
    public int GetHeroGodId() => godId;
    public override bool IsGodActor() => godId > 0;
    public string GetCurAnimId() => mCurrentAnimID;

    public void BindShadow()
    {
        if (sm != null) sm.BindShadow();
    }

    /// <param name="rank">Place among the statues, from 1.</param>
    public void SetPosByRank(int rank)
    {
        // "3:2" puts rank 3 at (3, -2, 0) and rank 2 at (-3, -1, 0); other ranks stand at the
        // origin. Without a second part y is 0.
        var parts = (Rows.Need("CampConfig", 1)?.GetString("WorshipPos") ?? "").Split(':');
        float x = IMCUtil.ToFloat(parts[0]), y = parts.Length > 1 ? IMCUtil.ToFloat(parts[1]) : 0;
        Transform.LocalPosition = rank switch { 3 => new(x, -y, 0), 2 => new(-x, -0.5f * y, 0), _ => default };
    }

    /// <summary>The first soul's model while it stands in for the hero.</summary>
    public override SceneObject? GetModelRoot() =>
        soulActor1 != null && soulActor1.IsSoulActor && (mObject == null || !mObject.ActiveInHierarchy) ? soulActor1.GetModelRoot() : mObject;

    public void SetModelRootVisible(bool visible)
    {
        if (mObject == null || mObject.ActiveSelf == visible) return;
        mObject.SetActive(visible);
        // The figure was inactive, so its state is started again, together with those of the
        // weapons.
        if (visible) PlayAgain();
    }

    public override float PlayAnim(string animID, bool isForced, bool isSyncSoul)
    {
        if (this == null || !Object.ActiveInHierarchy || mOverrideController == null) return 0;
        // With the flag set, "std" becomes "WHstd" if the controller has a clip of that name, and
        // otherwise stays "std". The weapons get the changed name, too.
        if (isReplaceWHAnim && mOverrideController["WH" + animID] != null) animID = "WH" + animID;
        var before = mCurrentAnimID;
        var length = PlayClip(animID, ref mCurrentAnimID, isForced);
        // PlayClip writes the new state through the reference. If the name is still the same, the
        // weapons go on with what they play.
        if (mCurrentAnimID == before) return length;
        left.Play(animID);
        right.Play(animID);
        return length;
    }

    public virtual void PlayIdleAnim()
    {
        // Hero and souls rest in different states. During InitHeroActor there are no souls yet, so
        // only the hero is reached.
        PlayAnim("std", false, false);
        PlaySoulAnim("astd");
    }

    /// <summary>Seconds; 0 without such a clip.</summary>
    public float GetAnimLen(string animID) => mOverrideController.OrNull()?[animID].OrNull()?.Length ?? 0;

    public override void StopAnim()
    {
        // mCurrentAnimID stays as it is: it names the state in which the hero was stopped.
        if (mAnimator != null) mAnimator.Enabled = false;
    }

    public void ResetCurAnim()
    {
        // Until the next PlayAnim, showing the preview again resumes nothing, as PlayAgain skips
        // this value.
        mCurrentAnimID = None;
        if (soulActor1 != null) soulActor1.ResetCurAnim();
        if (soulActor2 != null) soulActor2.ResetCurAnim();
    }

    public void ResetActorCue() => StopActorCue();

    /// <summary>True, too, for a hero without souls.</summary>
    public bool IsSoulActor() => soulActor1 == null || soulActor1.IsSoulActor;

    public void SetIsUseSoulActor(bool isUseSoulActor)
    {
        if (soulActor1 != null) soulActor1.IsUseSoulActor = isUseSoulActor;
        if (soulActor2 != null) soulActor2.IsUseSoulActor = isUseSoulActor;
    }

    public void ResetCurBattleSoulState()
    {
        if (soulActor1 != null) soulActor1.ResetBattleSoulState();
        if (soulActor2 != null) soulActor2.ResetBattleSoulState();
        SetWeaponVisible(false);
    }

    /// <summary>The armed pose, with the souls released.</summary>
    public void PlayCultivationAnimASTD(bool force)
    {
        // Released souls are left alone unless forced. A hero without souls goes on and still gets
        // his weapons.
        if (soulActor1 != null && soulActor1.IsUseSoulActor && !force) return;
        // Must come before the weapons are shown: the first call loads them and hides them.
        BindWeapon();
        // The first argument picks the hand, false being the right one, so these two lines show
        // both, each after its own delay.
        SetWeaponVisible(false, true);
        SetWeaponVisible(true, true);
        BreakEffect(BreakType.All);
        if (soulActor1 != null) soulActor1.UseBattleSoulState(force);
        if (soulActor2 != null) soulActor2.UseBattleSoulState(force);
    }

    /// <summary>The standing pose, with the souls recalled.</summary>
    public void PlayCultivationAnimSTD(bool force)
    {
        // Without a first soul nothing happens, even when forced. With one that is already
        // recalled, only force goes on.
        if (soulActor1 == null || !soulActor1.IsUseSoulActor && !force) return;
        SetWeaponVisible(false, false);
        SetWeaponVisible(true, false);
        // Only a forced call gets here with the soul recalled: there is nothing to call back, so
        // the hero himself is shown and put into his idle pose.
        if (!soulActor1.IsUseSoulActor)
        {
            SetModelRootVisible(true);
            PlayIdleAnim();
            return;
        }
        soulActor1.CancleBattleSoulState(force);
        if (soulActor2 != null) soulActor2.CancleBattleSoulState(force);
    }

    /// <summary>Both hands, at once.</summary>
    public void SetWeaponVisible(bool isVisible)
    {
        left.Show(isVisible);
        right.Show(isVisible);
    }

    /// <summary>One hand, after the delay of the table.</summary>
    protected void SetWeaponVisible(bool isLeftWeapon, bool isVisible) => (isLeftWeapon ? left : right).ShowLater(isVisible);

    /// <summary>Loads the weapons once.</summary>
    protected void BindWeapon()
    {
        // Without a client row the flag stays unset, so the weapons don't count as loaded.
        if (isBindWeapon || baseClientData == null) return;
        isBindWeapon = true;
        left.Bind(baseClientData, sm);
        right.Bind(baseClientData, sm);
        // Loaded weapons stay hidden until a pose asks for them.
        SetWeaponVisible(false);
    }

    protected override void OnEnable()
    {
        // Effects and loops are null until InitHeroActor has made them; an earlier enabling passes
        // over them.
        mEffEngine?.SetCaster(this);
        loops?.Play("model_loop_effect");
        PlayAgain();
    }

    protected override void OnUpdate() => ProcessEngine(Time.Delta);

    // What came from the pool goes back there, before it is destroyed along with the preview.
    protected override void OnDisable()
    {
        StopActorCue();
        loops?.Stop();
        mEffEngine?.OnCasterGone();
        Object.AllInChildren(pooled, true);
        foreach (var effect in pooled) effect.Recycle();
        // The list serves again at the next disabling and must not hold on to effects that have
        // gone back.
        pooled.Clear();
    }

    // Whoever is shown again begins with his first state.
    void PlayAgain()
    {
        // Nothing to resume before the first pose or after ResetCurAnim, and an inactive animator
        // is left alone.
        if (mCurrentAnimID == None || mAnimator == null || !mAnimator.Object.ActiveInHierarchy) return;
        // Goes straight to the animator instead of through PlayAnim, as the state's name doesn't
        // change here.
        mAnimator.Play(mCurrentAnimID);
        left.Play(mCurrentAnimID);
        right.Play(mCurrentAnimID);
    }

    bool ReadRows()
    {
        // A plain hero takes his model from "HeroCard" and his client row by his own id. For a
        // godId above 0, both come from the row of that form instead.
        if (Rows.Need("HeroCard", heroId) is not { } card) return false;
        var model = Rows.Need("Model", card.GetInt("ModelId"));
        var client = heroId;
        if (godId > 0)
        {
            if (Rows.Need("HeroGodDetailClient", godId) is not { } god) return false;
            // Has to run before the next line, while model is still the plain hero's: a form
            // without sounds of its own uses the name of his.
            if (!god.GetBoolean("GodSound")) soundModelName = model?.GetString("base_model") ?? "";
            model = Rows.Need("Model", god.GetInt("ModelId"));
            client = god.GetInt("HeroCardClientId");
        }
        modelData = model;
        // This row may be missing without ending the build: the hero then comes without weapons
        // and souls.
        baseClientData = DataListManager.Inst.GetData("HeroCardClient", client);
        return model != null;
    }

    bool LoadModel(Camera? camera)
    {
        mObject = ActorModel.Copy(modelData!, ActorModel.OwnPathOf(modelData!), Transform);
        if (mObject == null) return false;
        (loops = new(this, modelData!)).Play("model_loop_effect");
        if (sm == null) sm = Object.Get<ActorPreviewShaderManager>();
        // The shader manager is optional. Without it the model still counts as loaded, but gets no
        // outline, and BindShadow does nothing.
        if (sm == null) return true;
        sm.InitPreview(mObject, camera);
        sm.UpdateOutline(mObject, modelData!.GetFloat("outlineSize"), ParseColor(modelData.GetString("outlineColor")));
        return true;
    }

    bool InitAnimator()
    {
        var path = ActorModel.OwnPathOf(modelData!) + "_AnimationList_Preview";
        mAnimator = mObject!.Get<AnimController>();
        mOverrideController = ActorMotion.Override("Preview_HeroBaseAnimatorController");
        // Null decides the result below: without clips InitHeroActor stops before the idle pose
        // and the souls.
        animClips = ActorMotion.AddClips(path, mOverrideController);
        // Root motion is off, so that clips don't move the figure from its place on the screen.
        if (mAnimator != null) (mAnimator.RootMotion, mAnimator.Controller) = (false, mOverrideController);
        if (animClips == null) EngineLog.Error($"Model {modelData!.ID} has no clips {path}");
        return animClips != null;
    }

    void CreateSoulModel()
    {
        // Souls are made once, and they need the client row for their models and scales.
        if (soulActor1 != null || soulActor2 != null || baseClientData is not { } row) return;
        isReplaceWHAnim = row.GetBoolean("ReplaceWHAnim_Preview");
        if (row.Get("SoulModel") is not { } models) return;
        // Models come from the row of the form, sounds from that of the plain hero. With models
        // "501|502" and sounds "401", the first soul gets "401" and the second an empty name.
        string[] souls = models.Split('|'), sounds = DataListManager.Inst.GetData("HeroCardClient", heroId)?.GetString("SoulModel").Split('|') ?? [];
        for (var i = 0; i < souls.Length; i++)
        {
            // Entries count from 0, but places and scale columns from 1: entry 0 belongs to
            // "BattleSoul_1" and "SoulModelScale_1".
            var soul = Transform.Find($"BattleSoul_{i + 1}").OrNull()?.Object.Get<BattleSoulActorPreview>();
            if (soul == null)
            {
                EngineLog.Error($"{Object.Path} has no place for soul {i + 1} of hero {heroId}");
                // A missing place ends the loop; souls made before it stay.
                return;
            }
            soul.Init(this, i);
            soul.CreateSoulModel(souls[i], i < sounds.Length ? sounds[i] : "", sm, row.GetFloat($"SoulModelScale_{i + 1}"));
            if (i == 0) soulActor1 = soul;
            else if (i == 1) soulActor2 = soul;
        }
    }

    void PlaySoulAnim(string animID)
    {
        if (soulActor1 != null) soulActor1.PlayAnim(animID, false, false);
        if (soulActor2 != null) soulActor2.PlayAnim(animID, false, false);
    }
}
