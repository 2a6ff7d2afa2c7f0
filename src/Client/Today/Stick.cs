/*
 * Turns a drag into a direction, kept in Way, and moves the child "Knob" to match; letting go sets
 * both back to zero.
 */
namespace Today;

/// <summary>Its knob follows the finger and comes back.</summary>
sealed class Stick : Script, IInitializePotentialDragHandler, IBeginDragHandler, IDragHandler, IEndDragHandler
{
    const float Reach = 51;

    /// <summary>Length 0 to 1.</summary>
    public Vector2 Way { get; private set; }

    public void OnInitializePotentialDrag(PointerEvent e) => e.UsesDragThreshold = false;
    public void OnBeginDrag(PointerEvent e) { }
    public void OnEndDrag(PointerEvent e) => Show(default);

    public void OnDrag(PointerEvent e)
    {
        var rect = (RectTransform)Transform;
        if (!rect.ScreenToLocal(e.Position, e.PressCamera, out var at)) return;
        var way = (at - rect.Rect.Center) / Reach;
        // 25.5 units from the centre give 0.5; 102 would give 2 and are cut to length 1, keeping
        // the direction.
        Show(way.LengthSquared() > 1 ? Vector2.Normalize(way) : way);
    }

    void Show(Vector2 way)
    {
        Way = way;
        ((RectTransform)Transform.Find("Knob")!).AnchoredPosition = way * Reach;
    }
}
