using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;

namespace Gallery.World;

/// <summary>A name and a life bar over someone's head, placed after everything has moved.</summary>
public sealed class NameTag : Script
{
    public static readonly Vector3 Head = new(0, 2.1f, 0);

    public Transform? Owner;
    public Camera? Eye;
    /// <summary>0 to 1.</summary>
    public Slider? Life;
    /// <summary>From the owner's feet.</summary>
    public Vector3 Above = Head;

    protected override void OnLateUpdate()
    {
        if (!Owner.Exists() || !Eye.Exists()) return;
        var head = Eye.WorldToScreen(Owner.Position + Above);
        var rect = (RectTransform)Transform;
        if (((RectTransform)Transform.Parent!).ScreenToLocal(new(head.X, head.Y), rect.Object.GetInParents<Canvas>()!.EventCamera, out var at))
            rect.LocalPosition = new Vector3(at, 0);
    }
}
