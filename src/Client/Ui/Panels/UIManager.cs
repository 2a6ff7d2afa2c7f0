using CustomEventSystem;

/// <summary>Opens, closes, orders and remembers the panels. Whoever wants one sends an event.</summary>
public class UIManager
{
    static UIManager? inst;

    readonly Dictionary<string, IPanel> uiDict = [];
    readonly Dictionary<string, IPanel> highFpsUI = [];

    public static UIManager Inst => inst ??= new UIManager();

    /// <summary>The screen is so narrow that panels get masked sides.</summary>
    public bool isOpenIpadMask { get; private set; }

    public void Init()
    {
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
    [Unbuilt] public void OpenUI(object? param) { }
    /// <param name="param">The name.</param>
    [Unbuilt] public void CloseUI(object? param) { }
    /// <param name="param">True destroys them.</param>
    [Unbuilt] public void CloseAll(object? param) { }
    /// <summary>Destroys the panels that wait for the next scene.</summary>
    [Unbuilt] public void ClearHidePanelList(object? param) { }

    public IPanel? GetPanel(string name) => uiDict.GetValueOrDefault(name).OrNull();
    public bool IsShowPanel(string name) => GetPanel(name)?.IsVisible() ?? false;
    public bool IsOpenHighFpsUI() => highFpsUI.Count > 0;

    /// <summary>Forgets a destroyed panel.</summary>
    [Unbuilt] public void ClearPanel(string name) { }
    [Unbuilt] public void ResetOrder() { }

    // The steps of a change of scene.
    [Unbuilt] public void CheckLoadingAutoHide() { }
    [Unbuilt] public void CheckLoadingAutoRefresh() { }
    [Unbuilt] public void CheckLoadingAutoShow() { }

    [Unbuilt] public static void UseHighFps(bool isUse) { }
    [Unbuilt] public void IsOpenMainCamera(bool isOpen) { }
    [Unbuilt] public void IsOpenIpadMask(bool isOpen) { }
    [Unbuilt] public void CheckPanelOpen(IPanel panel) { }
    [Unbuilt] public void CheckPanelClose(IPanel panel) { }
    [Unbuilt] public void UpdateIPadMaskPanel() { }
}
