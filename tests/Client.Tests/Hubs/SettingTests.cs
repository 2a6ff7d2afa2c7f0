/*
 * Checks where SettingConfig takes its values from: the game's tables first, the player's stored
 * choices once there are any, and the values in code if a row is missing. InitConfig reads them
 * all, so a test calls it a second time to play a new start. Stored values go to a temporary data
 * folder, and sound settings are also checked at the volume of their category.
 */
namespace Client.Tests;

public sealed class SettingTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();

    public SettingTests()
    {
        App.DataFolder = folder.Path;
        ResManager.Inst.InitResData();
    }

    public void Dispose()
    {
        world.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void The_tables_say_what_holds_until_the_player_chooses()
    {
        SettingConfig.InitConfig();
        Assert.Equal((1, 15, true, 1), (SettingConfig.ShownPcCount, SettingConfig.PlayerShownLimit, SettingConfig.ShowOtherPartner, StoredSettings.GetInt("ShowOtherPartner")));
        Assert.Equal((true, .8f, true, .8f, false), (SettingConfig.BGMOn, SettingConfig.BGMValue, SettingConfig.SEOn, SettingConfig.SEValue, SettingConfig.DarkenOn));
        // The next device may be a better one.
        Assert.Equal((0, false), (SettingConfig.DisplayQuality, StoredSettings.Has("DefaultDisplayQuality")));

        (SettingConfig.DisplayQuality, SettingConfig.ShownPcCount, SettingConfig.SEOn, SettingConfig.HighFps) = (1, 5, false, 1);
        // For this setting 1 means on and 2 off, so it must come back as false. The chosen count
        // of 5 also replaces the limit of 15 that held before a choice was made.
        StoredSettings.Set("ShowOtherPartner", 2);
        SettingConfig.InitConfig();
        Assert.Equal((1, 5, 5, false, false, 1), (SettingConfig.DisplayQuality, SettingConfig.ShownPcCount, SettingConfig.PlayerShownLimit, SettingConfig.ShowOtherPartner, SettingConfig.SEOn, SettingConfig.HighFps));
        // Effects were stored as off, so after the second InitConfig their category must be
        // silent.
        Assert.Equal(0, Categories.Volume("sfx"));
    }

    [Fact]
    public void A_volume_set_while_music_is_off_is_heard_when_it_is_on_again()
    {
        SettingConfig.InitConfig();
        SettingConfig.BGMOn = false;
        // While music is off, the new volume is only stored and the category stays at 0. Switching
        // it on applies the stored 0.3.
        SettingConfig.BGMValue = .3f;
        Assert.Equal((0, .3f), (Categories.Volume("music"), StoredSettings.GetFloat("BGMValue")));
        SettingConfig.BGMOn = true;
        Assert.Equal(.3f, Categories.Volume("music"));
    }

    /// <summary>
    /// The quality picks the distance by place from 0: 1 in "80|60|40" gives 60. A quality past the
    /// end takes the last distance, and text that is no number gives 0.
    /// </summary>
    [Theory]
    [InlineData("80|60|40", 1, 60)]
    [InlineData("80|60", 2, 60)]
    [InlineData("80|60|40", 9, 40)]
    [InlineData("far", 0, 0)]
    public void Effects_are_seen_as_far_as_the_quality_allows(string distances, int quality, int expected)
    {
        DataListManager.Inst.Parse("", $"<idspace id='SettingConfig'><r id='1' name='SceneEffectCullDist' param='{distances}'/></idspace>");
        SettingConfig.DisplayQuality = quality;
        Assert.Equal(expected, SettingConfig.GetSceneEffectCullDist());
    }

    [Fact]
    public void A_missing_row_costs_one_line_and_leaves_the_first_value()
    {
        // Only OnHook has a row, and its value 2 means off. The other settings keep the values
        // they have in code, such as -1 for the music volume.
        DataListManager.Inst.Parse("", "<idspace id='SettingConfig'><r id='1' name='OnHook' param='2'/></idspace>");
        using Logged log = new();
        SettingConfig.InitConfig();
        var lines = log.Lines.Count;
        // The second call must add no lines: a missing row is reported once, not at each reading.
        SettingConfig.InitConfig();
        Assert.Equal((15, 15), (lines, log.Lines.Count));
        Assert.Equal((false, true, -1f), (SettingConfig.OnHookOn, SettingConfig.DelegateOn, SettingConfig.BGMValue));
    }
}
