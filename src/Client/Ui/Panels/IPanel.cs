/// <summary>A screen: the component on the root of its template. Scripts open and close it by event, through <see cref="UIManager"/>.</summary>
public class IPanel : Script
{
    /// <summary>It counts as open.</summary>
    [NotStored] public bool m_isVisible;
    /// <summary>Hides the world and the main interface while it is open.</summary>
    public bool isFullScreen;
    /// <summary>Gets masked sides on nearly square screens.</summary>
    public bool isIPadMask;
    /// <summary>Asks for the high frame rate while it is open.</summary>
    public bool isHighFpsPanel;
    /// <summary>Survives a change of scene and opens again after it.</summary>
    public bool isAutoOpenAfterLoading;
    /// <summary>Lies under the overlay root.</summary>
    public bool isOverlayPanel;
    /// <summary>Of the last request to open it.</summary>
    [NotStored] public object? openUIParam;
    /// <summary>The name by which the manager knows it.</summary>
    [NotStored] public string panelKey = "";

    UIDepth? uiDepth;

    public void SetOpenUIParam(object? param) => openUIParam = param;
    public bool IsVisible() => m_isVisible;
    public void SetPanelKey(string key) => panelKey = key;
    public string GetPanelKey() => panelKey;
    public int GetPanelDepth() => uiDepth.OrNull()?.order ?? 0;
    public void SetHide(bool isHide) => Object.SetActive(!isHide);
    public void SetVisible(bool isVisible) => SetVisible(isVisible, false);

    /// <param name="isForced">Also when nothing changes.</param>
    public void SetVisible(bool isVisible, bool isForced)
    {
        if (isVisible == m_isVisible && !isForced) return;
        m_isVisible = isVisible;
        if (isVisible) Show();
        else Hide();
    }

    public void SetPanelDepth(int depth)
    {
        if (uiDepth == null)
        {
            uiDepth = Object.GetOrAdd<UIDepth>();
            uiDepth.isUI = true;
        }
        uiDepth.Order = depth;
        RefreshAllChildrenDepth();
        Succeeds(nameof(OnSetDepth), OnSetDepth);
    }

    /// <summary>Canvases and effects inside keep their places relative to the panel.</summary>
    public void RefreshAllChildrenDepth()
    {
        foreach (var depth in Object.AllInChildren<UIDepth>(true))
        {
            if (depth.Name == Name) continue;
            depth.RefreshStartOrder();
            depth.RefreshDepth();
        }
    }

    protected override void OnCreate() => OnAwake();

    protected override void OnDestroy()
    {
        if (!string.IsNullOrEmpty(panelKey)) UIManager.Inst.ClearPanel(panelKey, this);
    }

    protected virtual void OnAwake() { }
    protected virtual void OnOpen(object? param) { }
    protected virtual void OnClose() { }
    protected virtual void OnSetDepth() { }
    public virtual void CloseAll() => SetVisible(false);
    // Around a change of scene, for panels that stay open over it.
    public virtual void OnLoadingAutoHide() { }
    public virtual void OnLoadingAutoShow() { }
    public virtual void OnLoadingAutoRefresh() { }

    /// <summary>A hook that fails costs its own work and a line in the log, not the work of whoever calls it.</summary>
    internal bool Succeeds(string hook, Action call)
    {
        try
        {
            call();
            return true;
        }
        catch (Exception e)
        {
            EngineLog.Error($"[{panelKey} {hook}] {e}");
            return false;
        }
    }

    void Show()
    {
        SetHide(false);
        Succeeds(nameof(OnOpen), () => OnOpen(openUIParam));
        if (this == null) return;
        Transform.SetAsLastSibling();
        if (PLAYER.IsUsingJoystick) PLAYER.DisableJoystick();
    }

    void Hide()
    {
        // The closing animation, which the script panel starts in OnClose, ends with the panel inactive.
        var script = Object.Get<Panel_Lua>();
        var isAnimated = script != null && script.luaBridge != null && script.animationMode != UIAnimationMode.None;
        if (!isAnimated) SetHide(true);
        if (!Succeeds(nameof(OnClose), OnClose) && this != null && !m_isVisible) SetHide(true);
    }
}
