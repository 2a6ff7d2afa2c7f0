/*
 * Moves Content by changing its anchored position, whether a drag, the wheel, a scrollbar or the
 * Position setter asks for it. These paths end in Move, which drops the axis that is switched off,
 * and Overshoot tells how far an edge has been left bare. Each OnLateUpdate either measures the
 * drag's speed or lets Glide coast and spring back, then compares position and sizes with the last
 * ones it saw. Only a difference updates the bars and raises OnChanged. The settled flag lets a
 * content at rest skip Glide, so whatever may set it moving again must clear it.
 */
using System;
using System.Numerics;
using Platform.Core;

namespace Platform.Interface;

public enum ScrollLimit { None, Elastic, Clamped }

/// <summary>Moves its content inside a window when it is dragged, by the wheel and by scrollbars.</summary>
public sealed class ScrollView : Script, IInitializePotentialDragHandler, IBeginDragHandler, IDragHandler, IEndDragHandler, IScrollHandler
{
    // The share of an overshoot that is left after a second, and of the speed of a free content.
    const float Spring = 1e-4f, Friction = 0.135f;
    /// <summary>
    /// In units a second; a slower glide counts as standing still, since the friction alone would
    /// never bring it to zero.
    /// </summary>
    const float RestSpeed = 1;

    Vector2 pointerStart, contentStart, lastPosition, lastContent, lastView;
    bool dragging, settled;

    public RectTransform? Content { get => field.OrNull(); set; }
    /// <summary>The window; its own rectangle unless set.</summary>
    public RectTransform? Viewport { get => field.OrNull(); set; }
    public bool Horizontal { get; set; } = true;
    public bool Vertical { get; set; } = true;
    public ScrollLimit Limit { get; set; } = ScrollLimit.Elastic;
    public bool Inertia { get; set; } = true;
    /// <summary>Interface units for one step of the wheel.</summary>
    public float WheelStep { get; set; } = 60;
    public Scrollbar? HorizontalBar { get => field.OrNull(); set => Link(ref field, value, FollowHorizontal); }
    public Scrollbar? VerticalBar { get => field.OrNull(); set => Link(ref field, value, FollowVertical); }
    /// <summary>The new position, each part 0 to 1.</summary>
    public Signal<Vector2> OnChanged { get; } = new();
    /// <summary>Units a second.</summary>
    [NotStored]
    public Vector2 Velocity
    {
        get;
        set
        {
            field = value;
            settled = false;
        }
    }

    /// <summary>0 is the left or lower end, 1 the other.</summary>
    [NotStored]
    public Vector2 Position
    {
        // With 300 units of content in a view of 100, 200 are hidden; a content whose left edge
        // lies 50 before the view's gives 50 / 200 = 0.25. An axis with nothing hidden reports
        // left or top, where small content rests.
        get
        {
            if (Content is null) return default;
            Rect content = Bounds, view = View.Rect;
            Vector2 hidden = content.Size - view.Size, past = view.Min - content.Min;
            return new Vector2(hidden.X > 0.01f ? past.X / hidden.X : 0, hidden.Y > 0.01f ? past.Y / hidden.Y : 1);
        }
        set
        {
            if (Content is null) return;
            Rect content = Bounds, view = View.Rect;
            Vector2 hidden = Vector2.Max(Vector2.Zero, content.Size - view.Size), move = view.Min - value * hidden - content.Min;
            // Content that fits stays where it is.
            Move(new Vector2(hidden.X > 0 ? move.X : 0, hidden.Y > 0 ? move.Y : 0));
            Velocity = default;
        }
    }

    RectTransform View => Viewport ?? (RectTransform)Transform;
    /// <summary>
    /// In the view's own space, so that it can be compared with View.Rect. Callers must have
    /// checked Content.
    /// </summary>
    Rect Bounds => View.BoundsOf(Content!);

    public void StopMovement() => Velocity = default;

    public void OnInitializePotentialDrag(PointerEvent e)
    {
        // A press catches a gliding content even if no drag follows.
        if (e.Button == PointerButton.Left) Velocity = default;
    }

    public void OnBeginDrag(PointerEvent e)
    {
        if (e.Button != PointerButton.Left || !IsRunning || Content is null) return;
        if (!View.ScreenToLocal(e.Position, e.PressCamera, out pointerStart)) return;
        contentStart = Content.AnchoredPosition;
        dragging = true;
    }

    public void OnDrag(PointerEvent e)
    {
        if (!dragging || !IsRunning || Content is null || !View.ScreenToLocal(e.Position, e.PressCamera, out var p)) return;
        // Measured from where the drag began and not from the last event, so the resistance added
        // below does not build up and the content comes back with the pointer.
        Move(contentStart + p - pointerStart - Content.AnchoredPosition);
        var over = Overshoot();
        // Both cases first take the whole overshoot away; the elastic one puts the softened part
        // back.
        if (Limit == ScrollLimit.Clamped) Move(-over);
        else if (Limit == ScrollLimit.Elastic) Move(new Vector2(Rubber(over.X, View.Size.X), Rubber(over.Y, View.Size.Y)) - over);
    }

    public void OnEndDrag(PointerEvent e) => dragging = settled = false;

    public void OnScroll(PointerEvent e)
    {
        if (!IsRunning || Content is null) return;
        var wheel = e.ScrollDelta;
        // A view that moves only sideways takes the common wheel too.
        if (Horizontal && !Vertical && wheel.X == 0) wheel = new Vector2(-wheel.Y, 0);
        // A wheel Y of 1 moves the content by -60 at the default step. The overshoot is then
        // removed at once even for Elastic, so the wheel does not bounce.
        Move(new Vector2(wheel.X, -wheel.Y) * WheelStep);
        if (Limit != ScrollLimit.None) Move(-Overshoot());
        Velocity = default;
    }

