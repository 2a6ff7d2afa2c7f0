/*
 * Keeps an on/off state, shows it through a mark and passes changes on to listeners and to the
 * group. Clicks and assignments all end in Set, which stores the state before anyone else hears of
 * it. The toggle is a member of its group only while it runs: OnEnable joins and OnDisable leaves.
 */
using Platform.Core;

namespace Platform.Interface;

/// <summary>On or off. In a group at most one is on.</summary>
public sealed class Toggle : Selectable, IPointerClickHandler
{
    bool isOn;

    public bool IsOn { get => isOn; set => Set(value, true); }
    /// <summary>Seen only while it is on.</summary>
    public Graphic? Mark
    {
        get => field.OrNull();
        set
        {
            field = value;
            ShowMark();
        }
    }

    public ToggleGroup? Group
    {
        get => field.OrNull();
        set
        {
            field?.Members.Remove(this);
            field = value;
            Join();
        }
    }

    public Signal<bool> OnChanged { get; } = new();

    public void SetSilently(bool on) => Set(on, false);

    public void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButton.Left) Flip();
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        ShowMark();
        Join();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Group?.Members.Remove(this);
    }

    void Flip()
    {
        if (!IsUsable || isOn && Group is { AllowsNone: false }) return;
        IsOn = !isOn;
    }

    void Set(bool on, bool tell)
    {
        if (isOn == on) return;
        isOn = on;
        ShowMark();
        // While it does not run, only the state and the mark change; Join settles the group once
        // it is enabled.
        if (Object is null || !IsRunning) return;
        // The others raise their own OnChanged before this one does, even when this one was set
        // silently.
        if (on) Group?.TurnOffOthers(this);
        if (tell) OnChanged.Raise(on);
    }

    void Join()
    {
        if (Object is null || !IsRunning || Group is not { } group || group.Members.Contains(this)) return;
        group.Members.Add(this);
        if (isOn) group.TurnOffOthers(this);
    }

    void ShowMark()
    {
        if (Mark is { } mark) mark.Enabled = isOn;
    }
}
