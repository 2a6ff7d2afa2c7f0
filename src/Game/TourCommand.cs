using System;
using System.Collections.Generic;
using System.IO;
using Gallery.Playing;
using Logger;
using Looks;
using Platform.Core;
using Platform.Devices;
using Platform.Raylib;
using Runner;

sealed class TourCommand : ClientCommand
{
    const float Frame = 1f / 30;

    public override string Form => "tour FOLDER";
    public override string Help => "a newcomer's first evening, then every screen and state: a picture of each, and one sheet of all";
    public override (string, string)[] Options => [("--language EN", "or CN")];

    public override int Run(Arguments given)
    {
        var folder = Directory.CreateDirectory(given[0]!).FullName;
        if (!Enum.TryParse<LocalizationType>(given["--language"] ?? "CN", out var language)) throw new FormatException("--language takes CN or EN");
        var data = Directory.CreateTempSubdirectory("tour").FullName;
        FilmSheet sheet = new();
        List<string> faults = [];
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
                EngineLog.Sink = (level, text) =>
                {
                    if (level == LogLevel.Error) faults.Add(text);
                    sink(level, text);
                };
                game = new(App.ContentFolder, data, language);
                tour = new(game, new(name => Take(shown!, Path.Combine(folder, name + ".png"), sheet)));
                journey = new(game, tour.Run());
            }, window =>
            {
                shown = window;
                App.TargetFrameRate = 0;
                journey!.Advance();
                return !journey.IsOver;
            }, Frame);
        }
        finally
        {
            game?.Dispose();
            Directory.Delete(data, true);
        }
        sheet.Write(Path.Combine(folder, "sheet.png"));
        if (journey?.Failure is { } missed) faults.Add($"the tour ends early: there is no {missed}");
        faults.AddRange(tour?.Faults ?? []);
        File.WriteAllLines(Path.Combine(folder, "faults.txt"), faults);
        faults.ForEach(Console.Error.WriteLine);
        return faults.Count == 0 ? 0 : 1;
    }

    static bool Take(RaylibWindow window, string file, FilmSheet sheet)
    {
        if (Objects.FindComponents<SteadyHand>().Exists(hand => !hand.PaintsInFull())) return false;
        window.SaveScreenshot(file);
        sheet.Add(file, Path.GetFileNameWithoutExtension(file));
        return true;
    }
}
