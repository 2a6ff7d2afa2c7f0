/// <summary>All titles over the head of one actor.</summary>
public class TitleManager : BaseTitle
{
    public static RectTransform ActorTitleNode { get; set; } = null!;
    public static RectTransform ActorEmojiNode { get; set; } = null!;
    public static RectTransform PlayerTitleNode { get; set; } = null!;

    static TitleManager() => Statics.Reset(typeof(TitleManager));

    protected Title_NPC? titleNpc;
    protected Title_WorldEmoji? titleEmoji;

    public static void InitRootNode(Transform root)
    {
        ActorTitleNode = (RectTransform)root.Find("Title/ActorTitle")!;
        ActorEmojiNode = (RectTransform)root.Find("Title/ActorEmoji")!;
        PlayerTitleNode = (RectTransform)root.Find("Title/PlayerTitleNode")!;
    }

    [Unbuilt] protected override void OnAwake() { }

    public override void BindPosition(Vector3 worldPosition)
    {
        base.BindPosition(worldPosition);
        if (titleEmoji != null) titleEmoji.BindPosition(worldPosition);
    }

    [Unbuilt] protected override void OnLateUpdate() => base.OnLateUpdate();

    /// <summary>Makes one when first asked for it, else refreshes it.</summary>
    [Unbuilt] public void CreateTitle(TitleType titleType) { }

    [Unbuilt] public T? CreateTitleObj<T>(string name, Transform node) where T : Component => null;

    public void SetNPCTitleVisible(bool isShow)
    {
        if (titleNpc != null) titleNpc.Object.SetActive(isShow);
    }

    public void SetNPCTitleTaskTipsState()
    {
        if (titleNpc != null) titleNpc.UpdateTaskTipState();
    }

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
        if (titleEmoji != null) titleEmoji.Clean();
    }
}
