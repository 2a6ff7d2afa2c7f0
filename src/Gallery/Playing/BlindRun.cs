using System;
using System.Collections.Generic;
using Platform.Devices;
using Platform.Files;

namespace Gallery.Playing;

/// <summary>Plays a whole game without a window, from an empty folder on, as fast as it goes.</summary>
public static class BlindRun
{
    const float Frame = 1f / 30;

    /// <param name="way">What is done in it.</param>
    /// <returns>Errors, and what it waited for in vain.</returns>
    public static List<string> Play(string content, Func<OwnGame, IEnumerable<Wait>> way, LocalizationType language = LocalizationType.CN)
    {
        using TemporaryFolder folder = new("play");
        List<string> faults = [];
        var (sink, window, input, data) = (EngineLog.Sink, Screen.Window, Screen.Input, App.DataFolder);
        EngineLog.Sink = (level, text) =>
        {
            if (level != LogLevel.Error) return;
            lock (faults) faults.Add(text);
        };
        // What is held at the end of this game isn't held in the next one.
        (Screen.Window, Screen.Input) = (new NullWindow(), new());
        try
        {
            using OwnGame game = new(content, folder.Path, language);
            Journey journey = new(game, way(game));
            while (!journey.IsOver)
            {
                game.Step(Frame);
                journey.Advance();
            }
            if (journey.Failure is { } missed) faults.Add($"never came: {missed}, but {Sight.Top}: {(PanelKeys.Topmost() is { } top ? Sight.Words(top) : "")}");
        }
        finally
        {
            // With the folder go the settings that were made there.
            (EngineLog.Sink, Screen.Window, Screen.Input, App.DataFolder) = (sink, window, input, data);
        }
        return faults;
    }
}
