/// <summary>The main root of the interface.</summary>
public class UGUIRoot : CanvasRoot<UGUIRoot>
{
    /// <summary>Marks and effects that follow things in the world.</summary>
    public RectTransform RootContainer { get; private set; } = null!;
    public SceneObject temp { get; private set; } = null!;
    public RectTransform DamageTipsNode { get; private set; } = null!;
    /// <summary>The main interface; out of sight below panels that fill the screen.</summary>
    public RectTransform MainUIContainer { get; private set; } = null!;
    public NotchController UIBangCtr { get; private set; } = null!;
    /// <summary>Loaded atlases.</summary>
    public Transform AtlasPrefabNode { get; private set; } = null!;
    /// <summary>Far outside the screen, for panels that wait for the next scene.</summary>
    public RectTransform mHidePanel { get; private set; } = null!;

    public void SetHideParent(IPanel panel) => Put(panel, mHidePanel);
    /// <summary>Puts the panel under the root of its kind.</summary>
    public void SetShowParent(IPanel panel) => Put(panel, panel.isOverlayPanel ? UGUIOverlayRoot.Inst.PanelContainer : PanelContainer);

    /// <summary>In the middle of the node, as large as before.</summary>
    internal static void Put(IPanel panel, RectTransform node)
    {
        panel.Transform.SetParent(node, false);
        panel.Transform.LocalPosition = default;
    }

    protected override void InitAwake()
    {
        base.InitAwake();
        RootContainer = Node("RootContainer");
        temp = Transform.Find("Temp").OrNull()?.Object!;
        DamageTipsNode = Node("DamageTips");
        MainUIContainer = Node("MainUI");
        UIBangCtr = On<NotchController>("UINotchMask");
        AtlasPrefabNode = Transform.Find("AtlasPrefab")!;
        mHidePanel = Node("HidePanel");
        if (mHidePanel != null) mHidePanel.LocalPosition = new Vector3(-8000, -5000, 0);
    }
}
