/*
 * Films a gallery scene or a dungeon battle as numbered pictures and one sheet. Run reads the
 * span, makes a Film whose callback saves each picture, and hands that Film to TakeScene or
 * TakeBattle. Both open the window with film.Step as the length of a frame and advance the Film
 * from the frame callback, whose false ends the run. The sheet is written only after the window
 * has closed.
 */
using System;
using System.Globalization;
using System.IO;
using Battle;
using Gallery;
using Gallery.Playing;
using Logger;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Raylib;
using Runner;

/// <summary>Pictures of motion, for whoever judges it.</summary>
sealed class FilmCommand : ClientCommand
{
    public override string Form => "film WHAT FOLDER";
    public override string Help => "pictures of a gallery scene or a dungeon at the finest quality, and one sheet of all";
    public override (string, string)[] Options =>
    [
        ("--from N", "the first second; 0 without it"),
        ("--to N", "the last one; ten later without it"),
        ("--every N", "seconds between two pictures; 0.5 without it"),
        ("--seed N", "of a dungeon's battle"),
    ];

    public override int Run(Arguments given)
    {
        var (from, every) = (given.Number("--from", 0, mayBeZero: true), given.Number("--every", .5f));
        // The default follows --from: with --from 5 alone the film goes from second 5 to 15.
        var to = given.Number("--to", from + 10);
        if (to < from) throw new FormatException(FormattableString.Invariant($"--to {to} lies before --from {from}"));
        var folder = WritableFolder.Make(given[1]!);
        FilmSheet sheet = new();
        Film film = new(from, to, every, (window, second) =>
        {
            // Padded so that names sort in the order of time: second 7.5 gives 007.50.png, under
            // the caption 7.5.
            var file = Path.Combine(folder, FormattableString.Invariant($"{second:000.00}.png"));
            window.SaveScreenshot(file);
            // Only after the screenshot, since the sheet reads the picture back from that file.
            sheet.Add(file, FormattableString.Invariant($"{second:0.##}"));
        });
        // A whole number means a dungeon, anything else the name of a scene.
        var result = int.TryParse(given[0], CultureInfo.InvariantCulture, out var dungeon) ? TakeBattle(given, dungeon, film) : TakeScene(given, film);
        if (sheet.Count == 0) throw new FormatException(FormattableString.Invariant($"No picture was taken: there is nothing to see from second {from} to {to}"));
        sheet.Write(Path.Combine(folder, "sheet.png"));
        return result;
    }

    static int TakeScene(Arguments given, Film film)
    {
        // Made here only to test the name, so that a wrong one is told before a window opens.
        if (GalleryScenes.Make(given[0]!) == null) throw new FormatException($"There is no scene {given[0]}. ./play gallery shows them all.");
        GalleryApp? gallery = null;
        return Show(given, () => gallery = new(given[0]), window =>
        {
            PaintInFull();
            return gallery!.Advance() && film.Advance(window);
        }, film.Step);
    }

    static int TakeBattle(Arguments given, int dungeon, Film film)
    {
        ClientBattle? battle = null;
        Hand? hand = null;
        var isBegun = false;
        // Dialogues and guidance wait for somebody.
        Newcomer player = new(() => hand!, static () => Time.RealNow);
        Log.enable = false;
        // This overload of Show doesn't prepare the client, unlike the one that takes a
        // PackFolder, so it is done here first.
        Prepare(given);
        return Show(given, () => battle = new(dungeon, given.Whole("--seed", 1), static (_, _) => { }, true) { HasSlowMotion = true }, window =>
        {
            PaintInFull();
            // The hand needs the window, so it is made in the first frame. It must be there before
            // player.Look, as the player fetches it through the lambda above.
            if (hand == null) Screen.Window = hand = new(window);
            battle!.Tick(film.Step);
            player.Look();
            // The assignment is true by itself: it notes that the map has been there, and the film
            // decides whether to go on. Without a map the frames go on before the battle and stop
            // after it.
            if (BattleClientManager.CurDungeonMap != null) return (isBegun = true) && film.Advance(window);
            // A film of a battle begins and ends with it.
            App.IsDrawn = false;
            return !isBegun;
        }, film.Step);
    }
}
