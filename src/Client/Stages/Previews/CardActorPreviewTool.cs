/*
 * Turns a list of hero ids into a sequence in which each hero enters, takes the stage, performs
 * and is reported by an event. Two slots, firstActor and secondActor, are used by turns: Enter
 * fills a free one, and Change retires the other once the newcomer is on stage. curActorPreview is
 * whichever hero drags may turn. ShowComposeCard puts up a single hero without a sequence.
 * ResetActor empties both slots and sets index and the nodes back for the next show.
 */
using System.Globalization;
using CustomEventSystem;

/// <summary>Presents drawn heroes one after another, each with the release of its battle soul.</summary>
public class CardActorPreviewTool : Script
{
    const string ReleaseClip = "preview_release";
    // Seconds: the next hero enters before a release has quite ended.
    const float Overlap = 1;

    /// <summary>
    /// Called when a show runs to its end; a show stopped by StopShow doesn't reach it.
    /// </summary>
    static readonly Action func = static () => EventManager.Dispatch(EventConst.REFRESH_CARD_FINISHED);

    public RawImage? targetImage;
    /// <summary>Degrees for each pixel.</summary>
    public float angleYDelta = 0.5f;
    /// <summary>Where the slide begins.</summary>
    public float moveNodeOffset;

    readonly StagePicture picture = new();
    readonly DragTurn turn;
    readonly int moveOffset = 5;
    Camera? actorCamera;
    SceneObject? actorOriginalObj;
    Transform firstNode = null!, secondNode = null!, moveNode = null!;
    Transform? touchNode;
    ActorPreview? firstActor, secondActor, curActorPreview;
    Sequence? curSeq;
    /// <summary>
    /// Number of the next slide. It rises while a show is put together, not while it plays, and
    /// only ResetActor sets it back to 1.
    /// </summary>
    int index = 1;
    /// <summary>
    /// Set by Enter and read by Change, which follows it in the sequence: the newcomer stands in
    /// the second slot.
    /// </summary>
    bool isUseScond;

    public CardActorPreviewTool() => turn = new(() => curActorPreview, () => angleYDelta);

    /// <summary>Reads the files of heroes who will be shown soon, while something else goes on.</summary>
    /// <param name="param">Hero ids joined by "|".</param>
    public void FetchCardActors(string? param)
    {
        foreach (var card in (param ?? "").Split('|')) HeroFiles.Fetch(IMCUtil.ToInt(card));
    }

    /// <param name="param">Hero ids joined by "|".</param>
    public void ShowCardActors(string? param)
    {
        if (string.IsNullOrEmpty(param)) return;
        // Two shows at once would fill and empty the same two slots.
        StopShow();
        curSeq = new(this);
        curSeq.Keep().OnComplete(func);
        var cards = param.Split('|');
        for (var i = 0; i < cards.Length; i++)
        {
            // A copy for each round: the call below runs much later, when i has already reached
            // the end.
            var position = i + 1;
            // An unknown id is logged and brings no hero, but its position is still reported:
            // "12|x|15" with a bad second card reports 1, 2 and 3.
            if (int.TryParse(cards[i], CultureInfo.InvariantCulture, out var heroId) && DataListManager.Inst.GetData("HeroCard", heroId) != null) AppendHero(curSeq, heroId);
            else EngineLog.Error($"Card {position} shows nobody: there is no hero \"{cards[i]}\"");
            curSeq.Append(() => EventManager.Dispatch(EventConst.REFRESH_CARD_DATA, position));
        }
    }

    public void ShowComposeCard(int heroId)
    {
        StopShow();
        firstNode.LocalPosition = default;
        // The hero lands in firstActor because the parent is firstNode; the next line relies on
        // that.
        CreateHeroActor(heroId, 0, firstNode);
        TakeStage(firstActor);
    }

    /// <summary>Puts the souls away and ends a show that isn't playing any more.</summary>
    public void CloseSeq()
    {
        Calm(secondActor);
        Calm(firstActor);
        // Killed with true, unlike in ResetActor and StopShow. A show still playing goes on.
        if (curSeq is { IsPlaying: false }) curSeq.Kill(true);
    }

    /// <summary>Clears the stage for the next show.</summary>
    public void ResetActor()
    {
        Retire(ref secondActor);
        Retire(ref firstActor);
        Clear(firstNode);
        Clear(secondNode);
        // Only a show that isn't playing is ended here; one that plays keeps its steps.
        if (curSeq is { IsPlaying: false }) curSeq.Kill();
        index = 1;
        (moveNode.LocalPosition, firstNode.LocalPosition, secondNode.LocalPosition) = (new(0, 0.15f, 8.17f), new(5, 0, 0), new(10, 0, 0));
        // From here until the next hero takes the stage, drags have nobody to turn.
        curActorPreview = null;
    }

    public void SetCameraDistance(float z)
    {
        if (actorCamera != null) actorCamera.Transform.LocalPosition = actorCamera.Transform.LocalPosition with { Z = z };
    }

    public void SetCameraPos(float y)
    {
        if (actorCamera != null) actorCamera.Transform.LocalPosition = actorCamera.Transform.LocalPosition with { Y = y };
    }

    /// <summary>Lets drags turn the hero.</summary>
    public void UseActorRotate() => turn.Listen(touchNode);

