using System;
using System.Collections.Generic;

namespace Gallery.Playing;

/// <summary>From the first picture through the first dungeon and back to town, as a newcomer finds the way.</summary>
public sealed class FirstEvening(Newcomer player)
{
    /// <summary>What was touched until the town was there.</summary>
    public IReadOnlyList<string> ClicksToTown { get; private set; } = [];

    public IEnumerable<Wait> Run()
    {
        yield return Until(UIPanelName.PANEL_LOGIN);
        yield return Until("Panel_SelectCharacter");
        yield return Until("Panel_Town", 60);
        ClicksToTown = [.. player.Clicks];
        yield return Until("Panel_Battle", 60);
        yield return Until("Panel_BattleResult", 180);
        yield return Until("Panel_Town", 60);
    }

    Wait Until(string panel, float seconds = 30) => player.Until(panel, () => UIManager.Inst.IsShowPanel(panel), seconds);
}
