/*
 * Leads a newcomer through the game's screens in a window, taking a picture of each. Tour yields
 * the steps and asks for pictures through a callback, and Journey advances them once a frame. The
 * callback ends in Take, which saves the file and adds it to the sheet. Faults come from the
 * engine's log, untranslated labels, the tour and an early end; they are written to faults.txt and
 * decide the exit code.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Gallery.Playing;
using Logger;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;
using Platform.Raylib;
using Runner;

sealed class TourCommand : ClientCommand
{
    const float Frame = 1f / 30;

    /// <summary>
    /// Requests so far for the picture that is due; Take sets it back to 0 once that is saved.
    /// </summary>
    int drawn;

    public override string Form => "tour FOLDER";
    public override string Help => "a newcomer's first evening, then every screen and state: a picture of each, and one sheet of all";
    public override (string, string)[] Options => [("--language EN", "or CN")];

    public override int Run(Arguments given)
    {
        var folder = WritableFolder.Make(given[0]!);
        var language = given.Choice("--language", LocalizationType.CN);
        using TemporaryFolder data = new("tour");
        FilmSheet sheet = new();
        List<string> faults = [];
        // Texts already reported: one that stands on several screens is a fault only at the first.
        HashSet<string> chinese = [];
        OwnGame? game = null;
        Tour? tour = null;
        Journey? journey = null;
        RaylibWindow? shown = null;
        try
        {
            Log.enable = false;
            Show(given, () =>
            {
                var sink = EngineLog.Sink;
                // Stands before the former sink and passes everything on, so errors are collected
                // and still logged.
                EngineLog.Sink = (level, text) =>
                {
                    if (level == LogLevel.Error) faults.Add(text);
                    sink(level, text);
                };
                game = new(App.ContentFolder, data.Path, language);
                tour = new(game, new(name =>
                {
                    // False means not yet: the tour has to ask again for the same name.
                    if (!Take(shown!, Path.Combine(folder, name + ".png"), sheet)) return false;
                    // Looked at only once the client has really switched to the language asked
                    // for; until then Chinese text is no fault.
                    if (language != LocalizationType.CN && LocalizationUtil.CurLocalizationType == language)
                        faults.AddRange(Untranslated().Where(chinese.Add).Select(words => $"{name}: {words} is not translated"));
                    return true;
                }));
                journey = new(game, tour.Run());
            }, window =>
            {
                // Set before the journey advances, because the callback for pictures uses it from
                // within.
                shown = window;
                // Set anew in each frame, so a value that the game itself sets doesn't last beyond
                // it.
                App.TargetFrameRate = 0;
                PaintInFull();
                // Twice as fine would take four times as long without a graphics card.
                (App.QualityLevel, App.QualitySamples) = (3, 0);
                journey!.Advance();
                return !journey.IsOver;
            }, Frame);
        }
        finally
        {
            // Also when the tour throws. It may be null, where the window failed before the start
            // callback ran.
            game?.Dispose();
        }
        sheet.Write(Path.Combine(folder, "sheet.png"));
        if (journey?.Failure is { } missed) faults.Add($"the tour ends early: there is no {missed}");
        faults.AddRange(tour?.Faults ?? []);
        // Written without faults too, then empty, so that the list of an earlier tour in the same
        // folder doesn't remain.
        File.WriteAllLines(Path.Combine(folder, "faults.txt"), faults);
        faults.ForEach(Console.Error.WriteLine);
        return faults.Count == 0 ? 0 : 1;
    }

    /// <summary>One sign alone is a seal; a language's own name stays as it is.</summary>
    static IEnumerable<string> Untranslated() =>
        Objects.FindComponents<Label>()
            .Where(label => label.IsRunning && label.Text.Count(c => c is >= '\u4e00' and <= '\u9fff') > 1 && label.Text != "中文")
            .Select(label => label.Text.Replace('\n', ' '));

    /// <summary>
    /// Takes the picture at the second request and returns false at the first, which lets one more
    /// frame be drawn. The file's name without its ending is the caption.
    /// </summary>
    bool Take(RaylibWindow window, string file, FilmSheet sheet)
    {
        // What has just begun to be drawn needs a second one.
        if (++drawn < 2) return false;
        drawn = 0;
        window.SaveScreenshot(file);
        sheet.Add(file, Path.GetFileNameWithoutExtension(file));
        Console.WriteLine(Path.GetFileNameWithoutExtension(file));
        return true;
    }
}
