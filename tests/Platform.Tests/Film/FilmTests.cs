/*
 * Tests FilmPlayer with small films that are built for each test: bundles with a frame rate,
 * sound, subtitles and PNG pictures. The constructor writes two good films and makes a player;
 * tests add broken or cut ones. Preparation ends in a later frame, so tests wait with
 * Frames.Until, while Frames.Run moves the film on by a given time. Prepared, EndReached, Status
 * and the log show what became of it.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Film;
using Platform.Tests.Sound;
using SkiaSharp;

namespace Platform.Tests.Film;

public sealed class FilmTests : IDisposable
{
    readonly TempFolder folder = new();
    readonly FilmPlayer player;

    public FilmTests()
    {
        FrameLoop.Reset();
        App.ContentFolder = folder.Path;
        Film("Video/One.film", 10);
        Film("Video/Two.film", 4);
        player = new SceneObject("player").Add<FilmPlayer>();
    }

    public void Dispose()
    {
        // The player goes before the folder in which its films lie.
        Objects.DestroyNow(player);
        folder.Dispose();
    }

    /// <summary>
    /// Pictures whose index is in broken get three bytes that are no PNG.
    /// </summary>
    void Film(string name, int pictures, params int[] broken)
    {
        using SKBitmap bitmap = new(8, 6);
        bitmap.Erase(SKColors.Red);
        var png = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        var file = Path.Combine(folder.Path, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // At ten pictures a second the sound lasts as long as the pictures: 10 pictures make 1
        // second, 4 make 0.4. The subtitle stands from 0.2 to 0.5 seconds.
        BundleWriter.Write(file,
        [
            ("rate.txt", "10"u8.ToArray()), ("sound0.wav", WaveMaker.Constant(100, pictures * 0.1f)),
            ("subtitles1.txt", Encoding.UTF8.GetBytes("0.2 0.5 你好 世界\n")),
            .. Enumerable.Range(0, pictures).Select(i => ($"pictures/{i:0000}.png", broken.Contains(i) ? [1, 2, 3] : png)),
        ]);
    }

    [Fact]
    public void One_film_follows_another_and_the_last_one_repeats_until_it_is_stopped()
    {
        player.SetFile("Video/One", FilmQueue.Append);
        player.Play();
        player.SetFile("Video/Two", FilmQueue.AppendRepeatedly);
        player.Play();
        player.SubtitleChannel = 1;
        Frames.Run(0.3f);
        // 0.3 seconds lie within the time of the subtitle.
        Assert.Equal(("One", "你好 世界", true), (player.Clip!.Name, player.Subtitle, player.Output!.IsPlaying));
        Frames.Run(2);
        // After 2.3 seconds the first film has been over for 1.3, more than three rounds of the
        // 0.4 seconds of the second. It still plays, so it does repeat.
        Assert.Equal(("Two", FilmStatus.Playing), (player.Clip!.Name, player.Status));
        player.Stop();
        Assert.Equal((FilmStatus.Stopped, false), (player.Status, player.Output.IsPlaying));
    }

    [Fact]
    public void A_prepared_film_plays_at_its_speed_shows_its_pictures_and_tells_its_end()
    {
        List<string> seen = [];
        player.Clip = Resources.Load<FilmClip>("Video/One");
        player.Prepared += p => seen.Add($"{p.Texture!.Width} x {p.Texture.Height}");
        player.EndReached += _ => seen.Add("end");
        player.Prepare();
        Frames.Until(() => seen.Count > 0);
        player.Speed = 2;
        player.Play();
        Frames.Run(0.46f);
        // At double speed 0.46 seconds cover 0.92 of the film's 1 second, so its end isn't told
        // yet. Another 0.08 bring it to 1.08.
        Assert.Equal(["8 x 6"], seen);
        Frames.Run(0.08f);
        Assert.Equal(["8 x 6", "end"], seen);
        Assert.Equal(FilmStatus.PlayEnd, player.Status);
    }

    [Fact]
    public void Who_stops_a_film_or_sets_another_hears_nothing_of_the_earlier_preparation()
    {
        List<string> prepared = [];
        player.Prepared += p => prepared.Add(p.Clip!.Name);
        player.SetFile("Video/One");
        player.Prepare();
        // Stop cancels the first preparation and the SetFile below the second one, so neither may
        // report.
        player.Stop();
        player.Prepare();
        player.SetFile("Video/Two");
        player.Prepare();
        Frames.Until(() => prepared.Count > 0);
        // Gives a cancelled preparation time to show up late, if it were still running.
        Frames.Run(.2f);
        Assert.Equal(["Two"], prepared);
    }

    [Fact]
    public void A_missing_film_is_an_error()
    {
        using Logged log = new();
        player.SetFile("Video/None");
        Assert.Equal((FilmStatus.Error, "there is no film Video/None"), (player.Status, Assert.Single(log.Lines)));
    }

    [Theory]
    [InlineData("0", true)]
    [InlineData("2 3", true)]
    [InlineData("0 1 2 3", false)]
    public void Broken_pictures_cost_one_line_and_a_film_of_nothing_else_its_playing(string broken, bool plays)
    {
        Film("Video/Bad.usm", 4, [.. broken.Split(' ').Select(int.Parse)]);
        using Logged log = new();
        var prepared = false;
        player.Prepared += _ => prepared = true;
        player.SetFile("Video/Bad.usm");
        player.Prepare();
        // Waits for either outcome: a film with at least one good picture gets prepared, one with
        // none ends in an error.
        Frames.Until(() => prepared || player.Status == FilmStatus.Error);
        Assert.Equal(plays, prepared);
        player.Play();
        Frames.Run(.15f, .01f);
        // Who unpacks is one picture ahead.
        Frames.Until(() => log.Faults.Count > 0, 1e-5f);
        Frames.Run(.5f, .01f);
        // The run above goes past the film's 0.4 seconds, so every bad picture has had its turn,
        // and still there is one line.
        Assert.Single(log.Faults);
    }

    [Fact]
    public void A_film_that_is_cut_off_is_an_error()
    {
        var file = Path.Combine(folder.Path, "Video/Cut.usm");
        // Keeps the first 2000 bytes, so the bundle breaks off in the middle.
        File.WriteAllBytes(file, File.ReadAllBytes(Path.Combine(folder.Path, "Video/One.film"))[..2000]);
        using Logged log = new();
        player.SetFile(file);
        Assert.Equal((FilmStatus.Error, 1), (player.Status, log.Faults.Count));
    }

    [Fact]
    public void Unseen_a_film_and_its_sound_wait()
    {
        player.Category = "music";
        player.SetFile("Video/One");
        player.Play();
        Frames.Run(.2f);
        var position = player.Position;
        player.Object.SetActive(false);
        Frames.Run(.3f);
        // An inactive object halts both the position and the sound. Once active again, the film
        // goes on from where it stood.
        Assert.Equal((position, false), (player.Position, player.Output!.IsPlaying));
        player.Object.SetActive(true);
        Frames.Run(.1f);
        Assert.Equal((position + .1f, true), (player.Position, player.Output.IsPlaying));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_film_that_is_set_while_another_plays_begins_at_its_start_and_reports_later(bool byPath)
    {
        player.Clip = Resources.Load<FilmClip>("Video/One");
        player.Play();
        Frames.Run(0.3f);
        var prepared = false;
        player.Prepared += _ => prepared = true;
        if (byPath) player.SetFile("Video/Two");
        else player.Clip = Resources.Load<FilmClip>("Video/Two");
        player.Prepare();
        // Checked before any further frame: the new film stands at its start and counts as
        // playing, but Prepared must not come from within the call.
        Assert.Equal((0f, false, true), (player.Position, prepared, player.IsPlaying));
        Frames.Until(() => prepared);
        // Taking the clip away also silences the sound of the film that was playing.
        player.Clip = null;
        Assert.False(player.Output!.IsPlaying);
    }
}
