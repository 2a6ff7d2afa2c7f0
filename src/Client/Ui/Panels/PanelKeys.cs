/// <summary>Leads the keys to the topmost panel: Tab through its content, then to what ends it; Enter to "Confirm", Escape to "Close" or "Cancel".</summary>
/// <remarks>A key clicks what a pointer there would hit, so masks, guidance and the wait panel hold against keys, too.</remarks>
public static class PanelKeys
{
    const string RingTemplate = "UI/Control/KeyRing";

    static readonly string[] ends = ["Confirm", "Cancel", "Close", "Quit"];

    static SceneObject? ring;

    static PanelKeys()
    {
        // Both come after the interface's own keys: it is asked first, so that it has hung in its steps.
        _ = InterfaceEvents.Enabled;
        FrameLoop.Add(FramePhase.Input, Step);
        FrameLoop.Add(FramePhase.LateUpdate, ShowChosen);
        Statics.Reset(typeof(PanelKeys));
    }

    /// <summary>In this frame.</summary>
    public static bool IsEscapeUsed { get; private set; }

    public static void Begin()
    {
        InterfaceKeys.Area = static () => Topmost().OrNull()?.Object;
        InterfaceKeys.Rank = Rank;
    }

    static void Step()
    {
        IsEscapeUsed = false;
        var input = Screen.Input;
        if (input.WentDown(Key.Escape) && VideoPlayerManager.TakeEscape())
        {
            IsEscapeUsed = true;
            return;
        }
        if (InterfaceKeys.Area == null || !InterfaceEvents.Enabled) return;
        if (input.Confirms && !InterfaceKeys.IsUsed(Key.Enter)) Click("Confirm");
        if (input.WentDown(Key.Escape)) IsEscapeUsed = InterfaceKeys.IsUsed(Key.Escape) || CustomDropdown.CloseOpen() || Click("Close", "Cancel");
    }

    /// <summary>The one that the player has to do with.</summary>
    public static IPanel? Topmost()
    {
        IPanel? top = null;
        foreach (var panel in UIManager.Inst.Panels)
        {
            if (panel == null || !panel.IsVisible() || panel.panelKey is UIPanelName.IPAD_MASK or UIPanelName.PANEL_JOYSTICK || LetsThrough(panel)) continue;
            if (top == null || IsAbove(panel, top)) top = panel;
        }
        return top;
    }

    // In a battle the wait panel takes no touch.
    static bool LetsThrough(IPanel panel) => panel.panelKey == UIPanelName.PANEL_WAIT && panel.Object.Get<NoDrawingRayCast>() is { TakesHits: false };

    // Nobody is led to what can't be seen.
    static int? Rank(SceneObject control) => !control.AllInChildren<Graphic>().Exists(static part => part is not NoDrawingRayCast) ? null
        : control.Name.Split('_') is [_, var key, ..] ? Array.IndexOf(ends, key) : -1;

    static bool IsAbove(IPanel a, IPanel b) =>
        a.isOverlayPanel != b.isOverlayPanel ? a.isOverlayPanel : a.GetPanelDepth() > b.GetPanelDepth();

    /// <returns>False when the panel has no such element.</returns>
    static bool Click(params ReadOnlySpan<string> keys)
    {
        if (Find(keys) is not { } part) return false;
        InterfaceKeys.Click(part.RectTransform);
        return true;
    }

    static Graphic? Find(params ReadOnlySpan<string> keys)
    {
        var panel = Topmost();
        if (panel == null) return null;
        foreach (var part in panel.Object.AllInChildren<Graphic>())
            if (part.TakesHits && part.Name.Split('_') is [_, var key, ..] && keys.Contains(key)) return part;
        return null;
    }

    // It lies on what Enter will click, so that whatever cuts that one cuts the ring as well.
    static void ShowChosen()
    {
        var chosen = InterfaceKeys.Chosen.OrNull() ?? (InterfaceKeys.GoesOn ? Find("Confirm")?.Object : null);
        if (ring != null && chosen != null && ring.Transform.Parent == chosen.Transform) return;
        if (ring != null) Objects.DestroyNow(ring);
        if (chosen == null) return;
        var template = ResManager.Inst.ResLoad<SceneObject>(RingTemplate);
        if (template == null) return;
        ring = Objects.Copy(template, chosen.Transform);
        var view = chosen.GetInParents<ScrollRectDrag>();
        if (view == null) return;
        // Rows fill the width of their list, which cuts whatever stands out.
        ((RectTransform)ring.Transform).SizeDelta = default;
        view.BringIntoView((RectTransform)chosen.Transform);
    }
}
