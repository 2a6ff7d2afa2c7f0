/// <summary>Zooms a large picture with two fingers or the wheel and leaves one finger to its scroll view.</summary>
public class GestureScaleTool : Script, IBeginDragHandler, IDragHandler, IEndDragHandler
{
    public float scaleMin = 0.35f;
    /// <summary>From here on details are shown.</summary>
    public float scaleMid = 0.5f;
    public float scaleMax = 1.5f;
    /// <summary>What is zoomed.</summary>
    public RectTransform? mRectTransform;
    /// <summary>Holds effects whose scale follows.</summary>
    public RectTransform? effNode;
    public ScrollRectDrag? mScrollRect;

    [Unbuilt] public void SetIsOpen(bool isOpen) { }
    public void SetScale(float scaleRatio) => Transform.LocalScale = new Vector3(scaleRatio, scaleRatio, 1);
    public float GetNewScale() => Transform.LocalScale.X;
    [Unbuilt] public void SetContentPivot(float x, float y) { }
    [Unbuilt] public void ResetState() { }

    [Unbuilt] public void OnBeginDrag(PointerEvent eventData) { }
    [Unbuilt] public void OnDrag(PointerEvent eventData) { }
    [Unbuilt] public void OnEndDrag(PointerEvent eventData) { }
}
