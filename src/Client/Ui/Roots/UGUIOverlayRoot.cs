/// <summary>The root of what lies above the main interface.</summary>
public class UGUIOverlayRoot : CanvasRoot<UGUIOverlayRoot>
{
    public RectTransform ActorTitleNode { get; private set; } = null!;

    /// <summary>Puts the panel under the main root.</summary>
    public void SetShowParent(IPanel panel) => UGUIRoot.Put(panel, UGUIRoot.Inst.PanelContainer);

    protected override void InitAwake()
    {
        base.InitAwake();
        ActorTitleNode = Node("Title/ActorTitle");
        Objects.KeepOverScenes(Object);
    }
}
