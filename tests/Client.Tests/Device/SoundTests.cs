/*
 * Checks which sounds play, on which source and how loud, against tiny sheets written to a
 * temporary folder. The constructor builds the scene's three sources, the sheet files and the two
 * tables, and only then takes the manager. Tests start cues through SoundManager and look at the
 * sources, at the log of faults or, through Heard, at the mixed samples. The last tests leave the
 * manager aside and ask SoundMiddleware where films and the file of limits are found.
 */
using static Client.Tests.Ui.Desk;

namespace Client.Tests;

public sealed class SoundTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();
    readonly Logged log = new();
    readonly SoundManager sounds;
    readonly AudioSource actor;

    public SoundTests()
    {
        App.ContentFolder = App.DataFolder = folder.Path;
        SceneObject root = new(SoundMiddleware.RootName);
        foreach (var name in (string[])["CommonSource", "VoiceSource", "BGMSource"]) new SceneObject(name, root.Transform).Add<AudioSource>();
        actor = new SceneObject("Actor").Add<AudioSource>();
        foreach (var sheet in (string[])["UI", "Talk", "Bow_01", "Bow_02", "Bow_03", "FT_PC_qianggong_W_01_run_conc", "VO_UI", "Theme"]) Sheet(sheet, sheet);
        // Sound rows point here by place, counted from 1: "click" names 1 and so UI, "cry" names 3
        // and so Job. That row has no file of its own but one per job, here only for job 3.
        Table("CueSheet", "name=\"UI\" Type=\"5\"", "name=\"Talk\" Type=\"1\"", "name=\"Job\" Type=\"2\" FileName_Job3=\"Bow\"", "name=\"Run\" Type=\"9\"", "name=\"VO_UI\" Type=\"4\"",
            "name=\"../UI\" Type=\"5\"", "name=\"None\" Type=\"5\"", "name=\"Cut\" Type=\"5\"", "name=\"Odd\" Type=\"5\"");
        // The later rows are broken on purpose: 6 to 9 lead to sheets that cannot be loaded, 99
        // has no row and 0 names no sheet.
        Table("Sound", "name=\"click\" path=\"UI\" CueSheetID=\"1\"", "name=\"hello\" path=\"Talk\" CueSheetID=\"2\"", "name=\"cry\" path=\"Bow_02\" CueSheetID=\"3\"",
            "name=\"run\" path=\"FT_PC_qianggong_W_01_run_conc\" CueSheetID=\"4\"", "name=\"shout\" path=\"VO_UI\" CueSheetID=\"1\"", "name=\"outside\" path=\"UI\" CueSheetID=\"6\"",
            "name=\"missing\" path=\"x\" CueSheetID=\"7\"", "name=\"cut\" path=\"Cut\" CueSheetID=\"8\"", "name=\"odd\" path=\"Odd\" CueSheetID=\"9\"",
            "name=\"theme\" path=\"Theme\" CueSheetID=\"1\"", "name=\"lost\" path=\"x\" CueSheetID=\"99\"", "name=\"bare\" path=\"UI\" CueSheetID=\"0\"");
        SettingConfig.InitConfig();
        sounds = SoundManager.Inst;
        // Faults from the setup are dropped, so that the tests count only their own.
        log.Faults.Clear();
    }

    public void Dispose()
    {
        log.Dispose();
        PLAYER.CurrentActorInfo = null!;
        world.Dispose();
        folder.Dispose();
    }

    /// <summary>
    /// Writes a sheet with a single cue and its bank of one wave. The samples all have the same
    /// value, a quarter of full scale, so a mixed sample shows the volume wherever it is taken.
    /// Only Theme belongs to the music category.
    /// </summary>
    void Sheet(string name, string cue)
    {
        folder.Write($"Sound/{name}.acb", $"{cue}: a.wav {(name == "Theme" ? "music" : "sfx")}\n");
        var samples = new short[22_050];
        Array.Fill(samples, (short)8192);
        BundleWriter.Write(System.IO.Path.Combine(folder.Path, $"Sound/{name}.awb"), [("a.wav", WaveFile.Write(samples, 22_050))]);
    }

    /// <summary>
    /// Returns the last sample of the second buffer, when the fade is over. A frame is stepped
    /// first, so that what the test has just changed is taken in.
    /// </summary>
    static float Heard()
    {
        FrameLoop.Step(0.01f);
        var buffer = new float[882];
        // The first call fades in.
        Mixer.Fill(buffer);
        Mixer.Fill(buffer);
        return buffer[^1];
    }

    [Theory]
    [InlineData("click", "Common")]
    [InlineData("hello", "Voice")]
    [InlineData("cry", "Voice")]
    [InlineData("run", "Common")]
    [InlineData("nothing", null)]
    [InlineData("bare", null)]
    [InlineData("", null)]
    public void The_first_play_loads_the_sheets_of_its_kind(string sound, string? source)
    {
        // Job 3 makes the Job row lead to the Bow sheets, where "cry" finds its cue Bow_02.
        PLAYER.CurrentActorInfo = new ActorInfo { baseId = 3 };
        sounds.PlayCue(sound);
        Assert.Equal((source == "Common", source == "Voice"), (sounds.commonSource!.IsPlaying, sounds.voiceSource!.IsPlaying));
        sounds.RemoveCueSheet();
        Assert.Equal((false, false), (sounds.commonSource.IsPlaying, sounds.voiceSource.IsPlaying));
        // Removing the sheets also stopped the sources. The same cue must load its sheet again and
        // play, and unknown, unbound or empty names must stay silent without a fault.
        sounds.PlayCue(sound);
        Assert.Equal(source != null, sounds.commonSource.IsPlaying || sounds.voiceSource.IsPlaying);
        Assert.Empty(log.Faults);
    }

    [Fact]
    public void In_a_dungeon_an_actor_brings_its_voices()
    {
        // "shout" names the sheet UI, but its cue is in VO_UI, which is not loaded outside a
        // dungeon.
        sounds.PlayActorCue("shout", actor);
        Assert.False(actor.IsPlaying);
        // Drops what has been loaded, so that the next play loads anew, this time inside the map.
        sounds.RemoveCueSheet();
        Table("Zone", "name=\"cave\" MapType=\"5\"");
        MapManager.Inst.LoadMap(1);
        sounds.PlayActorCue("shout", actor);
        Assert.True(actor.IsPlaying);
    }

    [Fact]
    public void Each_switch_and_volume_reaches_only_its_own()
    {
        sounds.SFXVolume(1);
        sounds.MusicVolume(.5f);
        sounds.PlayBGM("theme");
        var music = Heard();
        sounds.PlayCue("click");
        // Music at half volume gives one part and the effect at full volume two, so together they
        // are three times the music alone.
        Assert.Equal(music * 3, Heard(), 1e-3f);
        sounds.SFXVolume(0);
        Assert.Equal(music, Heard(), 1e-3f);
        SettingConfig.SEOn = SettingConfig.BGMOn = false;
        sounds.Stop();
        sounds.BGMStop();
        sounds.PlayCue("click");
        sounds.PlayBGM("theme");
        // With effects switched off the actor's source still starts, but nothing of it is heard,
        // whereas the common source does not start at all.
        sounds.PlayActorCue("click", actor);
        Assert.Equal((false, false, true, 0f), (sounds.commonSource!.IsPlaying, sounds.bgmSource!.IsPlaying, actor.IsPlaying, Heard()));
    }

    [Fact]
    public void While_paused_nothing_begins_but_voices()
    {
        sounds.PlayCue("click");
        sounds.Pause(true);
        sounds.PlayCue("click");
        // Without an actor there is no source of its own to play on, and the pause holds the cue
        // back.
        sounds.PlayActorCue("click", null);
        Assert.False(sounds.commonSource!.IsPlaying);
        sounds.PlayActorCue("click", actor);
        Assert.True(actor.IsPlaying);
        sounds.PlayCue("hello");
        Assert.True(sounds.voiceSource!.IsPlaying);
        sounds.Pause(false);
        // The click that was playing before the pause goes on from there.
        Assert.True(sounds.commonSource.IsPlaying);
    }

    [Theory]
    [InlineData("missing")]
    [InlineData("cut")]
    [InlineData("odd")]
    [InlineData("outside")]
    public void A_sheet_that_cannot_be_had_costs_one_line(string sound)
    {
        // The bank is written whole and then cut to 20,000 bytes, less than the 44,100 its samples
        // need. So the sheet is found but cannot be read to its end.
        Sheet("Cut", "Cut");
        var bank = System.IO.Path.Combine(folder.Path, "Sound/Cut.awb");
        System.IO.File.WriteAllBytes(bank, System.IO.File.ReadAllBytes(bank)[..20_000]);
        folder.Write("Sound/Odd.acb", "no cue at all\n");
        // Three tries may cost only one fault, so a failed sheet has to be remembered.
        for (var i = 0; i < 3; i++) sounds.PlayCue(sound);
        Assert.False(sounds.commonSource!.IsPlaying);
        Assert.Single(log.Faults);
    }

    [Fact]
    public void A_sound_without_its_sheets_row_or_its_job_is_no_fault_of_the_player()
    {
        sounds.PlayCue("lost");
        Assert.Equal("CheckCueType  sheetData is null !!!!!!!!!!!!", Assert.Single(log.Faults));
        PLAYER.CurrentActorInfo = null!;
        sounds.PlayCue("cry");
        PLAYER.CurrentActorInfo = new ActorInfo { baseId = 4 };
        sounds.PlayCue("cry");
        // The count is still 1: neither a missing actor nor job 4, which has no column in the Job
        // row, adds a fault.
        Assert.Single(log.Faults);
    }

    /// <summary>
    /// S stands for the shipped files and D for the downloads. Any quality but 0 asks for the small
    /// film. With downloads on, the small film is found in D, while the large one is not there and
    /// falls back to S/LocalRes. Nothing is ever written to S, so a path returned from there does
    /// not prove that the file exists.
    /// </summary>
    [Theory]
    [InlineData(false, 0, "Movie/a.usm", "S/Movie/a.usm")]
    [InlineData(false, 1, "Movie/a.usm", "S/Movie/a_small.usm")]
    [InlineData(false, 2, "/full/a.usm", "/full/a_small.usm")]
    [InlineData(true, 0, "Movie/a.usm", "S/LocalRes/Movie/a.usm")]
    [InlineData(true, 1, "Movie/a.usm", "D/Res/Assets/Movie/a_small.usm")]
    public void Downloaded_films_come_first_and_small_ones_for_small_pictures(bool hotFix, int quality, string film, string expected)
    {
        CFG.assetBundleMode = true;
        (App.StreamingFolder, App.ContentFolder) = (folder.Path + "/S", folder.Path);
        folder.Write("D/Res/Assets/Movie/a_small.usm", "");
        SoundMiddleware.InitHotFixConfig(hotFix, folder.Path + "/D/Res/");
        SoundMiddleware.SetMovieQuality(quality);
        var found = SoundMiddleware.GetCustomMoviePath(film);
        // Takes off the temporary folder and evens out the slashes, so that the expected paths
        // hold on each system.
        Assert.Equal(expected, found.Replace(folder.Path + "/", "").Replace('\\', '/'));
    }
    [Theory]
    [InlineData("D/Res/Assets/own.acf", "own.acf")]
    [InlineData("S/LocalRes/own.acf", "own.acf")]
    [InlineData("elsewhere/own.acf", "/elsewhere/own.acf")]
    public void The_limits_are_found_among_downloads_shipped_files_and_by_their_whole_path(string place, string name)
    {
        CFG.assetBundleMode = true;
        App.StreamingFolder = folder.Path + "/S";
        // The content is no valid limit on purpose: the fault that quotes it proves that this very
        // file was found and read.
        folder.Write(place, "cut");
        SoundMiddleware.InitHotFixConfig(true, folder.Path + "/D/Res/");
        // Attribute values must be constants, so a leading slash marks the case in which the
        // temporary folder is put in front.
        SoundMiddleware.CustomLoadConfigFile(name[0] == '/' ? folder.Path + name : name);
        Assert.Contains("\"cut\" is no limit", Assert.Single(log.Faults));
    }
}
