/// <summary>Sorts a canvas, or all renderers of an effect, relative to the canvas above it.</summary>
public class UIDepth : Script
{
    public int startOrder;
    /// <summary>Relative to <see cref="startOrder"/>.</summary>
    public int order;
    /// <summary>Off: an effect, whose renderers are sorted.</summary>
    public bool isUI = true;
    public bool overrideSorting = true;
    /// <summary>Of the effect's renderers in its template.</summary>
    public List<int> originEffSortOrderList = [];

    // What these renderers bear on top of their own orders. Copies of a living effect bear it as well.
    [Stored] List<Renderer> raised = [];
    [Stored] int raisedBy;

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

    public void RefreshDepth()
    {
        if (isUI) RefreshCanvas();
        else RefreshEffect();
    }

    /// <summary>Takes the start from the nearest canvas above.</summary>
    public void RefreshStartOrder()
    {
        if (Transform.Parent == null) return;
        var above = GetCanvasInParentRecursive(Transform.Parent);
        startOrder = above == null ? 0 : above.SortingOrder;
    }

    public void SetStartOrder(int order) => startOrder = order;
    public void SetUIDepthState(bool state) { }

    /// <summary>Notes the orders that the effect's renderers have of themselves.</summary>
    public void GetOriginEffSort() => Note(Object.AllInChildren<Renderer>(true));

    /// <summary>The first on the object or above it.</summary>
    public static Canvas? GetCanvasInParentRecursive(Transform transform) => transform.Object.GetInParents<Canvas>();

    protected override void OnCreate()
    {
        if (!isUI) GetOriginEffSort();
    }

    protected override void OnStart()
    {
        RefreshStartOrder();
        RefreshDepth();
    }

    void RefreshCanvas()
    {
        var canvas = Object.Get<Canvas>();
        if (canvas == null)
        {
            canvas = Object.Add<Canvas>();
            // Without this nothing on it could be touched.
            Object.GetOrAdd<CanvasHits>();
        }
        canvas.OverrideSorting = overrideSorting;
        canvas.SortingOrder = startOrder + order;
    }

    void RefreshEffect()
    {
        var renderers = Object.AllInChildren<Renderer>(true);
        if (renderers.Count != originEffSortOrderList.Count) Note(renderers);
        for (var i = 0; i < renderers.Count; i++) renderers[i].SortingOrder = order + startOrder + originEffSortOrderList[i];
        (raised, raisedBy) = (renderers, order + startOrder);
    }

    void Note(List<Renderer> renderers)
    {
        originEffSortOrderList.Clear();
        foreach (var renderer in renderers)
            originEffSortOrderList.Add(renderer.SortingOrder - (raised.Contains(renderer) ? raisedBy : 0));
    }
}
