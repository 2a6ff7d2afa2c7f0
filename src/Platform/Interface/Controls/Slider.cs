/*
 * Holds a number between Min and Max and draws it through the anchors of Fill and Handle. Pointer
 * input becomes a share of the track in Follow and then a Value, and move events add a step to
 * Value. Both end in Set, which limits and rounds the number, ignores one that changes nothing,
 * then calls Show and raises OnChanged. Changing a limit sends the current value through Set
 * again.
 */
using System;
using System.Numerics;
using Platform.Core;

namespace Platform.Interface;

/// <summary>A value between two others, shown by a bar, a handle or both.</summary>
public sealed class Slider : Selectable, IInitializePotentialDragHandler, IDragHandler, IMoveHandler
{
    float value;
    // From the handle's middle to where it was taken.
    float grip;

    public float Min { get; set => Limit(ref field, value); }
    public float Max { get; set => Limit(ref field, value); } = 1;
    public bool WholeNumbers { get; set; }
    public Direction Direction { get; set; }
    /// <summary>Grows with the value inside its parent.</summary>
    public RectTransform? Fill { get => field.OrNull(); set; }
    /// <summary>Moves inside its parent.</summary>
    public RectTransform? Handle { get => field.OrNull(); set; }
    public Signal<float> OnChanged { get; } = new();

    public float Value { get => value; set => Set(value, true); }
    /// <summary>0 to 1.</summary>
    [NotStored] public float Share { get => Max > Min ? (value - Min) / (Max - Min) : 0; set => Value = Min + (Max - Min) * value; }

    public void SetSilently(float to) => Set(to, false);

    /// <summary>
    /// A press on the handle only notes the offset from its middle, so the value does not jump; a
    /// press elsewhere on the track brings the handle's middle to the pointer.
    /// </summary>
    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (e.Button != PointerButton.Left || !IsUsable || Track is not { } track) return;
        grip = 0;
        if (Handle is { } handle && handle.Contains(e.Position, e.PressCamera) && handle.ScreenToLocal(e.Position, e.PressCamera, out var p))
            grip = Direction.IsVertical() ? p.Y - handle.Rect.Center.Y : p.X - handle.Rect.Center.X;
        else Follow(track, e);
    }

    public void OnInitializePotentialDrag(PointerEvent e) => e.UsesDragThreshold = false;

    public void OnDrag(PointerEvent e)
    {
        if (e.Button == PointerButton.Left && IsUsable && Track is { } track) Follow(track, e);
    }

    public void OnMove(PointerEvent e)
    {
        var way = Direction.IsVertical() ? e.Direction.Y : e.Direction.X;
        // Whole numbers step by one because a tenth of the range could be rounded away: from 0 to
        // 5 it is 0.5, and 2.5 rounds back to 2.
        if (IsUsable && way != 0) Value += way * (Direction.IsReversed() ? -1 : 1) * (WholeNumbers ? 1 : (Max - Min) / 10);
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Show();
    }

    /// <summary>
    /// Null when there is neither handle nor fill, or no rectangle around it; the pointer then
    /// changes nothing.
    /// </summary>
    RectTransform? Track => (Handle ?? Fill)?.Parent as RectTransform;

    void Follow(RectTransform track, PointerEvent e)
    {
        if (!track.ScreenToLocal(e.Position, e.PressCamera, out var p)) return;
        // On a track from -100 with a width of 200, a pointer at 60 with a grip of 10 gives 150 /
        // 200 = 0.75, or 0.25 when reversed.
        var share = Direction.IsVertical() ? (p.Y - grip - track.Rect.Y) / Math.Max(1e-3f, track.Rect.Height) : (p.X - grip - track.Rect.X) / Math.Max(1e-3f, track.Rect.Width);
        Share = Math.Clamp(Direction.IsReversed() ? 1 - share : share, 0, 1);
    }

    /// <summary>
    /// Lowering Max from 10 to 5 turns a value of 8 into 5 and reports it. A value of 5 stays, but
    /// its share goes from 0.5 to 1, hence the Show in either case.
    /// </summary>
    void Limit(ref float field, float to)
    {
        if (field == to) return;
        field = to;
        if (Object is not null && IsRunning) Set(value, true);
        Show();
    }

    /// <summary>
    /// The upper bound is never below Min, since Math.Clamp throws on crossed limits, which setting
    /// Min before Max can cause for a moment.
    /// </summary>
    void Set(float to, bool tell)
    {
        // Templates and copies may give the value before its limits.
        if (Object is not null && IsRunning) to = Math.Clamp(to, Min, Math.Max(Min, Max));
        if (WholeNumbers) to = MathF.Round(to);
        // A stored NaN would spoil the share and the anchors.
        if (to == value || float.IsNaN(to)) return;
        value = to;
        Show();
        if (tell && Object is not null && IsRunning) OnChanged.Raise(value);
    }

    void Show()
    {
        if (Object is null) return;
        // Before the slider runs, the value may still lie outside its limits.
        var share = Math.Clamp(Share, 0, 1);
        bool vertical = Direction.IsVertical(), reversed = Direction.IsReversed();
        if (reversed) share = 1 - share;
        if (Fill is { } fill)
        {
            // A reversed fill grows from the far end: a share of 0.3 covers 0.7 to 1.
            float low = reversed ? share : 0, high = reversed ? 1 : share;
            fill.AnchorMin = vertical ? new Vector2(0, low) : new Vector2(low, 0);
            fill.AnchorMax = vertical ? new Vector2(1, high) : new Vector2(high, 1);
        }
        if (Handle is { } handle)
        {
            // Only the anchors along the slider's direction change; those across it keep what the
            // layout gave them.
            handle.AnchorMin = vertical ? handle.AnchorMin with { Y = share } : handle.AnchorMin with { X = share };
            handle.AnchorMax = vertical ? handle.AnchorMax with { Y = share } : handle.AnchorMax with { X = share };
        }
    }
}
