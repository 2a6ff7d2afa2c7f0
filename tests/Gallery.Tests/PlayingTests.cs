/*
 * Hands BlindRun scripts to play on a game and expects an empty result from each. The scripts are
 * a newcomer's first evening, random play, and a server restart while a character is being chosen.
 */
using System.Collections.Generic;
using Gallery.Playing;
using Helpers;

namespace Gallery.Tests;

public sealed class PlayingTests
{
    [Fact]
    public void A_newcomer_finds_the_way_through_the_first_dungeon_by_clicking_what_is_obvious()
    {
        // The script needs the game and so is made inside the lambda; this variable keeps it for
        // the check on the clicks afterwards.
        FirstEvening evening = null!;
        Assert.Empty(BlindRun.Play(Repository.Content, game => (evening = new(new(game))).Run()));
        Assert.True(evening.ClicksToTown.Count <= 5, string.Join(", ", evening.ClicksToTown));
    }

    [Fact]
    public void Two_minutes_of_random_play_break_nothing()
    {
        RandomPlayer player = null!;
        Assert.Empty(BlindRun.Play(Repository.Content, game => (player = new(game, 3)).Run(2)));
        Assert.Empty(player.Faults);
    }

    [Fact]
    public void Who_chooses_a_character_while_the_server_begins_anew_still_finds_into_town()
    {
        Assert.Empty(BlindRun.Play(Repository.Content, Run));

        static IEnumerable<Wait> Run(OwnGame game)
        {
            Newcomer player = new(game);
            yield return player.Until("the choice", () => UIManager.Inst.IsShowPanel("Panel_SelectCharacter"), 30);
            // The stop has to wait until the choice is on screen, otherwise the restart would hit
            // an earlier stage. The town is awaited only after the server is back.
            game.StopServer();
            yield return Wait.For(3);
            game.StartServer();
            yield return Wait.For(5);
            yield return player.Until("the town", () => UIManager.Inst.IsShowPanel("Panel_Town"), 120);
        }
    }
}
