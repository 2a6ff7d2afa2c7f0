/// <summary>The depth of each panel: its own from the table "UIDepth", else above all that were opened before it.</summary>
class PanelOrder
{
    const int First = 2000, Step = 25;

    int curOrder = First;

    public void Reset() => curOrder = First;

    public void Place(IPanel panel, string name)
    {
        var depth = panel.GetPanelDepth();
        if (uiDepthList?.Get(name) is { } row) depth = row.GetInt("depth");
        else if (depth != curOrder) depth = curOrder += Step;
        panel.SetPanelDepth(depth);
    }

    /// <summary>A panel that came back after a change of scene: later ones lie above it, also when a table gave it its depth.</summary>
    public void Keep(IPanel panel) => curOrder = Math.Max(curOrder, panel.GetPanelDepth());

    static DataList? uiDepthList => DataListManager.Inst.GetDataList("UIDepth");
}
