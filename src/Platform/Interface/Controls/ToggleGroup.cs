using System.Collections.Generic;
using Platform.Core;

namespace Platform.Interface;

/// <summary>Of the toggles that name it, only one is on.</summary>
public sealed class ToggleGroup : Component
{
    internal readonly List<Toggle> Members = [];

    /// <summary>The one that is on can be turned off by a click.</summary>
    public bool AllowsNone { get; set; }

    internal void TurnOffOthers(Toggle on)
    {
        for (var i = Members.Count - 1; i >= 0; i--)
            if (i < Members.Count && Members[i] != on) Members[i].IsOn = false;
    }
}
