/// <summary>All titles over the head of one actor.</summary>
public class TitleManager : BaseTitle
{
    const string Templates = "UI/Widget/PlayerHud/";

    /// <summary>
    /// The three nodes are parents for titles and bubbles, so InitRootNode has to run before the
    /// first of them is made.
    /// </summary>
    public static RectTransform ActorTitleNode { get; set; } = null!;
    public static RectTransform ActorEmojiNode { get; set; } = null!;
    public static RectTransform PlayerTitleNode { get; set; } = null!;

    static TitleManager() => Statics.Reset(typeof(TitleManager));

    protected Title_PC? titlePc;
    protected Title_NPC? titleNpc;
    protected Title_WorldEmoji? titleEmoji;
    protected Title_NickName? titleNickName;
    Transform mPcTitleNode = null!, mNpcTitleNode = null!, mNickNameNode = null!;

    public static void InitRootNode(Transform root)
    {
        ActorTitleNode = (RectTransform)root.Find("Title/ActorTitle")!;
        ActorEmojiNode = (RectTransform)root.Find("Title/ActorEmoji")!;
        PlayerTitleNode = (RectTransform)root.Find("Title/PlayerTitleNode")!;
    }

    protected override void OnAwake()
    {
        mPcTitleNode = Transform.Find("PcTitleNode")!;
        mNpcTitleNode = Transform.Find("NpcTitleNode")!;
        mNickNameNode = Transform.Find("NickNameNode")!;
    }

    public override void BindPosition(Vector3 worldPosition)
    {
        base.BindPosition(worldPosition);
        // The bubble hangs under ActorEmojiNode, not under this title, so it has to be told of
        // each new point.
        if (titleEmoji != null) titleEmoji.BindPosition(worldPosition);
    }

    protected override void OnLateUpdate()
    {
        // The base goes first, as it finds the camera for this frame and places the title.
        base.OnLateUpdate();
        if (cam == null) return;
        // In a dungeon the children are left as they are; only the scaling below goes on.
        if (!MapManager.Inst.IsDungeonMap())
        {
            var isShown = IsTargetShown(cam);
            // The children are switched, not this object, whose own late update has to go on to
            // bring them back. A title hidden by SetNPCTitleVisible stays hidden, since that acts
            // one level below these nodes.
            foreach (var child in Transform) child.Object.SetActive(isShown);
        }
        if (target != null) ScaleByDistance(cam, target.Transform.Position);
    }

    /// <summary>Makes one when first asked for it, else refreshes it.</summary>
    public void CreateTitle(TitleType titleType)
    {
        // Init with an actor has to come first.
        var actor = target!;
        switch (titleType)
        {
            case TitleType.Title_PC:
                if (titlePc == null) titlePc = CreateTitleObj<Title_PC>("Title_PC", mPcTitleNode);
                if (titlePc != null) titlePc.Init(actor);
                // One's own title moves to a node of its own. CrowdedName gives names under it the
                // rank -1, so they never make way for others.
                if (PLAYER.CurrentActorInfo is { } player && actor.GetId() == player.id) Transform.SetParent(PlayerTitleNode, false);
                break;
            case TitleType.Title_NPC:
                if (titleNpc == null) titleNpc = CreateTitleObj<Title_NPC>("Title_NPC", mNpcTitleNode);
                if (titleNpc != null) titleNpc.Init(actor);
                break;
            // A bubble that exists has nothing to refresh, so asking again does nothing.
            case TitleType.Title_WorldEmoji when titleEmoji == null:
                titleEmoji = CreateTitleObj<Title_WorldEmoji>("Title_WorldEmoji", ActorEmojiNode);
                if (titleEmoji == null) break;
                titleEmoji.Init(actor, mOffsetX, mOffsetY);
                // The title may have been bound before the bubble was made, so the bubble takes
                // over the point here; later ones reach it through BindPosition.
                titleEmoji.BindPosition(worldPosition);
                break;
            case TitleType.Title_PCTitle:
                if (titleNickName == null) titleNickName = CreateTitleObj<Title_NickName>("Title_NickName", mNickNameNode);
                if (titleNickName != null) titleNickName.Init(actor);
                break;
        }
    }

    /// <summary>
    /// Gives null when the object can't be made or has no T on it. The caller's field then stays
    /// null, and the next CreateTitle tries again.
    /// </summary>
    public T? CreateTitleObj<T>(string name, Transform node) where T : Component => OBJ.CreateUIObject(Templates + name, node, true).OrNull()?.Get<T>();

    public void SetNPCTitleVisible(bool isShow)
    {
        if (titleNpc != null) titleNpc.Object.SetActive(isShow);
    }

    public void SetNPCTitleTaskTipsState()
    {
        if (titleNpc != null) titleNpc.UpdateTaskTipState();
    }

    /// <summary>
    /// Does nothing until CreateTitle has made the bubble.
    /// </summary>
    public void ShowEmoji(int id, bool isVanish)
    {
        if (titleEmoji != null) titleEmoji.AddEmoji(id, isVanish);
    }

    public void HideEmoji()
    {
        if (titleEmoji != null) titleEmoji.HideEmoji();
    }

    public void DestroyTitle()
    {
        Objects.Destroy(Object);
        // The bubble isn't a child and doesn't go with the title; Clean lets one that is being
        // shown end first.
        if (titleEmoji != null) titleEmoji.Clean();
    }

    bool IsTargetShown(Camera camera)
    {
        if (target == null || !target.Object.ActiveInHierarchy) return false;
        var model = target.GetModelRoot();
        var feet = target.Transform.Position;
        // Either point is enough: with the feet below the lower edge the name can still be in the
        // picture, and the other way round.
        return model != null && model.ActiveSelf && (IsInPicture(camera, feet) || IsInPicture(camera, feet + new Vector3(mOffsetX, mOffsetY, 0)));
    }
}
