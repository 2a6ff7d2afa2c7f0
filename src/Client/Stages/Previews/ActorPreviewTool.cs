/// <summary>The stage of the hero panels: one hero whom a finger turns, or the statues of the camp.</summary>
/// <remarks>Without a hero the calls that concern one do nothing.</remarks>
public class ActorPreviewTool : Script
{
    // Seconds for which a hero who left stays, inactive.
    const float RetireTime = 0.5f;

    readonly StagePicture picture = new();
    /// <summary>
    /// It gets functions, not values, because the hero is replaced and the speed may be changed
    /// while it lives.
    /// </summary>
    readonly DragTurn turning;
    readonly List<ActorPreview> campActorPreviews = [];
    /// <summary>
    /// The hero asked for last; the soul rings are set up with this id.
    /// </summary>
    protected int heroId;
    protected Camera? actorCamera;
    protected Transform? actorPreviewNode, touchNode;
    /// <summary>
    /// The pattern that Make copies. Without it no hero or statue appears.
    /// </summary>
    protected SceneObject? actorOriginalObj;
    protected ActorPreview? curActorPreview;
    protected SoulRingActorPreview? actorSoulRingPreview;
    /// <summary>The next pose is forced.</summary>
    protected bool isBreakAnim;

    public RawImage? targetImage;
    /// <summary>Degrees for each pixel.</summary>
    public float angleYDelta = 0.5f;

    public ActorPreviewTool() => turning = new(() => curActorPreview, () => angleYDelta);

    /// <summary>
    /// Asking again for the same hero and god keeps the one who stands there, with his pose and
    /// rings. Any other pair replaces him.
    /// </summary>
    public void CreateHeroActor(int heroId, int godId)
    {
        this.heroId = heroId;
        if (curActorPreview != null)
        {
            if (curActorPreview.GetHeroId() == heroId && curActorPreview.GetHeroGodId() == godId) return;
            // He would take his rings along.
            if (actorSoulRingPreview != null) actorSoulRingPreview.ClearData();
            // He is out of sight at once and destroyed later, so the new one can be made in the
            // same call.
            Retire(curActorPreview);
        }
        curActorPreview = Make(heroId, godId, true);
        // It comes after the assignment, since turning asks for the present hero through its
        // function.
        turning.Take();
    }

    /// <param name="param">Hero and god ids by turns.</param>
    public void CreateCampActor(LuaTable param)
    {
        foreach (var statue in campActorPreviews) Retire(statue);
        campActorPreviews.Clear();
        var ids = param.ToArray();
        // An odd id at the end has no partner and is passed over: 12, 0, 15, 3, 20 gives two
        // statues, hero 12 with god 0 and hero 15 with god 3.
        for (var i = 0; i + 1 < ids.Length; i += 2)
        {
            var statue = Make(IMCUtil.ToInt(ids[i]?.ToString()), IMCUtil.ToInt(ids[i + 1]?.ToString()), false);
            // The first failure ends the row; the statues made before it stay.
            if (statue == null) return;
            campActorPreviews.Add(statue);
            // Ranks count from 1: i = 0 gives rank 1, i = 2 gives rank 2.
            statue.SetPosByRank(i / 2 + 1);
        }
    }

    public void UpdateHeroAwakeLevel(int awakeLevel) { }

    public void SetCameraDistance(float z)
    {
        if (actorCamera != null) actorCamera.Transform.LocalPosition = actorCamera.Transform.LocalPosition with { Z = z };
    }

    public void SetCameraPos(float y)
    {
        if (actorCamera != null) actorCamera.Transform.LocalPosition = actorCamera.Transform.LocalPosition with { Y = y };
    }

    /// <summary>
    /// Never forced, and a pending break stays pending: only the cultivation poses take it.
    /// </summary>
    public void PlayAnim(string anim) => curActorPreview.OrNull()?.PlayAnim(anim, false, false);
    public void PlayIdleAnim() => curActorPreview.OrNull()?.PlayIdleAnim();
    /// <summary>
    /// Without a hero TakeBreak isn't even called, so a pending break waits for the next one. The
    /// rings stay, unlike in the two methods below.
    /// </summary>
    public void PlayHeroCardAnimASTD(bool force) => curActorPreview.OrNull()?.PlayCultivationAnimASTD(TakeBreak(force));

    public void PlayCultivationAnimASTD(bool force)
    {
        if (curActorPreview == null) return;
        // The pose goes first and the rings are closed after it, here and in the STD variant.
        curActorPreview.PlayCultivationAnimASTD(TakeBreak(force));
        CloseSoulRings();
    }

    public void PlayCultivationAnimSTD(bool force)
    {
        if (curActorPreview == null) return;
        curActorPreview.PlayCultivationAnimSTD(TakeBreak(force));
        CloseSoulRings();
    }

    /// <param name="soulRingData">Its second part, after "|", is the ring's colour.</param>
    public void PlayAbsorbAnim(bool force, string? soulRingData)
    {
        if (curActorPreview == null) return;
        if (force) curActorPreview.mCurrentAnimID = ActorClips.None;
        // This also sets isBreakAnim. The absorb pose below doesn't use it up, so the next
        // cultivation pose is forced.
        BreakAnimAndSoulState();
        // A soul that takes the hero's place may have hidden his model, and the absorb pose needs
        // it in view.
        curActorPreview.SetModelRootVisible(true);
        curActorPreview.SetWeaponVisible(false);
        curActorPreview.PlayAnim("preview_absorb", force, false);
        if (soulRingData != null && actorSoulRingPreview != null) actorSoulRingPreview.InitAbsorbSoulRing(heroId, curActorPreview, soulRingData);
    }

