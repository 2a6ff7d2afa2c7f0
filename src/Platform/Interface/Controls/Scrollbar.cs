using System;
using System.Numerics;
using Platform.Core;

namespace Platform.Interface;

/// <summary>Shows which part of something is seen; its handle fills the track by that share.</summary>
public sealed class Scrollbar : Selectable, IInitializePotentialDragHandler, IBeginDragHandler, IDragHandler
{
    // Of the handle, in widths of the track: a long list would leave nothing to take hold of.
    const float LeastLength = 2;

    // The pointer's place on the handle, from its lower end, as a share of the track.
    float grip;

    public Direction Direction { get; set; }
    public RectTransform? Handle { get => field.OrNull(); set; }
    /// <summary>Of the handle, 0 to 1; it never gets too short to be seen.</summary>
    public float Size
    {
        get;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (field == value) return;
            field = value;
            Show();
        }
    } = 0.2f;

    /// <summary>0 to 1.</summary>
    public float Value
    {
        get;
        set
        {
            if (field == value || float.IsNaN(value)) return;
            field = value;
            Show();
            if (Object is not null && IsRunning) OnChanged.Raise(value);
        }
    }

    public Signal<float> OnChanged { get; } = new();

    public void OnInitializePotentialDrag(PointerEvent e) => e.UsesDragThreshold = false;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (e.Button != PointerButton.Left || !IsUsable || !TryShare(e, out var at)) return;
        var start = Start;
        // Beside the handle: its middle comes to the pointer.
        grip = at >= start && at <= start + Length ? at - start : Length / 2;
        Follow(at);
    }

    public void OnBeginDrag(PointerEvent e) { }

    public void OnDrag(PointerEvent e)
    {
        if (e.Button == PointerButton.Left && IsUsable && TryShare(e, out var at)) Follow(at);
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Show();
    }

    float Start => (Direction.IsReversed() ? 1 - Math.Clamp(Value, 0, 1) : Math.Clamp(Value, 0, 1)) * (1 - Length);

    float Length
    {
        get
        {
            if (Handle?.Parent is not RectTransform track) return Size;
            var (length, width) = Direction.IsVertical() ? (track.Size.Y, track.Size.X) : (track.Size.X, track.Size.Y);
            return length > 0 ? Math.Clamp(LeastLength * width / length, Size, 1) : Size;
        }
    }

    bool TryShare(PointerEvent e, out float share)
    {
        share = 0;
        if (Handle?.Parent is not RectTransform track || !track.ScreenToLocal(e.Position, e.PressCamera, out var p)) return false;
        var part = (p - track.Rect.Min) / Vector2.Max(new Vector2(1e-3f), track.Size);
        share = Direction.IsVertical() ? part.Y : part.X;
        return true;
    }

    void Follow(float at)
    {
        if (Length >= 1) return;
        var value = Math.Clamp((at - grip) / (1 - Length), 0, 1);
        Value = Direction.IsReversed() ? 1 - value : value;
    }

    void Show()
    {
        if (Object is null || Handle is not { } handle) return;
        var start = Start;
        var vertical = Direction.IsVertical();
        handle.AnchorMin = vertical ? new Vector2(0, start) : new Vector2(start, 0);
        handle.AnchorMax = vertical ? new Vector2(1, start + Length) : new Vector2(start + Length, 1);
    }
}