    /// <summary>
    /// The stage, the pattern and the three move nodes must exist. Camera and touch node may be
    /// missing.
    /// </summary>
    protected override void OnCreate()
    {
        var stage = Transform.Find("ActorNode/ActorPreview")!;
        actorOriginalObj = Transform.Find("ActorNode/Actor")!.Object;
        actorCamera = stage.Find("Camera").OrNull()?.Object.Get<Camera>();
        moveNode = stage.Find("MoveNode")!;
        (firstNode, secondNode) = (moveNode.Find("FirstNode")!, moveNode.Find("SecondNode")!);
        touchNode = Transform.Find("TouchNode");
    }

    protected override void OnEnable() => picture.Show(actorCamera, targetImage);

    protected override void OnUpdate() => turn.Turn();

    protected override void OnDisable()
    {
        // Otherwise its steps would go on creating heroes on a closed stage.
        StopShow();
        turn.End();
        picture.Drop();
    }

    /// <summary>
    /// An empty slot is fine: it is passed over.
    /// </summary>
    static void Calm(ActorPreview? actor)
    {
        if (actor == null) return;
        actor.ResetCurAnim();
        actor.ResetCurBattleSoulState();
    }

    // Switched off first: what is destroyed is still painted in this frame.
    static void Retire(ref ActorPreview? actor)
    {
        if (actor != null)
        {
            actor.Object.SetActive(false);
            Objects.Destroy(actor.Object);
        }
        // Enter judges by these fields which slot is free, so a retired hero must leave his at
        // once.
        actor = null;
    }

    /// <summary>
    /// Each child must be destroyed immediately: with a delayed destruction the count wouldn't fall
    /// and the loop wouldn't end.
    /// </summary>
    static void Clear(Transform node)
    {
        while (node.ChildCount > 0) Objects.DestroyNow(node.Child(0).Object);
    }

    // Without its calls: nobody waits for them any more.
    void StopShow() => curSeq?.Kill();

    /// <summary>
    /// Three steps for each hero: enter, slide with the change of hero at its end, then a wait for
    /// his release.
    /// </summary>
    void AppendHero(Sequence show, int heroId)
    {
        show.Append(() => Enter(heroId));
        // With an offset of 0 the first hero slides the node to -5, the second to -10. The target
        // is fixed now, when the step is appended.
        show.Append(moveNode.MoveXTo(moveNodeOffset - index++ * moveOffset, 0).Eased(Ease.OutCubic).OnComplete(Change));
        // Moves nothing that matters and only holds the show: a release of 3.5 seconds gives 2.5
        // until the next step.
        show.Append(Transform.MoveXTo(0, GetHeroDelayTime(heroId) - Overlap));
    }

    void Enter(int heroId)
    {
        // With both slots taken nobody is created, since a new hero would overwrite one who then
        // couldn't be retired.
        if (firstActor != null && secondActor != null) return;
        // The first slot is preferred when free. As Change empties the other one each time, heroes
        // go first, second, first and so on.
        isUseScond = firstActor != null;
        CreateHeroActor(heroId, 0, isUseScond ? secondNode : firstNode);
    }

    void Change()
    {
        // The newcomer performs before the old hero is switched off, so the stage isn't empty in
        // between.
        TakeStage(isUseScond ? secondActor : firstActor);
        if (isUseScond) Retire(ref firstActor);
        else Retire(ref secondActor);
    }

    void TakeStage(ActorPreview? actor)
    {
        if (actor == null) return;
        actor.PlayCultivationAnimASTD(false);
        // Set before turn.Take, which asks for the hero through the function given in the
        // constructor.
        curActorPreview = actor;
        turn.Take();
    }

    void CreateHeroActor(int heroId, int godId, Transform parent)
    {
        var copy = Objects.Copy(actorOriginalObj!, parent);
        copy.Name = $"{heroId}";
        var actor = copy.Get<ActorPreview>()!;
        actor.InitHeroActor(heroId, godId, actorCamera, true);
        // The parent decides the slot, so only the two nodes may be passed in.
        if (parent == firstNode) firstActor = actor;
        else secondActor = actor;
        // He keeps his place in the world and then goes to the middle. No longer a child of the
        // node, he isn't carried along by later slides, nor reached when the nodes are cleared.
        copy.Transform.SetParent(Transform, true);
        copy.Transform.LocalPosition = copy.Transform.LocalPosition with { X = 0 };
    }

    /// <summary>Seconds of his release.</summary>
    static float GetHeroDelayTime(int heroId)
    {
        // His counts for less than it lasts.
        if (heroId == 22) return 2.8f;
        // The card's row is known to exist, because ShowCardActors checks it before it appends a
        // hero. Without a model row the length counts as 0.
        if (Rows.Need("Model", DataListManager.Inst.GetData("HeroCard", heroId)!.GetInt("ModelId")) is not { } model) return 0;
        var list = ResManager.Inst.ResLoad<SceneObject>(ActorModel.OwnPathOf(model) + "_AnimationList_Preview").OrNull()?.Get<AnimClipPath>();
        // A list without the release clip also gives 0; only a missing list is logged.
        if (list != null) return list.GetAnimClip(ReleaseClip).OrNull()?.Length ?? 0;
        EngineLog.Error("没有该模型展示动画");
        return 0;
    }
}
