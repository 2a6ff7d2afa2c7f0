/*
 * Plays a newcomer's first evening on a game in a temporary folder. Each round moves the game by
 * 1/30 second and then the journey, until the journey is over. Errors are collected through
 * EngineLog.Sink, which is static and therefore put back at the end.
 */
using System.Collections.Generic;
using System.IO;
using Gallery.Playing;
using Helpers;
using Platform.Devices;

namespace Gallery.Tests;

public sealed class FirstEveningTests
{
    [Fact]
    public void A_newcomer_finds_the_way_through_the_first_dungeon_by_clicking_what_is_obvious()
    {
        var folder = Directory.CreateTempSubdirectory("evening").FullName;
        List<string> faults = [];
        var sink = EngineLog.Sink;
        EngineLog.Sink = (level, text) => { if (level == LogLevel.Error) faults.Add(text); };
        Screen.Window = new NullWindow();
        try
        {
            using OwnGame game = new(Repository.Content, folder);
            FirstEvening evening = new(new(game));
            Journey journey = new(game, evening.Run());
            while (!journey.IsOver)
            {
                game.Step(1 / 30f);
                journey.Advance();
            }
            Assert.Null(journey.Failure);
            Assert.Empty(faults);
            // Three clicks at most may lead to town; if there are more, the message lists them.
            Assert.True(evening.ClicksToTown.Count <= 3, string.Join(", ", evening.ClicksToTown));
        }
        finally
        {
            // The using declaration ends with the try block, so the game is disposed before its
            // folder is deleted.
            EngineLog.Sink = sink;
            Directory.Delete(folder, true);
        }
    }
}
