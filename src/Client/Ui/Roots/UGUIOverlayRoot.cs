/// <summary>The root of what lies above the main interface.</summary>
public class UGUIOverlayRoot : CanvasRoot<UGUIOverlayRoot>
{
    public RectTransform ActorTitleNode { get; private set; } = null!;

    /// <summary>Puts the panel under the main root.</summary>
    [Unbuilt] public void SetShowParent(IPanel panel) { }

    protected override void InitAwake()
    {
        base.InitAwake();
        ActorTitleNode = Node("Title/ActorTitle");
        Objects.KeepOverScenes(Object);
    }
}
