/*
 * Plays the tasks in rising order through the interface, as a chain of lazy steps. Run joins
 * Begin, Tell and End, and Chapters picks the steps for each task. The code of a step runs on only
 * when its next Wait is asked for, so whoever enumerates must let one Wait hold before taking the
 * next. Clicks and keys go through game.Hand, Progress shows what the game has counted, and Home
 * leads back to town, where the buttons for the other panels are. What goes wrong is gathered in
 * Faults, usually without ending the run.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using DataProperty;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Gallery.Playing;

/// <summary>From the first picture to the last word of the dragon: each task as the player is told to do it, with what the tasks before it gave.</summary>
/// <param name="tell">Gets a line for whatever is worth a look.</param>
public sealed class WholeStory(OwnGame game, Action<string> tell)
{
    const string Town = "Panel_Town", Battle = "Panel_Battle", Heroes = "Panel_Collection", Cards = "Panel_Cards", Team = "Panel_Team", Arena = "Panel_Arena";
    /// <summary>Battles that may be lost before one is won.</summary>
    const int MostTries = 8;

    /// <summary>
    /// Shared by the first evening, the way home, Follow and each Bout, so all of them act through
    /// the same Newcomer.
    /// </summary>
    readonly Newcomer player = new(game);

    /// <summary>What a player would have stumbled over.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>
    /// Made at first use, because a field initializer can't refer to player. The one WayHome is
    /// kept, and with it the counts of its earlier looks.
    /// </summary>
    WayHome Home => field ??= new(game, player);

    /// <param name="from">All that comes before this task is taken as done.</param>
    public IEnumerable<Wait> Run(int from = 1) => Begin(from).Concat(Tell(from)).Concat(End());

    /// <summary>
    /// Chapters only builds the sequences of a task; nothing in them runs before its turn, so each
    /// sees the state that the chapter before it left.
    /// </summary>
    IEnumerable<Wait> Tell(int from)
    {
        // With from at 5, tasks 1 to 4 are left out. The ids are sorted because the data promises
        // no order here, and each task builds on the one before.
        foreach (var task in DataListManager.Inst.GetDataList("Task")!.AllData.Keys.Where(id => id >= from).Order())
            foreach (var wait in Chapters(task, from).SelectMany(static chapter => chapter)) yield return wait;
    }

    /// <summary>
    /// The first evening is played whatever from is. For a later start the player is then turned to
    /// that task, and the client started again before the way home.
    /// </summary>
    IEnumerable<Wait> Begin(int from)
    {
        foreach (var wait in new FirstEvening(player).Run()) yield return wait;
        yield return Home.Go();
        if (from == 1) yield break;
        game.TurnTo(PLAYER.uid, from);
        game.StartClient();
        yield return Home.Go();
        // Stands in for the TakeAlong and Wear of the tasks that were skipped, so that the first
        // battle isn't fought with an unprepared team.
        foreach (var wait in TakeAlong().Concat(Wear())) yield return wait;
    }

    /// <summary>What a player does for a task, and with what it gives.</summary>
    IEnumerable<Wait>[] Chapters(int task, int from) => task switch
    {
        1 => [Report(1)],
        2 => [Wear(), Report(2)],
        3 => [Draw(), Report(3), TakeAlong(), Wear()],
        4 => [Win(4), Report(4), TakeAlong(), Wear()],
        5 => [Gather(5), Report(5), Wear(), NextDay()],
        6 => [Win(6), Report(6), Compose(from), TakeAlong(), Wear(), Resonate()],
        9 => [Climb(1), Report(9), Wear()],
        _ => [Win(task), Report(task), Wear()],
    };

    /// <summary>Up to a statue of one's own.</summary>
    IEnumerable<Wait> End() => Climb(9).Concat(NextDay());

    /// <summary>Follows the line of the task to whoever waits for it.</summary>
    IEnumerable<Wait> Report(int task)
    {
        yield return Home.Go();
        // A miss is only noted; the line of the task is followed all the same.
        if (Progress.Now != task || !Progress.IsReady) Faults.Add($"task {task} isn't counted: {Progress.Now} is there");
        yield return Follow($"the end of task {task}", () => Progress.Now > task, 150);
        yield return Home.Go();
        yield return Wait.For(1);
        // Read only now, after the task has ended and the town has had a second to show it. The
        // text is a row of words parted by spaces.
        var edge = Progress.Features;
        // If Opens is "team|arena", the edge must hold the words "team*" and "arena*"; a plain
        // "team" is a fault. An empty Opens gives no names and so asks for nothing.
        foreach (var opened in DataListManager.Inst.GetData("Task", task)!.GetString("Opens")!.Split('|', StringSplitOptions.RemoveEmptyEntries))
            if (!edge.Split(' ').Contains(opened + "*")) Faults.Add($"task {task} opens {opened}, but the town's edge shows {edge}");
        var next = PanelKeys.Topmost()!.Transform.Find("Button_Confirm")!;
        tell($"{Time.RealNow,6:0} s  task {task} is told; the edge: {edge}; next: {(next.Object.ActiveInHierarchy ? Sight.Read(next) : "nothing")}");
    }

    /// <summary>Each ring goes to whoever has the fewest, the own figure first.</summary>
    IEnumerable<Wait> Wear()
    {
        foreach (var wait in Open("heroes", Heroes)) yield return wait;
        var (book, count) = (PanelKeys.Topmost()!, 0);
        // Asks anew after each ring who is next, and ends when there is no wearer left. With none
        // at the start, count stays 0 and nothing is told.
        for (; Progress.Wearer.OrNull() is { } portrait; count++)
        {
            game.Hand.Click(portrait);
            yield return Wait.For(.6f);
            if (!book.Transform.Find("Window/Button_Confirm/New")!.Object.ActiveInHierarchy) Faults.Add("a ring waits, but its button doesn't say so");
            // Taken before the click, since the wait below recognises an absorbed ring only by the
            // change.
            var before = Progress.Rings;
            game.Hand.Click(book.Transform.Find("Window/Button_Confirm")!);
            yield return new("an absorbed ring", () => Progress.Rings != before, 10);
            yield return Wait.For(2);
        }
        game.Hand.Tap(Key.Escape);
        // Looks for the effect on the actor itself, once the book is closed. Without a new ring
        // there is nothing to wait for.
        if (count > 0) yield return new("rings round the feet", static () => PLAYER.CurrentActor.OrNull() is { } self && self.Object.AllInChildren<Transform>()
            .Exists(static part => part.Name.StartsWith("Eff_Hero_SoulRing", StringComparison.Ordinal)), 8);
        yield return Home.Go();
        if (count == 0) yield break;
        tell($"{Time.RealNow,6:0} s  {count} rings absorbed: {Progress.Rings}");
    }

    /// <summary>Draws a stroke of one's own across the seal.</summary>
    IEnumerable<Wait> Draw()
    {
        yield return Follow("the cards", () => Sight.Top == Cards, 60);
        yield return Wait.For(1);
        var middle = Hand.CenterOf(PanelKeys.Topmost()!.Transform.Find("Seal")!);
        // The stroke goes a fifth of the window to each side of the seal's middle. In a window
        // 1000 wide that is 400 across, with a slant of 40.
        game.Hand.Pull(middle - new System.Numerics.Vector2(Screen.Window.Width / 5f, 20), middle + new System.Numerics.Vector2(Screen.Window.Width / 5f, 20), 12);
        var note = PanelKeys.Topmost()!.Transform.Find("Result/Note")!;
        yield return new("the hero of the card", () => note.Object.ActiveInHierarchy, 30);
        yield return Wait.For(1);
        tell($"{Time.RealNow,6:0} s  a card: {Sight.Read(note)}");
        foreach (var wait in Leave(Cards)) yield return wait;
    }

    /// <summary>
    /// Belongs to task 6, so from is at most 6 here; a start at 5 or 6 leaves at once.
    /// </summary>
    IEnumerable<Wait> Compose(int from)
    {
        // Whoever begins after the reeds lacks their pages.
        if (from > 4) yield break;
        foreach (var wait in Open("cards", Cards)) yield return wait;
        var (note, compose) = (PanelKeys.Topmost()!.Transform.Find("Result/Note")!, PanelKeys.Topmost()!.Transform.Find("Button_Compose")!);
        // A missing button is a fault, but the panel is still left below, so the next step finds
        // the town.
        if (!compose.Object.ActiveInHierarchy) Faults.Add("nobody can be composed after the stony path");
        else
        {
            game.Hand.Click(compose);
            yield return new("the composed hero", () => note.Object.ActiveInHierarchy, 30);
            yield return Wait.For(1);
            tell($"{Time.RealNow,6:0} s  composed: {Sight.Read(note)}");
        }
        foreach (var wait in Leave(Cards)) yield return wait;
    }

    IEnumerable<Wait> TakeAlong()
    {
        foreach (var wait in Open("team", Team)) yield return wait;
        yield return Wait.For(3);
        // Presses only while somebody is missing: a complete team gets no click, and after five
        // clicks it gives up with a fault.
        for (var i = 0; i < 5 && !Progress.IsComplete; i++)
        {
            game.Hand.Click(PanelKeys.Topmost()!.Transform.Find("Button_Confirm")!);
            yield return Wait.For(1.5f);
        }
        if (!Progress.IsComplete) Faults.Add("not everybody can be taken along");
        foreach (var wait in Leave(Team)) yield return wait;
        tell($"{Time.RealNow,6:0} s  the team: " + Progress.Team);
    }

    IEnumerable<Wait> Resonate()
    {
        foreach (var wait in Open("resonance", "Panel_Resonance")) yield return wait;
        yield return Wait.For(3);
        // Five presses whatever comes of them. No result is demanded; the line at the end tells
        // how far it got.
        for (var i = 0; i < 5; i++)
        {
            game.Hand.Click(PanelKeys.Topmost()!.Transform.Find("Button_Confirm")!);
            yield return Wait.For(2);
        }
        foreach (var wait in Leave("Panel_Resonance")) yield return wait;
        tell($"{Time.RealNow,6:0} s  in resonance: " + Progress.Resonating);
    }

    IEnumerable<Wait> Gather(int task)
    {
        yield return Follow("a flight", static () => PLAYER.IsTaskFlying, 60);
        // Two waits are needed: before the start nobody is flying either, so waiting for the
        // landing alone would hold at once.
        yield return new("the landing", static () => !PLAYER.IsTaskFlying, 60);
        tell($"{Time.RealNow,6:0} s  landed in {MapManager.Inst.GetCurZoneName()}");
        yield return Follow("all that task " + task + " asks for", static () => Progress.IsReady, 120);
    }

    IEnumerable<Wait> Win(int task)
    {
        // Asks before each fight, so a task that is already counted needs none. A lost battle
        // leaves the condition unmet and leads to another try.
        for (var tries = 1; !(Progress.Now == task && Progress.IsReady); tries++)
        {
            if (tries > MostTries)
            {
                Faults.Add($"task {task} is too hard");
                // Can never hold and is given no time, so a task that is too hard shows up as a
                // failed wait and not just as a line in Faults.
                yield return new($"a victory for task {task}", static () => false, 0);
            }
            yield return Home.Go();
            yield return Follow("the battle of task " + task, static () => Sight.Top == Battle, 120);
            foreach (var wait in new Bout(game, player, tell, Faults).Run()) yield return wait;
        }
    }

    /// <summary>Fights for places in the arena.</summary>
    IEnumerable<Wait> Climb(int battles)
    {
        for (var i = 0; i < battles; i++)
        {
            foreach (var wait in Open("arena", Arena)) yield return wait;
            yield return Wait.For(2);
            var arena = PanelKeys.Topmost()!.Transform;
            // The highest place that is offered, once the first one is taken.
            if (i > 0 || battles > 1) game.Hand.Click(arena.Find("Challengers")!.Child(0));
            yield return Wait.For(1);
            // Read before the fight, because the panel gives way to the battle and the line below
            // compares the old rank with the new.
            var (rank, foe) = (Sight.Read(arena.Find("Rank")!), Sight.Read(arena.Find("Foe")!));
            game.Hand.Click(arena.Find("Button_Confirm")!);
            yield return new("the arena", static () => Sight.Top == Battle, 60);
            foreach (var wait in new Bout(game, player, tell, Faults).Run()) yield return wait;
            yield return new("news of the ladder", static () => Sight.Top is Arena or Town, 20);
            yield return Wait.For(1);
            // If the fight ended in town, there is no rank to read and no line is told. The ten
            // spaces set the text under lines that begin with the time.
            if (Sight.Top == Arena) tell($"          {rank} → {Sight.Read(PanelKeys.Topmost()!.Transform.Find("Rank")!)} against {foe}");
            yield return Home.Go();
            if (Progress.HasStatue) yield break;
        }
        // Reached only when the battles are used up, since a statue leaves the loop above. A
        // single battle isn't expected to bring one.
        if (battles > 1) Faults.Add("no statue after all these victories");
    }

    /// <summary>A letter, a free card, a new map.</summary>
    IEnumerable<Wait> NextDay()
    {
        yield return Home.Go();
        // Kept from before the night, to be compared after it: 3 maps must have become 4.
        var maps = Progress.Maps;
        game.PassDay();
        game.StartClient();
        yield return player.Until("a letter", static () => Sight.Top == "Panel_Letter", 60);
        var letter = PanelKeys.Topmost()!.Transform.Find("Words")!;
        yield return new("its words", () => letter.Object.ActiveInHierarchy, 20);
        tell($"{Time.RealNow,6:0} s  {Sight.Read(letter)}");
        yield return Home.Go();
        if (Progress.Maps != maps + 1) Faults.Add($"{maps} maps became {Progress.Maps} overnight");
        // Has to be asked before Enter is pressed on the cards below, which uses the free card.
        if (!Progress.HasFreeCard) Faults.Add("no free card on a new day");
        foreach (var wait in Open("cards", Cards)) yield return wait;
        game.Hand.Tap(Key.Enter);
        var note = PanelKeys.Topmost()!.Transform.Find("Result/Note")!;
        yield return new("the hero of the free card", () => note.Object.ActiveInHierarchy, 30);
        yield return Wait.For(1);
        tell($"{Time.RealNow,6:0} s  a free card: {Sight.Read(note)}");
        foreach (var wait in Leave(Cards)) yield return wait;
        foreach (var wait in Dig()) yield return wait;
        if (Progress.HasStatue) tell("          one's own statue: " + (Objects.FindComponents<Label>().Find(label => label.Text.Contains(Progress.Name))?.Text ?? "unseen"));
    }

    IEnumerable<Wait> Dig()
    {
        foreach (var wait in Open("digging", "Panel_Digging")) yield return wait;
        // Away from the digger, Enter sends the player there and the panel comes up again on
        // arrival. Its closing is awaited first, or the old panel would pass for the new one.
        if (!Progress.IsAtDigger)
        {
            game.Hand.Tap(Key.Enter);
            yield return new("the end of the panel", static () => Sight.Top != "Panel_Digging", 5);
            yield return new("the digger", static () => Sight.Top == "Panel_Digging", 90);
        }
        yield return Wait.For(1);
        game.Hand.Tap(Key.Enter);
        var (next, nothing) = (0f, Words.Of("Digging.nothing"));
        // Asked after each frame, so next holds the presses at least 0.9 seconds apart; it starts
        // at 0 and lets the first through. The result is looked for before anything is pressed.
        // Sight.Words also reads the message node, so a passing notice of an empty find counts
        // too.
        yield return new("what was dug out", () =>
        {
            if (Sight.Top == "Panel_Reward" || Sight.Words(PanelKeys.Topmost()!).Contains(nothing)) return true;
            if (game.Hand.IsBusy || Time.RealNow < next) return false;
            next = Time.RealNow + .9f;
            // Whoever has fallen gives up.
            if (Sight.Place(PanelKeys.Topmost()!, "Cancel") is { } end) game.Hand.Click(end);
            else game.Hand.Tap(Key.Space);
            return false;
        }, 120);
        tell($"{Time.RealNow,6:0} s  dug out: {(Sight.Top == "Panel_Reward" ? Sight.Read(PanelKeys.Topmost()!.Transform) : nothing)}");
        yield return Home.Go();
    }

    /// <summary>By the button of the town's edge.</summary>
    IEnumerable<Wait> Open(string feature, string panel)
    {
        yield return Home.Go();
        yield return Wait.For(.5f);
        // Finds the feature by the text it shows, so the words must be in the language of the
        // client. If it isn't there, the sequence ends with a fault and without a click.
        if (PanelKeys.Topmost()!.Transform.Find("Features")!.Object.AllInChildren<Label>().Find(label => label.Text == Words.Of("Feature." + feature)) is not { } name)
        {
            Faults.Add($"the town's edge doesn't offer {feature}");
            yield break;
        }
        // The button lies beside the label, under the same parent.
        game.Hand.Click(name.Transform.Parent!.Find("Button_Open")!);
        yield return new(panel, () => Sight.Top == panel, 20);
        yield return Wait.For(1);
    }

    IEnumerable<Wait> Leave(string panel)
    {
        // Escape first and the way home second: the wait between them shows that the panel itself
        // closes.
        game.Hand.Tap(Key.Escape);
        yield return new("the end of " + panel, () => Sight.Top != panel, 10);
        yield return Home.Go();
        yield return Wait.For(1);
    }

    /// <summary>Does what the line of the task says, until something holds.</summary>
    Wait Follow(string what, Func<bool> holds, float seconds) => player.Until(what, holds, seconds);
}
