using System.Linq;
using CustomEventSystem;
using Engine;

/// <summary>Opens, closes, orders and remembers the panels. Whoever wants one sends an event.</summary>
/// <remarks>Hooks of panels open, close and destroy others: every walk is over a snapshot, and every entry may be gone.</remarks>
public class UIManager
{
    static UIManager? inst;

    // Each by its name. Who is in the last three is open.
    readonly Dictionary<string, IPanel> uiDict = [];
    readonly Dictionary<string, IPanel> fullScreenUI = [];
    readonly Dictionary<string, IPanel> highFpsUI = [];
    readonly Dictionary<string, IPanel> ipadMaskUI = [];
    /// <summary>Out of sight until the next scene starts.</summary>
    readonly List<IPanel> hidePanelList = [];
    readonly PanelOrder order = new();
    float screenResolutionRatio = -1;
    /// <summary>Outlived the end of all others.</summary>
    IPanel? loadingPanel;

    static UIManager()
    {
        FrameLoop.Resetting += static () => inst?.Release();
        Statics.Reset(typeof(UIManager));
    }

    public static UIManager Inst => inst ??= new UIManager();

    /// <summary>The screen is so narrow that panels get masked sides.</summary>
    public bool isOpenIpadMask { get; private set; }

    /// <summary>All that were opened and not destroyed since. Some may be gone.</summary>
    public IReadOnlyCollection<IPanel> Panels => uiDict.Values;

    public void Init()
    {
        PanelKeys.Begin();
        EventManager.AddListener(EventConst.OPEN_UI, OpenUI);
        EventManager.AddListener(EventConst.CLOSE_UI, CloseUI);
        EventManager.AddListener(EventConst.CLOSE_ALL_UI, CloseAll);
        EventManager.AddListener(EventConst.CLOSE_HIDE_PANEL, ClearHidePanelList);
    }

    public void Release()
    {
        EventManager.RemoveListener(EventConst.OPEN_UI, OpenUI);
        EventManager.RemoveListener(EventConst.CLOSE_UI, CloseUI);
        EventManager.RemoveListener(EventConst.CLOSE_ALL_UI, CloseAll);
        EventManager.RemoveListener(EventConst.CLOSE_HIDE_PANEL, ClearHidePanelList);
    }

    /// <param name="param">A name, a <see cref="UIParams"/> or a script's table of name and parameter.</param>
    public void OpenUI(object? param)
    {
        if (!ReadRequest(param, out var name, out var openParam) || UGUIRoot.Inst == null || UGUIRoot.Inst.Root == null)
        {
            EngineLog.Error($"[UIManager OpenUI] cannot open {param ?? "nothing"}");
            return;
        }
        MeasureScreen();
        var panel = Find(name);
        if (panel == null) panel = Create(name);
        if (panel == null) return;
        panel.SetOpenUIParam(openParam);
        panel.SetVisible(true);
        if (!IsStillOpen(panel)) return;
        CheckHighFps(panel);
        order.Place(panel, name);
        CheckPanelOpen(panel);
    }

    /// <param name="param">The name.</param>
    public void CloseUI(object? param)
    {
        if (param is not string name)
        {
            EngineLog.Error($"[UIManager CloseUI] cannot close {param ?? "nothing"}");
            return;
        }
        var panel = Find(name);
        if (panel != null)
        {
            CheckPanelClose(panel);
            panel.SetVisible(false);
            // Its hook may have opened it again, and that of the mask may have asked for it too early.
            if (IsShowPanel(name)) return;
            if (ipadMaskUI.ContainsKey(name)) CheckPanelClose(panel);
        }
        highFpsUI.Remove(name);
        if (highFpsUI.Count == 0 && panel != null && panel.isHighFpsPanel) UseHighFps(false);
    }

