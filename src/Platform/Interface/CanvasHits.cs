using Platform.Core;

namespace Platform.Interface;

/// <summary>Beside a canvas: its graphics can be hit by pointers. Each canvas needs its own.</summary>
public sealed class CanvasHits : Component
{
    protected internal override void OnEnable() => Canvas.Above(Transform)?.MarkOrder();
    protected internal override void OnDisable() => Canvas.Above(Transform)?.MarkOrder();
}
