/// <summary>What both roots of the interface have. A node that the template lacks reads as none.</summary>
public abstract class CanvasRoot<T> : Singleton<T> where T : CanvasRoot<T>
{
    public Camera UICamera { get; private set; } = null!;
    public RectTransform Root { get; private set; } = null!;
    public RectTransform PanelContainer { get; private set; } = null!;
    public RectTransform PopWidgetNode { get; private set; } = null!;
    public RectTransform UIMessageNode { get; private set; } = null!;
    public RectTransform AnnouncementNode { get; private set; } = null!;
    public Vector2 ReferenceResolution { get; private set; }
    /// <summary>Takes every touch while it is enabled.</summary>
    public NoDrawingRayCast mUIRootMask { get; private set; } = null!;

    public void SetUIRootMask(bool maskActive)
    {
        if (mUIRootMask != null) mUIRootMask.Enabled = maskActive;
    }

    /// <summary>
    /// The properties are null until this has run. Roots that override it call it first and then
    /// look up their own nodes.
    /// </summary>
    protected override void InitAwake()
    {
        base.InitAwake();
        Root = (Transform as RectTransform)!;
        UICamera = On<Camera>("Camera");
        PanelContainer = Node("Panel");
        PopWidgetNode = Node("UIPopWidget");
        UIMessageNode = Node("UIMessage");
        AnnouncementNode = Node("Announcement");
        // Without a scaler this is (0, 0), and the full screen size that UIAdapterUtil computes
        // from it is zero too.
        ReferenceResolution = Object.Get<CanvasScaler>().OrNull()?.ReferenceResolution ?? default;
        mUIRootMask = On<NoDrawingRayCast>("UIRootMask");
    }

    /// <summary>
    /// Null both when the child is missing and when it is no RectTransform. The "!" only quiets the
    /// compiler, so whoever uses a node that a template may lack must check it, as SetUIRootMask
    /// does.
    /// </summary>
    protected RectTransform Node(string path) => (Transform.Find(path) as RectTransform)!;
    protected TComponent On<TComponent>(string path) where TComponent : Component => Transform.Find(path).OrNull()?.Object.Get<TComponent>()!;
}
