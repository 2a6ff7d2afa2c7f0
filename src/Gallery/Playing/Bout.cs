/*
 * Sees one battle through as a sequence of waits, whose conditions also do the playing each time
 * they are asked. It first compares the heroes with the balanced party, then lets the captain act
 * while the battle panel is uppermost and the newcomer while anything else is. Once the result is
 * uppermost it reports it, confirms it and waits for a zone to be shown. Weak heroes go to the
 * shared list of faults and don't stop the battle.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Battle;
using DataProperty;
using Platform.Core;

namespace Gallery.Playing;

/// <summary>One battle, until its result is read and another place is there.</summary>
sealed class Bout(OwnGame game, Newcomer player, Action<string> tell, List<string> faults)
{
    const string Battle = "Panel_Battle", Dialog = "Panel_BattleDialog", Result = "Panel_BattleResult";

    readonly Captain captain = new(game);
    string heard = "";

    public IEnumerable<Wait> Run()
    {
        // The zone is noted before the battle, since the report and the table lookups need it
        // later.
        var (map, begun) = (MapManager.Inst.ZoneID, Time.RealNow);
        yield return new("heroes", static () => BattleClientManager.CurDungeonMap is { HeroList.Count: > 0 }, 20);
        Compare(map);
        var hasTrees = DataListManager.Inst.GetData("Dungeon", map)!.GetInt("MixSkillPolicy") > 0;
        // Asked again until the result lies uppermost; each false answer has already made a move
        // or tried to.
        yield return new("the end of the battle", () =>
        {
            if (Sight.Top == Result) return true;
            if (Sight.Top == Battle) captain.Look(PanelKeys.Topmost()!, hasTrees);
            else
            {
                if (Sight.Top == Dialog) Listen(PanelKeys.Topmost()!.Transform);
                player.Look();
            }
            return false;
        }, 240);
        yield return Wait.For(2);
        var result = PanelKeys.Topmost()!.Transform.Find("Window")!;
        tell($"{Time.RealNow,6:0} s  {map}: {Sight.Read(result)}; {captain.Trees} trees, {Time.RealNow - begun:0} s");
        game.Hand.Click(result.Find("Button_Confirm")!);
        yield return Wait.For(1);
        // An empty top or the loading panel doesn't count as having arrived, even when the zone
        // framework is already there.
        yield return new("a place after the battle", static () => FrameworkManager.Inst.IsZoneFramework() && Sight.Top is not ("" or UIPanelName.PANEL_LOADING), 60);
        yield return Wait.For(2);
    }

    void Listen(Transform dialog)
    {
        if (!dialog.Find("Note")!.Object.ActiveInHierarchy) return;
        var words = Sight.Read(dialog);
        // The same words are met on many frames but told once: A, A, B gives two lines.
        if (words != heard) tell("          " + words);
        heard = words;
    }

    /// <summary>The heroes as the tasks have made them, beside those with whom the dungeon is balanced.</summary>
    void Compare(int map)
    {
        var balanced = TableParty.LineUp(map).HeroNature.ToDictionary(hero => hero.HeroId);
        foreach (var hero in BattleClientManager.CurDungeonMap!.HeroList.Values)
        {
            var (life, rings) = (hero.HeroInfo.Nature.GetNatureValue(CommonUtility.NatureType.PRO_MAX_HP), hero.HeroInfo.GetSoulRingInfo().Count);
            // Heroes without a balanced counterpart are passed over. Falling short in either life
            // or rings is enough for a fault; having more of one doesn't make up for less of the
            // other.
            if (balanced.TryGetValue(hero.HeroId, out var wanted) && (life < wanted.HeroNature.MaxHp || rings < wanted.SoulRings.Count))
                faults.Add($"{map}: {hero.HeroId} comes with {life} life and {rings} rings, not {wanted.HeroNature.MaxHp} and {wanted.SoulRings.Count}");
        }
    }
}