    /// <summary>
    /// The rings come back marked as absorbed once the absorb pose is over.
    /// </summary>
    public void PlayAbsorAniFinish() => SetSoulRingAnim(true, true);

    public void SetSoulRingAnim(bool isPlay, bool isAbs)
    {
        // False for isPlay doesn't stop the rings; it only does nothing. CloseSoulRings is what
        // puts them away.
        if (!isPlay || curActorPreview == null || actorSoulRingPreview == null) return;
        (actorSoulRingPreview.IsSoulRingTab, actorSoulRingPreview.IsAbsSoulRing) = (true, isAbs);
        actorSoulRingPreview.InitSoulRing(heroId, curActorPreview, curActorPreview.IsSoulActor());
    }

    /// <param name="soulRingData">Slot and colour of each ring: "1,3|2,4|".</param>
    public void PlayLookIntoSoulRing(string soulRingData)
    {
        if (curActorPreview != null && actorSoulRingPreview != null) actorSoulRingPreview.InitLookIntoSoulRing(heroId, curActorPreview, soulRingData);
    }

    public void SetIsUseSoulActor(bool isUseSoulActor) => curActorPreview.OrNull()?.SetIsUseSoulActor(isUseSoulActor);

    /// <summary>The next pose is then played even if it is the present one.</summary>
    public void BreakAnim()
    {
        if (curActorPreview == null) return;
        // Asked before the resets below can change the answer. From "preview_absorb" the next pose
        // is forced; from "astd" the flag stays as it was, so a break already pending is kept.
        if (curActorPreview.GetCurAnimId() is not ("std" or "astd" or "WHastd" or ActorClips.None)) isBreakAnim = true;
        curActorPreview.ResetCurBattleSoulState();
        curActorPreview.ResetCurAnim();
        curActorPreview.ResetActorCue();
    }

    /// <summary>
    /// Unlike BreakAnim it forces the next pose whatever the present one is.
    /// </summary>
    public void BreakAnimAndSoulState()
    {
        if (curActorPreview == null) return;
        curActorPreview.ResetCurAnim();
        curActorPreview.ResetActorCue();
        curActorPreview.ResetCurBattleSoulState();
        isBreakAnim = true;
    }

    /// <summary>Lets drags turn the hero.</summary>
    public void UseActorRotate() => turning.Listen(touchNode);

    /// <summary>
    /// Nodes are found by path, and a missing one leaves its field null. The methods that use these
    /// fields check for that, so a stage without rings or camera still works.
    /// </summary>
    protected override void OnCreate()
    {
        actorPreviewNode = Transform.Find("ActorPreview");
        actorCamera = Transform.Find("ActorPreview/Camera").OrNull()?.Object.Get<Camera>();
        actorOriginalObj = Transform.Find("ActorPreview/Actor").OrNull()?.Object;
        actorSoulRingPreview = actorPreviewNode.OrNull()?.Object.Get<SoulRingActorPreview>();
        touchNode = Transform.Find("PreviewMask/TouchNode");
    }

    protected override void OnEnable() => picture.Show(actorCamera, targetImage);

    protected override void OnUpdate() => turning.Turn();

    protected override void OnDisable()
    {
        // A drag cut off by closing must not go on when the panel opens again.
        turning.End();
        picture.Drop();
    }

    static void Retire(ActorPreview hero)
    {
        if (hero == null) return;
        // Whoever is destroyed at the end of a frame is still painted in it.
        hero.Object.SetActive(false);
        Objects.Destroy(hero.Object, RetireTime);
    }

    /// <summary>
    /// Copies the pattern under the preview node and sets it up. The result is null without a
    /// pattern or without an ActorPreview on it, so callers check it. Souls are asked for only for
    /// the single hero, not for statues.
    /// </summary>
    ActorPreview? Make(int heroId, int godId, bool withSouls)
    {
        if (actorOriginalObj == null) return null;
        var copy = Objects.Copy(actorOriginalObj, actorPreviewNode);
        copy.Name = heroId.ToString();
        var hero = copy.Get<ActorPreview>();
        if (hero != null) hero.InitHeroActor(heroId, godId, actorCamera, withSouls);
        return hero;
    }

    /// <summary>
    /// Reads the flag and clears it, so one break forces one pose: after BreakAnimAndSoulState the
    /// first call with false returns true, the second false.
    /// </summary>
    bool TakeBreak(bool force)
    {
        var forced = force || isBreakAnim;
        isBreakAnim = false;
        return forced;
    }

    /// <summary>
    /// Both flags go down before the rings are cleared, so that nothing takes the ring page for
    /// open.
    /// </summary>
    void CloseSoulRings()
    {
        if (actorSoulRingPreview == null) return;
        (actorSoulRingPreview.IsSoulRingTab, actorSoulRingPreview.IsAbsSoulRing) = (false, false);
        actorSoulRingPreview.ClearData();
    }
}
