/*
 * Plays cues from a small sheet and checks them from two sides: the status of the playback handle
 * and the samples the mixer puts out. The constructor writes the sheet and its bundle into a
 * temporary folder that becomes the content folder, and each test loads the sheet itself, after
 * changing the files if it needs to. Dispose removes the sheet before it deletes the folder. The
 * waves hold one constant value, so a volume can be read from a single sample.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Sound;

namespace Platform.Tests.Sound;

public sealed class SoundTests : IDisposable
{
    readonly TempFolder folder = new();
    readonly AudioSource source;

    public SoundTests()
    {
        FrameLoop.Reset();
        folder.Write("Sound/UI.acb", "# interface\nclick: click.wav sfx 0.5\ntheme: theme.wav music loop\n");
        // As parts of 32768 the waves are 0.5 and 0.25. The sheet halves the click, so either cue
        // alone is heard at 0.25. The click lasts 0.5 s, while the theme loops.
        BundleWriter.Write(Path.Combine(folder.Path, "Sound/UI.awb"),
            [("click.wav", WaveMaker.Constant(16384, 0.5f)), ("theme.wav", WaveMaker.Constant(8192, 0.2f, 22_050, 2))]);
        App.ContentFolder = folder.Path;
        source = new SceneObject("CommonSource").Add<AudioSource>();
    }

    public void Dispose()
    {
        Cues.RemoveSheet("UI");
        folder.Dispose();
    }

    /// <summary>
    /// Returns the last sample of the second of two fills, when a short fade from a change of
    /// volume is over. Left and right must agree, also for the mono click.
    /// </summary>
    static float Level(int frames = 441)
    {
        var buffer = new float[frames * 2];
        // The first call may fade.
        Mixer.Fill(buffer);
        Mixer.Fill(buffer);
        Assert.Equal(buffer[^2], buffer[^1]);
        return buffer[^1];
    }

    [Fact]
    public void A_cue_plays_only_while_its_sheet_is_loaded_and_for_its_length()
    {
        Assert.Equal(PlaybackStatus.Removed, source.Play("click").Status);
        Cues.AddSheet("UI", "Sound/UI.acb", "Sound/UI.awb");
        // Adding the sheet twice must not call for two removals: the single RemoveSheet below ends
        // it.
        Cues.AddSheet("UI", "Sound/UI.acb", "Sound/UI.awb");
        Playback click = source.Play("click"), theme = source.Play("theme");
        Time.Scale = 0;
        // Sound runs on though the time scale is 0: at 0.48 s the click of 0.5 s still plays, at
        // 0.54 s it is gone.
        Frames.Run(0.48f);
        Assert.Equal((PlaybackStatus.Playing, PlaybackStatus.Playing), (click.Status, theme.Status));
        Frames.Run(0.06f);
        Assert.Equal((PlaybackStatus.Removed, PlaybackStatus.Playing), (click.Status, theme.Status));
        Cues.RemoveSheet("UI");
        Assert.Equal(PlaybackStatus.Removed, source.Play("click").Status);
        Assert.Equal(PlaybackStatus.Removed, theme.Status);
        Cues.AddSheet("UI", "Sound/UI.acb", "Sound/UI.awb");
        theme = source.Play("theme");
        Objects.DestroyNow(source.Object);
        Assert.Equal(PlaybackStatus.Removed, theme.Status);
    }

    [Fact]
    public void The_mixer_follows_volumes_pauses_and_fades()
    {
        Cues.AddSheet("UI", "Sound/UI.acb", "Sound/UI.awb");
        var click = source.Play("click");
        Assert.Equal(0.25f, Level(), 1e-3f);
        var theme = source.Play("theme");
        Assert.Equal(0.5f, Level(), 1e-3f);
        Categories.SetVolume("sfx", 0);
        FrameLoop.Step(0.01f);
        Assert.Equal(0.25f, Level(), 1e-3f);
        theme.Pause(true);
        Assert.Equal(0, Level());
        theme.Pause(false);
        theme.Stop(0.2f);
        Frames.Run(0.1f);
        // Halfway through the fade of 0.2 s, half of 0.25 is left. After 0.22 s the theme has
        // ended, while the click is merely muted by its category and keeps its handle.
        Assert.Equal(0.125f, Level(), 1e-2f);
        Frames.Run(0.12f);
        Assert.Equal((0f, PlaybackStatus.Removed), (Level(), theme.Status));
        Assert.NotEqual(PlaybackStatus.Removed, click.Status);
    }

    [Theory]
    [InlineData("click", 0.25f)]
    // A loop may begin in the middle of a note.
    [InlineData("theme", 0)]
    public void A_stroke_is_heard_from_its_first_moment_on(string cue, float first)
    {
        Cues.AddSheet("UI", "Sound/UI.acb", "Sound/UI.awb");
        source.Play(cue);
        var buffer = new float[882];
        Mixer.Fill(buffer);
        Assert.Equal(first, buffer[0], 1e-2f);
    }

    [Fact]
    public void A_broken_sound_file_is_named_and_silent()
    {
        // The bundle is replaced before the sheet is loaded. Three bytes cannot be a wave, and the
        // second Play must not log the fault again.
        BundleWriter.Write(Path.Combine(folder.Path, "Sound/UI.awb"), [("click.wav", [1, 2, 3])]);
        Cues.AddSheet("UI", "Sound/UI.acb", "Sound/UI.awb");
        using Logged log = new();
        Assert.Equal(PlaybackStatus.Removed, source.Play("click").Status);
        source.Play("click");
        Assert.Equal("click.wav: InvalidDataException: no wave file", Assert.Single(log.Lines));
    }

    [Fact]
    public void Many_hits_at_once_stay_clear_and_each_gets_a_handle_that_plays()
    {
        folder.Write("Sound/Game.acf", "# limits\nsfx: 2 0.14\n");
        folder.Write("Sound/UI.acb", "a: click.wav sfx\nb: click.wav sfx\nc: click.wav sfx\n");
        Limits.Load("Sound/Game.acf");
        Cues.AddSheet("UI", "Sound/UI.acb", "Sound/UI.awb");
        foreach (var cue in (string[])["a", "a", "a", "b", "c"]) Assert.Equal(PlaybackStatus.Playing, source.Play(cue).Status);
        // Each play is worth 0.5, so five together would reach 2.5; the level stays at 1 although
        // all five handles report Playing.
        Assert.Equal(1, Level(), 1e-3f);
        // Two seconds outlast every click, so the next one is heard alone.
        Frames.Run(2);
        source.Play("a");
        Assert.Equal(0.5f, Level(), 1e-3f);
    }
}