    protected internal override void OnEnable()
    {
        HorizontalBar?.OnChanged.Add(FollowHorizontal);
        VerticalBar?.OnChanged.Add(FollowVertical);
        // NaN equals nothing, so the next OnLateUpdate is sure to refresh the bars and report the
        // position.
        lastPosition = new Vector2(float.NaN);
    }

    protected internal override void OnDisable()
    {
        HorizontalBar?.OnChanged.Remove(FollowHorizontal);
        VerticalBar?.OnChanged.Remove(FollowVertical);
        dragging = false;
        Velocity = default;
    }

    protected internal override void OnLateUpdate()
    {
        if (Content is null) return;
        var time = Time.UnscaledDelta;
        if (dragging)
        {
            // Blends a tenth of a second's worth of movement: at 60 frames a second each frame
            // counts for a sixth, so one jerky frame before release does not decide the throw. A
            // zero time would divide by zero.
            if (time > 0 && Inertia) Velocity = Vector2.Lerp(Velocity, (Content.AnchoredPosition - lastPosition) / time, Math.Min(1, time * 10));
        }
        else if (!settled) Glide(time);

        if (Content.AnchoredPosition == lastPosition && Content.Size == lastContent && View.Size == lastView) return;
        (lastPosition, lastContent, lastView) = (Content.AnchoredPosition, Content.Size, View.Size);
        // A moved or resized content may overshoot now, so Glide has to look again.
        settled = false;
        ShowBars();
        OnChanged.Raise(Position);
    }

    /// <summary>
    /// Powers of the elapsed time make the motion independent of the frame rate. An overshoot of
    /// 100 after 0.1 seconds keeps 1e-4^0.1, about 0.4 of itself, so the move is about -60.
    /// </summary>
    void Glide(float time)
    {
        Vector2 over = Limit == ScrollLimit.None ? default : Overshoot(), speed = Inertia ? Velocity : default;
        speed *= MathF.Pow(Friction, time);
        if (speed.Length() < RestSpeed) speed = default;
        var move = speed * time;
        for (var axis = 0; axis < 2; axis++)
        {
            if (over[axis] == 0) continue;
            // The spring alone rules an axis that is past its edge; a throw ends there instead of
            // running further out.
            speed[axis] = 0;
            move[axis] = Math.Abs(over[axis]) < 0.1f ? -over[axis] : over[axis] * (MathF.Pow(Spring, time) - 1);
        }
        Velocity = speed;
        Move(move);
        if (Limit == ScrollLimit.Clamped) Move(-Overshoot());
        // Has to come after Velocity is set, because that setter clears the flag.
        settled = speed == default && (Limit == ScrollLimit.None || Overshoot() == default);
    }

    void Move(Vector2 by)
    {
        if (!Horizontal) by.X = 0;
        if (!Vertical) by.Y = 0;
        if (by != default) Content!.AnchoredPosition += by;
    }

    // How far the content has left an edge bare. A content smaller than the view rests at the upper left.
    Vector2 Overshoot()
    {
        Rect content = Bounds, view = View.Rect;
        var x = content.X > view.X || content.Width <= view.Width ? content.X - view.X : Math.Min(0, content.Max.X - view.Max.X);
        var y = content.Max.Y < view.Max.Y || content.Height <= view.Height ? content.Max.Y - view.Max.Y : Math.Max(0, content.Y - view.Y);
        return new Vector2(Horizontal && Math.Abs(x) > 0.01f ? x : 0, Vertical && Math.Abs(y) > 0.01f ? y : 0);
    }

    // The further out, the heavier; never more than a view's length.
    static float Rubber(float over, float view) => (1 - 1 / (Math.Abs(over) * 0.55f / Math.Max(1, view) + 1)) * view * MathF.Sign(over);

    void ShowBars()
    {
        Vector2 position = Position, seen = View.Size / Vector2.Max(Vector2.One, Content!.Size);
        if (HorizontalBar is { } h) (h.Size, h.Value) = (seen.X, Math.Clamp(position.X, 0, 1));
        if (VerticalBar is { } v) (v.Size, v.Value) = (seen.Y, Math.Clamp(position.Y, 0, 1));
    }

    /// <summary>
    /// While running, the listener moves from the old bar to the new one, and NaN makes the next
    /// update fill the new bar in. Otherwise OnEnable does the subscribing.
    /// </summary>
    void Link(ref Scrollbar? field, Scrollbar? bar, Action<float> follow)
    {
        if (Object is not null && IsRunning)
        {
            field.OrNull()?.OnChanged.Remove(follow);
            bar.OrNull()?.OnChanged.Add(follow);
            lastPosition = new Vector2(float.NaN);
        }
        field = bar;
    }

    void FollowHorizontal(float to) => Follow(Position with { X = to });
    void FollowVertical(float to) => Follow(Position with { Y = to });

    // The bars also report what they were just told.
    void Follow(Vector2 to)
    {
        // ShowBars hands out clamped values, so the comparison clamps as well. With Y in range, a
        // content pulled to X -0.1 hears 0 from its bar, which is no difference; applying it would
        // snap the content back and end its motion.
        if (Vector2.Distance(Vector2.Clamp(Position, default, Vector2.One), to) > 1e-4f) Position = to;
    }
}
