using System.Numerics;
using Platform.Core;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>Cuts everything below it to the shape of the graphic on the same object.</summary>
public sealed class Mask : Component, IHitFilter
{
    public bool ShowsGraphic
    {
        get;
        set
        {
            field = value;
            if (Object is not null && IsRunning) Mark();
        }
    } = true;

    public bool IsRaycastLocationValid(Vector2 screenPoint, Camera? eventCamera) => ((RectTransform)Transform).Contains(screenPoint, eventCamera);

    protected internal override void OnEnable() => Mark();
    protected internal override void OnDisable() => Mark();

    void Mark() => Canvas.Above(Transform)?.MarkOrder();
}
