/*
 * Plays the story in a game with a window that shows nothing and its data in a temporary folder.
 * WholeStory yields the steps, Journey follows them, and the loop moves the game and then the
 * journey by turns until that is over. Errors from the log, faults of the story and an early end
 * go into one list, which decides the exit code.
 */
using System;
using System.Collections.Generic;
using Gallery.Playing;
using Logger;
using Platform.Devices;
using Platform.Files;
using Runner;

/// <summary>Plays the story from its first task to its last.</summary>
sealed class StoryCommand : Command
{
    /// <summary>
    /// Seconds of game time in one step, whatever time the step really takes: 30 steps are one
    /// second.
    /// </summary>
    const float Frame = 1f / 30;

    public override string Form => "story [TASK]";
    public override string Help => "plays the whole story without a window, as a player does, and says where one would stumble; from that task on, 1 without it";

    public override int Run(Arguments given)
    {
        using TemporaryFolder folder = new("story");
        List<string> faults = [];
        Log.enable = false;
        EngineLog.Sink = (level, text) =>
        {
            if (level != LogLevel.Error) return;
            // Kept for the end and also printed at once, so that it stands among the story's own
            // lines where it happened.
            faults.Add(text);
            Console.WriteLine("          ERROR " + text);
        };
        Screen.Window = new NullWindow();
        using (OwnGame game = new(App.ContentFolder, folder.Path))
        {
            WholeStory story = new(game, Console.WriteLine);
            Journey journey = new(game, story.Run(given.Whole(0, 1)));
            while (!journey.IsOver)
            {
                game.Step(Frame);
                journey.Advance();
            }
            faults.AddRange(story.Faults);
            // Asked while the game still lives, as the topmost panel is part of the message.
            if (journey.Failure is { } missed) faults.Add($"the story ends early: there is no {missed}, but {PanelKeys.Topmost()?.panelKey}");
        }
        faults.ForEach(Console.Error.WriteLine);
        return faults.Count == 0 ? 0 : 1;
    }
}
