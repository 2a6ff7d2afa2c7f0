using System;
using System.Collections.Generic;
using System.Linq;
using CustomEventSystem;
using DataProperty;
using Platform.Core;
using Platform.Devices;

namespace Gallery.Playing;

/// <summary>Through every screen and state: first as a newcomer, then touching whatever can be touched. It knows no screen by name.</summary>
public sealed class Tour(OwnGame game, Album album)
{
    /// <summary>Seconds until a screen has come to rest.</summary>
    const float Rest = .8f;
    const int Deepest = 4;
    /// <summary>So many rows of a list stand for all.</summary>
    const int MostAlike = 2;
    const string Town = "Panel_Town";

    readonly Newcomer player = new(game) { MayTouch = album.KnowsThis };
    readonly HashSet<string> explored = [];
    readonly List<(string Panel, int[] Part)> route = [];

    /// <summary>Where it got stuck.</summary>
    public List<string> Faults { get; } = [];

    WayHome Home => field ??= new(game, player);

    public IEnumerable<Wait> Run()
    {
        foreach (var wait in new FirstEvening(player).Run()) yield return wait;
        yield return Home.Go();
        // All is open from now on.
        game.TurnTo(PLAYER.uid, DataListManager.Inst.GetDataList("Task")!.AllData.Keys.Max() + 1);
        game.StartClient();
        yield return Home.Go();
        foreach (var wait in Explore(Town)) yield return wait;
        foreach (var wait in OpenOthers()) yield return wait;
        foreach (var wait in SayInWords()) yield return wait;
    }

    IEnumerable<Wait> Explore(string panel)
    {
        if (!explored.Add(panel)) yield break;
        yield return Pause();
        yield return album.Picture(panel);
        // Battles were seen on the first evening.
        if (route.Count >= Deepest || PanelKeys.Topmost() is not { } first || !FrameworkManager.Inst.IsZoneFramework()) yield break;
        // Each button in town leads elsewhere.
        var most = panel == Town ? int.MaxValue : MostAlike;
        List<int[]> parts = [.. Sight.Touchable(first).GroupBy(part => Kind(part, first)).SelectMany(alike => alike.Take(most)).Select(part => PathOf(part, first))];
        foreach (var part in parts)
        {
            foreach (var wait in Return(panel)) yield return wait;
            if (Sight.Top != panel || PanelKeys.Topmost() is not { } now || Find(now, part) is not { } target || !Sight.CanTouch(target)) continue;
            if (Sight.KeyOf(target) is "Close" or "Cancel") continue;
            var words = Sight.Words(now);
            foreach (var wait in Touch(target)) yield return wait;
            if (Sight.Top != panel)
            {
                route.Add((panel, part));
                foreach (var wait in Explore(Sight.Top)) yield return wait;
                route.RemoveAt(route.Count - 1);
            }
            else if (Sight.Words(now) != words) yield return album.Picture($"{panel} {target.Name}");
            // Somebody may have touched another one.
            if (LocalizationUtil.CurLocalizationType != game.Language) Run($"require 'Game.Texts'.Speak({(int)game.Language})");
        }
        foreach (var wait in Return(panel)) yield return wait;
    }

    IEnumerable<Wait> Touch(Transform target)
    {
        game.Hand.Click(target);
        yield return Pause();
        yield return new("the end of loading", () => Sight.Top is not ("" or UIPanelName.PANEL_LOADING or UIPanelName.PANEL_WAIT), 60);
    }

    /// <summary>Back to a panel by Escape, or from the town by the way that led there.</summary>
    IEnumerable<Wait> Return(string panel)
    {
        for (var i = 0; i < Deepest && Sight.Top != panel && Sight.Top != Town && FrameworkManager.Inst.IsZoneFramework(); i++)
        {
            game.Hand.Tap(Key.Escape);
            yield return Pause();
        }
        if (Sight.Top == panel && (panel != Town || WayHome.IsThere)) yield break;
        // What was touched before may come late, and lie over the way; in a town that was just entered the buttons do.
        for (var tries = 0; tries < 2; tries++)
        {
            yield return Home.Go();
            yield return Pause();
            foreach (var (from, part) in route)
            {
                if (PanelKeys.Topmost() is not { } top || top.panelKey != from || Find(top, part) is not { } target) break;
                foreach (var wait in Touch(target)) yield return wait;
            }
            if (Sight.Top == panel) yield break;
        }
        Faults.Add($"no way back to {panel}, but {Sight.Top}");
    }

    /// <summary>Panels to which no touch has led.</summary>
    IEnumerable<Wait> OpenOthers()
    {
        foreach (var row in DataListManager.Inst.GetDataList("UIMapping")!.AllData.Values.ToList())
        {
            if (!row.Name.StartsWith("Panel_", StringComparison.Ordinal) || album.Has(row.Name)) continue;
            yield return Home.Go();
            EventManager.Dispatch(EventConst.OPEN_UI, row.Name);
            yield return Pause();
            yield return album.Picture(row.Name);
            EventManager.Dispatch(EventConst.CLOSE_UI, row.Name);
        }
    }

    /// <summary>All that can go wrong on the way into the game: each has a text, and a button that helps.</summary>
    IEnumerable<Wait> SayInWords()
    {
        var texts = DataListManager.Inst.GetDataList("Text_Entry")!.AllData.Values.Select(row => row.Name).ToHashSet();
        foreach (var trouble in texts.Where(name => texts.Contains(name + "Help")).ToList())
        {
            var other = texts.Contains(trouble + "Other") ? "function() end" : "nil";
            Run($"require 'UI.Entry.Trouble'('{trouble}', function() end, {other})");
            yield return Pause();
            yield return album.Picture("in words, " + trouble);
            EventManager.Dispatch(EventConst.CLOSE_UI, "Panel_Ask");
        }
    }

    static void Run(string script) => LuaManager.GetMainState()!.DoText(script, "tour");

    Wait Pause()
    {
        var end = game.Now + Rest;
        return new("a moment", () => game.Now >= end);
    }

    /// <summary>Rows of a list have the same names, so places count.</summary>
    static int[] PathOf(Transform part, IPanel panel) => part == panel.Transform ? [] : [.. PathOf(part.Parent!, panel), part.SiblingIndex];

    static Transform? Find(IPanel panel, int[] path)
    {
        var found = panel.Transform;
        foreach (var place in path)
        {
            if (place >= found.ChildCount) return null;
            found = found.Child(place);
        }
        return found;
    }

    static string Kind(Transform part, IPanel panel) => part == panel.Transform ? "" : Kind(part.Parent!, panel) + string.Concat(part.Name.Where(c => !char.IsDigit(c)));
}
