/// <summary>The depth of each panel: its own from the table "UIDepth", else above all that were opened before it.</summary>
class PanelOrder
{
    const int First = 2000, Step = 25;

    public int Current { get; private set; } = First;

    public void Reset() => Current = First;

    public void Place(IPanel panel, string name)
    {
        var depth = panel.GetPanelDepth();
        if (FixedDepth(name) is { } row) depth = row.GetInt("depth");
        else if (depth != Current) depth = Current += Step;
        panel.SetPanelDepth(depth);
    }

    /// <summary>A panel that kept its depth over a change of scene: later ones lie above it.</summary>
    public void Keep(IPanel panel)
    {
        if (FixedDepth(panel.panelKey) == null) Current = Math.Max(Current, panel.GetPanelDepth());
    }

    static Data? FixedDepth(string name) => DataListManager.Inst.GetData("UIDepth", name);
}
