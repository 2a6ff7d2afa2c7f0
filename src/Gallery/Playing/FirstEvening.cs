using System;
using System.Collections.Generic;
using Platform.Core;

namespace Gallery.Playing;

/// <summary>From the first picture through the first dungeon and back to town, as a newcomer finds the way.</summary>
public sealed class FirstEvening(OwnGame game)
{
    readonly Newcomer player = new(game.Hand);

    /// <summary>Seconds from the first picture to the town, and to the first victory.</summary>
    public float TownAfter { get; private set; }
    public float WonAfter { get; private set; }
    public string[] ClicksToTown { get; private set; } = [];

    public IEnumerator<Wait> Run()
    {
        yield return Until("the title", () => UIManager.Inst.IsShowPanel(UIPanelName.PANEL_LOGIN));
        yield return Until("a choice of figures", () => UIManager.Inst.IsShowPanel("Panel_SelectCharacter"));
        yield return Until("the town", () => UIManager.Inst.IsShowPanel("Panel_Town"), 60);
        (TownAfter, ClicksToTown) = (Time.RealNow, [.. player.Clicks]);
        yield return Until("the first dungeon", () => UIManager.Inst.IsShowPanel("Panel_Battle"), 60);
        yield return Until("its end", () => UIManager.Inst.IsShowPanel("Panel_BattleResult"), 180);
        WonAfter = Time.RealNow;
        yield return Until("the town again", () => UIManager.Inst.IsShowPanel("Panel_Town"), 60);
    }

    Wait Until(string what, Func<bool> holds, float seconds = 30) => new(what, () =>
    {
        if (holds()) return true;
        player.Look();
        return false;
    }, seconds);
}
