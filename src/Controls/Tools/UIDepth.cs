/// <summary>Sorts a canvas, or all renderers of an effect, relative to the canvas above it.</summary>
public class UIDepth : Script
{
    public int startOrder;
    /// <summary>Relative to <see cref="startOrder"/>.</summary>
    public int order;
    /// <summary>Off: an effect, whose renderers are sorted.</summary>
    public bool isUI = true;
    public bool overrideSorting = true;

    public int Order
    {
        get => order;
        set
        {
            order = value;
            RefreshDepth();
        }
    }

    public bool OverrideSorting
    {
        get => overrideSorting;
        set
        {
            overrideSorting = value;
            RefreshDepth();
        }
    }

    [Unbuilt] public void RefreshDepth() { }
    /// <summary>Takes the start from the nearest canvas above.</summary>
    [Unbuilt] public void RefreshStartOrder() { }
    public void SetStartOrder(int order) => startOrder = order;
    public void SetUIDepthState(bool state) { }
}
