/*
 * Drives the UI.Film script and the title's LoginPlayVideo through stepped frames, to show that
 * the game goes on whether or not a film can be played. Each script test counts calls of the
 * script's end callback in the Lua global "ended", which must be set before the first film is
 * asked for. Tables, the UI root and the video manager are then added one by one, so that a film
 * can fail at different stages.
 */
using System.Linq;
using Client.Tests.Scripts;
using static Client.Tests.Ui.Desk;

namespace Client.Tests;

public sealed class FilmScriptTests : ScriptTest
{
    [Theory]
    [InlineData("lost", 3.5f)]
    [InlineData("unknown", 3.5f)]
    [InlineData("Opening", 7)]
    public void A_script_goes_on_after_a_film_and_without_one(string film, float seconds)
    {
        // Neither the table row nor the manager exists yet, so the callback comes at once. That
        // makes 1 the starting count, and the film below must raise it to 2.
        Run("ended = 0 require 'UI.Film' ('lost', function() ended = ended + 1 end)");
        Assert.Equal(1, Run("return ended"));
        Table("VideoData", "name=\"lost\" path=\"Movie/none.usm\" PassTime=\"0\"", "name=\"Opening\" path=\"Movie/Opening.usm\" PassTime=\"9\"");
        Objects.Copy(Resources.Load<SceneObject>("UI/Root")!);
        var manager = Objects.Copy(Resources.Load<SceneObject>("Video/VideoPlayerManager")!).Get<VideoPlayerManager>()!;
        Run($"require 'UI.Film' ('{film}', function() ended = ended + 1 end)");
        // The film's seconds are counted only from the moment it plays, so frames run until then.
        if (film == "Opening") Platform.Tests.Frames.Until(() => manager.VP!.IsPlaying);
        Frames(10, .2f);
        Assert.Equal(1, Run("return ended"));
        // For Opening, 10 steps and then 35 of 0.2 s make 9 s, its PassTime. The other two end
        // within about 5.4 s.
        Frames((int)(seconds / .2f), .2f);
        Assert.Equal((2, false), (Run("return ended"), manager.VideoUI!.ActiveSelf));
        // Four more seconds show that the callback does not come twice.
        Frames(20, .2f);
        Assert.Equal(2, Run("return ended"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void However_often_the_title_s_film_is_cut_short_the_second_one_follows_the_first_for_good(bool isPaused)
    {
        var title = new SceneObject("title").Add<LoginPlayVideo>();
        (title.video1Path, title.video2Path) = ("Movie/Opening.usm", "Movie/Opening_small.usm");
        var player = title.movieControl = title.Object.Add<FilmPlayer>();
        for (var i = 0; i < 3; i++)
        {
            if (isPaused) player.Pause(true);
            else player.Stop();
            // PlayVideo must begin the first film anew after a pause as well as after a stop: five
            // steps of 0.1 s give position 0.5 in each round.
            title.PlayVideo();
            Frames(5, .1f);
            Assert.Equal(("Opening", .5f), (player.Clip!.Name, player.Position));
        }
        player.Speed = 20;
        List<string> seen = [];
        for (var i = 0; i < 60; i++)
        {
            Frames(1, .1f);
            // A name is noted only when it changes, so a return to the first film would appear as
            // a third entry.
            if (seen.LastOrDefault() != player.Clip!.Name) seen.Add(player.Clip.Name);
        }
        Assert.Equal(["Opening", "Opening_small"], seen);
    }

    [Fact]
    public void It_also_goes_on_when_all_is_gone_before_the_film_begins()
    {
        Table("VideoData", "name=\"lost\" path=\"Movie/none.usm\" PassTime=\"0\"");
        Objects.Copy(Resources.Load<SceneObject>("UI/Root")!);
        var manager = Objects.Copy(Resources.Load<SceneObject>("Video/VideoPlayerManager")!);
        Run("ended = 0 require 'UI.Film' ('lost', function() ended = ended + 1 end)");
        // The manager goes after the request but before any frame has run, so the callback has to
        // come without it.
        Objects.DestroyNow(manager);
        using Logged log = new();
        Frames(20, .2f);
        Assert.Equal(1, Run("return ended"));
        Assert.Empty(log.Faults);
    }
}
