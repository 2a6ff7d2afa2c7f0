namespace Platform.Interface;

using System.Collections.Generic;
using Platform.Core;

/// <summary>Of the toggles that name it, only one is on.</summary>
public sealed class ToggleGroup : Component
{
    internal readonly List<Toggle> Members = [];

    /// <summary>The one that is on can be turned off by a click.</summary>
    public bool AllowsNone { get; set; }

    internal void TurnOffOthers(Toggle on)
    {
        for (int i = Members.Count - 1; i >= 0; i--)
            if (i < Members.Count && Members[i] != on) Members[i].IsOn = false;
    }
}
