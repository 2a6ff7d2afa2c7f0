/*
 * Sets up the interface roots once and clears them when a scene ends or the login restarts.
 * InitScene finds the roots, keeps them over scene changes and hands the main one to TitleManager.
 * The clearing methods first gather doomed objects in a list and then destroy them together,
 * because destroying inside a loop over children would change what is being looped over.
 * ChangeMainUIPos hides by moving and shrinking, so nothing is deactivated or lost.
 */
using CustomEventSystem;

/// <summary>Prepares the interface at the start and tidies it up between scenes.</summary>
static class UiScenes
{
    static readonly Vector3 outOfSight = new(9999), hidden = new(0.01f);

    /// <summary>None before the start, or without an interface.</summary>
    public static Transform? Root { get => field.OrNull(); private set; }

    /// <summary>The two roots lie side by side, away from the world.</summary>
    public static void InitScene()
    {
        var root = Objects.Find("UI Root");
        // A missing root is logged but does not stop the start: the overlay and the texts are
        // still prepared.
        if (root == null) EngineLog.Error("[ERROR] Can not find [UI Root]");
        else
        {
            Root = root.Transform;
            Keep(root, new Vector3(1000, 1000, -200));
            var events = Objects.Find("UGUIEventSystem");
            if (events != null) Objects.KeepOverScenes(events);
        }
        var overlay = Objects.Find("UIRoot_Overlay");
        if (overlay != null) Keep(overlay, new Vector3(2000, 1000, -200));
        if (!CFG.notchDebug) UIAdapterUtil.InitAdapterSize();
        // With bundles these come with the first of them.
        if (!CFG.assetBundleMode) UiTexts.InitDefaults();
        if (root != null) TitleManager.InitRootNode(root.Transform);
    }

    /// <param name="removeAllPanel">Also the panels that would outlive the scene.</param>
    public static void OnEndScene(bool removeAllPanel)
    {
        var main = UGUIRoot.Inst;
        var overlay = UGUIOverlayRoot.Inst;
        List<SceneObject> ending = [];
        AddChildren(TitleManager.ActorTitleNode, ending);
        AddChildren(TitleManager.ActorEmojiNode, ending);
        AddChildren(TitleManager.PlayerTitleNode, ending);
        if (main != null) AddChildren(main.RootContainer, ending);
        UIManager.Inst.CheckLoadingAutoHide();
        // Panels listed in "DontDestroyPanel" survive here unless removeAllPanel is set.
        if (main != null) AddPanels(main.PanelContainer, removeAllPanel, ending);
        if (overlay != null) AddPanels(overlay.PanelContainer, removeAllPanel, ending);
        DestroyAll(ending);
        if (main != null) UGUITools.ClearAllChildren(main.PopWidgetNode);
        // Comes after the panels are destroyed, so the order starts afresh without them.
        UIManager.Inst.ResetOrder();
        EventManager.Dispatch(EventConst.CLOSE_ALL_UI);
    }

    public static void OnRestartLogin()
    {
        List<SceneObject> ending = [];
        // Picks the nodes by name and empties them; the nodes stay for the next login.
        if (Root != null)
            foreach (var node in Root)
                if (HasAny(node.Name, "MainUI", "Announcement", "UIMessage")) AddChildren(node, ending);
        var overlay = UGUIOverlayRoot.Inst;
        if (overlay != null)
        {
            AddChildren(overlay.AnnouncementNode, ending);
            AddChildren(overlay.ActorTitleNode, ending);
            AddChildren(overlay.UIMessageNode, ending);
        }
        DestroyAll(ending);
    }

    public static void ClearTitle() => UGUITools.ClearAllChildren(TitleManager.ActorTitleNode);

    public static void ChangeMainUIPos(bool isShow, bool isBattle)
    {
        var root = UGUIRoot.Inst;
        if (root == null) return;
        // Place and scale are chosen together, but the scale is applied only for a battle.
        Vector3 place = isShow ? default : outOfSight, scale = isShow ? Vector3.One : hidden;
        Move(root.MainUIContainer, place);
        Move(TitleManager.ActorTitleNode, place);
        Move(TitleManager.PlayerTitleNode, place);
        // Outside a battle the messages are put at their normal place even when the rest is
        // hidden.
        Move(root.UIMessageNode, isBattle ? place : default);
        // What was shrunk with isBattle regains its size only through a call that has isBattle set
        // too.
        if (!isBattle) return;
        foreach (var node in (ReadOnlySpan<RectTransform>)[TitleManager.ActorTitleNode, TitleManager.PlayerTitleNode, root.RootContainer, root.DamageTipsNode])
            if (node != null) node.LocalScale = scale;
    }

    /// <summary>
    /// If the list itself is missing, no panel counts as protected.
    /// </summary>
    static DataList? dontDestroyPanelXml => DataListManager.Inst.GetDataList("DontDestroyPanel");

    static void Keep(SceneObject root, Vector3 place)
    {
        root.Transform.LocalPosition = place;
        Objects.KeepOverScenes(root);
    }

    static void Move(RectTransform node, Vector3 place)
    {
        // Nodes may be missing or already destroyed, so each is checked on its own.
        if (node != null) node.LocalPosition = place;
    }

    static void AddChildren(Transform node, List<SceneObject> ending)
    {
        if (node == null) return;
        foreach (var child in node) ending.Add(child.Object);
    }

    static void AddPanels(Transform node, bool all, List<SceneObject> ending)
    {
        if (node == null) return;
        // Children without "Panel_" in their name are left alone, even when all is set.
        foreach (var child in node)
            if (HasAny(child.Name, "Panel_") && (all || dontDestroyPanelXml?.Get(child.Name) == null)) ending.Add(child.Object);
    }

    static void DestroyAll(List<SceneObject> ending)
    {
        foreach (var one in ending) Objects.DestroyNow(one);
    }

    static bool HasAny(string name, params ReadOnlySpan<string> parts)
    {
        // A part may stand anywhere in the name, and upper and lower case count: "MainUI" matches
        // "MainUIContainer" but not "mainui".
        foreach (var part in parts)
            if (name.Contains(part, StringComparison.Ordinal)) return true;
        return false;
    }
}
