using System.Numerics;
using Platform.Core;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>Cuts everything below it to its rectangle. Costs no draw call, so lists should prefer it to <see cref="Mask"/>.</summary>
public sealed class RectMask : Component, IHitFilter
{
    public bool IsRaycastLocationValid(Vector2 screenPoint, Camera? eventCamera) => ((RectTransform)Transform).Contains(screenPoint, eventCamera);

    protected internal override void OnEnable() => Mark();
    protected internal override void OnDisable() => Mark();
    protected internal override void OnRectChanged() => Mark();

    void Mark() => Canvas.Above(Transform)?.MarkOrder();
}
