/*
 * Keeps two flags, pointer over and pressed, and turns them together with IsUsable into a tint or
 * a sprite. The pointer methods change a flag and then call ShowState, and so do the property
 * setters while the control runs. A left press on a usable control also selects its object;
 * derived controls call the base method first and then add their own handling.
 */
using Platform.Core;

namespace Platform.Interface;

/// <summary>A control that shows whether it can be used, is pointed at or pressed, and can have the keys.</summary>
public abstract class Selectable : Script, IPointerDownHandler, IPointerUpHandler, IPointerEnterHandler, IPointerExitHandler, ISelectHandler
{
    bool isOver, isPressed;

    public bool Interactable { get; set => Set(ref field, value); } = true;
    /// <summary>What shows the state; the object's own graphic unless set.</summary>
    public Graphic? TargetGraphic { get => field.OrNull(); set => Set(ref field, value); }
    public LookChange LookChange { get; set => Set(ref field, value); } = LookChange.Tint;
    public TintState Tints { get; set => Set(ref field, value); } = TintState.Default;
    public SpriteState SpriteState { get; set => Set(ref field, value); }

    /// <summary>Running, usable, and no group around it says otherwise.</summary>
    public bool IsUsable => IsRunning && Interactable && CanvasGroup.AllowsInteraction(Transform);

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (e.Button != PointerButton.Left || !IsUsable) return;
        InterfaceEvents.Select(Object);
        isPressed = true;
        ShowState();
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        // Not tied to a button or to IsUsable, so a control that was disabled while held does not
        // stay pressed.
        isPressed = false;
        ShowState();
    }

    public virtual void OnPointerEnter(PointerEvent e)
    {
        isOver = true;
        ShowState();
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        isOver = false;
        ShowState();
    }

    public virtual void OnSelect(PointerEvent e) { }

    protected internal override void OnEnable()
    {
        // The exit or release may never have arrived while the control was off, so old flags are
        // dropped and the look is set without a fade.
        isOver = isPressed = false;
        ShowState(true);
    }

    protected internal override void OnDisable()
    {
        if (InterfaceEvents.Selected == Object) InterfaceEvents.Select(null);
    }

    /// <summary>
    /// The first match wins: disabled, pressed, highlighted, normal. A control held while the
    /// pointer has left it therefore still looks pressed. For sprites, normal is null, which takes
    /// the override away.
    /// </summary>
    protected internal void ShowState(bool atOnce = false)
    {
        if ((TargetGraphic ?? Object.Get<Graphic>()) is not { } graphic) return;
        var usable = IsUsable;
        if (LookChange == LookChange.Tint)
            TintFades.Begin(graphic, !usable ? Tints.Disabled : isPressed ? Tints.Pressed : isOver ? Tints.Highlighted : Tints.Normal, atOnce);
        else if (LookChange == LookChange.Sprites && graphic is Image image)
            image.OverrideSprite = !usable ? SpriteState.Disabled : isPressed ? SpriteState.Pressed : isOver ? SpriteState.Highlighted : null;
    }

    /// <summary>
    /// Stores first, so ShowState sees the new value. Before the control runs nothing is drawn;
    /// OnEnable does that.
    /// </summary>
    void Set<T>(ref T field, T value)
    {
        field = value;
        if (Object is not null && IsRunning) ShowState();
    }
}