    /// <param name="param">True destroys them.</param>
    public void CloseAll(object? param)
    {
        var destroy = param is true;
        var hadHighFps = highFpsUI.Count > 0;
        // Cleared first: what a hook opens meanwhile stays known.
        fullScreenUI.Clear();
        ipadMaskUI.Clear();
        highFpsUI.Clear();
        foreach (var (name, panel) in uiDict.ToArray())
        {
            if (destroy) Drop(uiDict, name, panel);
            if (panel == null) continue;
            if (name == UIPanelName.PANEL_LOADING) loadingPanel = panel;
            else if (destroy) Objects.DestroyNow(panel.Object);
            else panel.SetVisible(false);
        }
        // A hook may have asked again for one whose turn was still to come.
        foreach (var panels in (ReadOnlySpan<Dictionary<string, IPanel>>)[fullScreenUI, ipadMaskUI, highFpsUI])
            foreach (var (name, panel) in panels)
                if (panel == null || !panel.IsVisible()) panels.Remove(name);
        if (fullScreenUI.Count == 0) IsOpenMainCamera(true);
        IsOpenIpadMask(ipadMaskUI.Count > 0);
        if (hadHighFps && highFpsUI.Count == 0) UseHighFps(false);
    }

    /// <summary>Destroys the panels that wait for the next scene.</summary>
    public void ClearHidePanelList(object? param)
    {
        foreach (var panel in TakeHidden())
            if (panel != null) Objects.DestroyNow(panel.Object);
    }

    public IPanel? GetPanel(string name) => uiDict.GetValueOrDefault(name).OrNull();
    public bool IsShowPanel(string name) => GetPanel(name)?.IsVisible() ?? false;
    public bool IsOpenHighFpsUI() => highFpsUI.Count > 0;
    public void ResetOrder() => order.Reset();

    /// <summary>Forgets a destroyed panel.</summary>
    /// <param name="owner">Only the entries of this one: the name may have passed to another.</param>
    public void ClearPanel(string name, IPanel? owner = null)
    {
        Drop(uiDict, name, owner);
        if (Drop(fullScreenUI, name, owner) && fullScreenUI.Count == 0) IsOpenMainCamera(true);
        if (Drop(ipadMaskUI, name, owner) && ipadMaskUI.Count == 0) IsOpenIpadMask(false);
        else UpdateIPadMaskPanel();
        if (Drop(highFpsUI, name, owner) && highFpsUI.Count == 0) UseHighFps(false);
    }

    // The steps of a change of scene.
    public void CheckLoadingAutoHide()
    {
        foreach (var (name, panel) in uiDict.ToArray())
        {
            if (panel == null || !panel.isAutoOpenAfterLoading || !panel.IsVisible()) continue;
            UGUIRoot.Inst.SetHideParent(panel);
            hidePanelList.Add(panel);
            Drop(uiDict, name, panel);
            panel.Succeeds(nameof(panel.OnLoadingAutoHide), panel.OnLoadingAutoHide);
        }
    }

    public void CheckLoadingAutoRefresh()
    {
        foreach (var panel in hidePanelList.ToArray())
            if (panel != null && panel.isAutoOpenAfterLoading) panel.Succeeds(nameof(panel.OnLoadingAutoRefresh), panel.OnLoadingAutoRefresh);
    }

    public void CheckLoadingAutoShow()
    {
        order.Reset();
        foreach (var panel in TakeHidden())
        {
            if (panel == null) continue;
            if (!panel.isAutoOpenAfterLoading || GetPanel(panel.panelKey) != null)
            {
                Objects.Destroy(panel.Object);
                continue;
            }
            UGUIRoot.Inst.SetShowParent(panel);
            uiDict[panel.panelKey] = panel;
            order.Keep(panel);
            panel.Succeeds(nameof(panel.OnLoadingAutoShow), panel.OnLoadingAutoShow);
            if (!IsStillOpen(panel)) continue;
            CheckHighFps(panel);
            CheckPanelOpen(panel);
        }
    }

    public static void UseHighFps(bool isUse)
    {
        if (isUse) QualityManager.SwitchToHighFps();
        else if (!PLAYER.isFindPathInServer) QualityManager.SwitchToDefaultFps();
    }

    /// <summary>Shows the world and the main interface, or hides them behind a panel that fills the screen.</summary>
    public void IsOpenMainCamera(bool isOpen)
    {
        var cameras = CameraController.Inst;
        if (cameras == null || cameras.CurCamera == null || cameras.CurCamera.mainCamera == null) return;
        UI.ChangeMainUIPos(isOpen, false);
        cameras.CurCamera.mainCamera.Enabled = isOpen;
        if (highFpsUI.Count == 0) UseHighFps(!isOpen);
    }

