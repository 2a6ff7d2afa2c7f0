namespace Platform.Interface;

using Platform.Objects;

/// <summary>Of the toggles that name it, only one is on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>The one that is on can be turned off by a click.</summary>
    public bool AllowsNone { get; set; }

    internal void TurnOffOthers(Toggle on)
    {
        foreach (Toggle toggle in Objects.FindComponents<Toggle>())
            if (toggle != on && toggle.Group == this) toggle.IsOn = false;
    }
}