    public void IsOpenIpadMask(bool isOpen)
    {
        if (isOpenIpadMask) EventManager.Dispatch(isOpen ? EventConst.OPEN_UI : EventConst.CLOSE_UI, UIPanelName.IPAD_MASK);
    }

    public void CheckPanelOpen(IPanel panel)
    {
        if (panel == null || !panel.IsVisible()) return;
        if (panel.isFullScreen && fullScreenUI.TryAdd(panel.panelKey, panel)) IsOpenMainCamera(false);
        if (panel.isIPadMask)
        {
            ipadMaskUI.TryAdd(panel.panelKey, panel);
            IsOpenIpadMask(true);
        }
        UpdateIPadMaskPanel();
    }

    public void CheckPanelClose(IPanel panel)
    {
        if ((fullScreenUI.Remove(panel.panelKey) || panel.isFullScreen) && fullScreenUI.Count == 0) IsOpenMainCamera(true);
        // The mask itself comes through here, too.
        if (!ipadMaskUI.Remove(panel.panelKey)) return;
        if (ipadMaskUI.Count > 0) UpdateIPadMaskPanel();
        else IsOpenIpadMask(false);
    }

    /// <summary>Lays the mask over the uppermost panel that needs it.</summary>
    public void UpdateIPadMaskPanel()
    {
        var mask = GetPanel(UIPanelName.IPAD_MASK);
        if (mask == null) return;
        IPanel? top = null;
        foreach (var panel in ipadMaskUI.Values)
            if (panel != null && panel.GetPanelDepth() > (top == null ? 0 : top.GetPanelDepth())) top = panel;
        if (top == null) return;
        mask.SetPanelDepth(top.GetPanelDepth());
        UGUIRoot.Put(mask, top.isOverlayPanel ? UGUIOverlayRoot.Inst.PanelContainer : UGUIRoot.Inst.PanelContainer);
        // Of equal depths the later sibling lies above.
        mask.Transform.SetAsLastSibling();
    }

    /// <summary>Its own hook may have closed or destroyed it, or ended the scene.</summary>
    bool IsStillOpen(IPanel panel) => panel != null && panel.IsVisible() && GetPanel(panel.panelKey) == panel;

    static bool ReadRequest(object? param, out string name, out object? openParam)
    {
        (name, openParam) = ("", null);
        if (param is string plain) name = plain;
        else if (param is UIParams request) (name, openParam) = (request.name, request.param);
        else if (param is LuaTable table)
        {
            using (table)
                if (table.ToArray() is [{ } first, .. var rest]) (name, openParam) = (first.ToString()!, rest.Length > 0 ? rest[0] : null);
        }
        return !string.IsNullOrEmpty(name);
    }

    /// <returns>Whether there was one.</returns>
    static bool Drop(Dictionary<string, IPanel> panels, string name, IPanel? owner) =>
        panels.TryGetValue(name, out var panel) && (owner is null || ReferenceEquals(panel, owner)) && panels.Remove(name);

    void MeasureScreen()
    {
        if (screenResolutionRatio >= 0) return;
        var size = UGUIRoot.Inst.Root.Size;
        screenResolutionRatio = size.X / size.Y;
        isOpenIpadMask = screenResolutionRatio - 1.6f <= 0.0001f;
    }

    IPanel? Find(string name)
    {
        if (name == UIPanelName.PANEL_LOADING && GetPanel(name) == null && loadingPanel != null) uiDict[name] = loadingPanel;
        return GetPanel(name);
    }

    // Known before its first hook runs, so that the hook can close it.
    IPanel? Create(string name)
    {
        var panel = UIFactory.GetPanel(name);
        if (panel == null)
        {
            EngineLog.Error($"[UIManager OpenUI] there is no panel {name}");
            return null;
        }
        uiDict[name] = panel;
        if (panel.isOverlayPanel) UGUIRoot.Put(panel, UGUIOverlayRoot.Inst.PanelContainer);
        else panel.Transform.SetParent(UGUIRoot.Inst.PanelContainer, false);
        return panel;
    }

    void CheckHighFps(IPanel panel)
    {
        if (panel.isHighFpsPanel && highFpsUI.TryAdd(panel.panelKey, panel)) UseHighFps(true);
    }

    IPanel[] TakeHidden()
    {
        var hidden = hidePanelList.ToArray();
        hidePanelList.Clear();
        return hidden;
    }
}
