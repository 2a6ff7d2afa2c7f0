/*
 * Tests that StoredSettings writes values through to settings.json in App.DataFolder and copes
 * with files it can't read or write. The store is static, so changing DataFolder is how these
 * tests make it leave its values in memory and read from disk. Logged catches the error lines,
 * whose number is part of what is checked.
 */
using System.IO;
using Platform.Devices;

namespace Platform.Tests.Files;

public sealed class StoredSettingsTests
{
    [Fact]
    public void Values_are_on_the_disk_at_once_and_survive_a_broken_file()
    {
        using TempFolder one = new(), two = new();
        // This folder doesn't exist yet; the first Set has to create it.
        App.DataFolder = Path.Combine(one.Path, "new");
        StoredSettings.Set("BGMOn", 0);
        StoredSettings.Set("Volume", 0.25f);
        StoredSettings.Set("名", "值\n\"");
        // As scripts do it.
        StoredSettings.Set("LastServerIP", null);
        App.DataFolder = two.Path;
        // Reading in the second folder shows that nothing is carried over, so the values below
        // must come from the file.
        Assert.Equal((1, false), (StoredSettings.GetInt("BGMOn", 1), StoredSettings.Has("名")));
        App.DataFolder = Path.Combine(one.Path, "new");
        // The text under the last key is no number, so GetInt gives the fallback 5.
        Assert.Equal((0, 0.25f, "值\n\"", 5), (StoredSettings.GetInt("BGMOn", 1), StoredSettings.GetFloat("Volume"), StoredSettings.GetText("名"), StoredSettings.GetInt("名", 5)));
        StoredSettings.Delete("BGMOn");
        Assert.False(StoredSettings.Has("BGMOn"));

        two.Write("settings.json", "{ \"a\": ");
        App.DataFolder = two.Path;
        using Logged log = new();
        Assert.False(StoredSettings.Has("a"));
        Assert.Single(log.Lines);
        // The unreadable file is kept under another name instead of being lost.
        Assert.True(File.Exists(Path.Combine(two.Path, "settings.json.broken")));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{ \"BGMOn\": \"1\", \"SEO")]
    [InlineData("{ \"BGMOn\": 1 }")]
    [InlineData("{ \"BGMOn\": null }")]
    [InlineData("[ 3 ]")]
    public void The_last_good_state_outlives_a_broken_file(string text)
    {
        using TempFolder folder = new(), other = new();
        App.DataFolder = folder.Path;
        StoredSettings.Set("BGMOn", 0);
        StoredSettings.Set("SEOn", 1);
        App.DataFolder = other.Path;
        // A read in the other folder makes the store let go of the first one's values, so the
        // broken file is really read later.
        StoredSettings.GetInt("BGMOn");
        // Even well-formed JSON counts as broken if a value is no string, as with the number 1 or
        // null: settings are stored as text.
        folder.Write("settings.json", text);
        // Nothing can be set aside here.
        Directory.CreateDirectory(Path.Combine(folder.Path, "settings.json.broken"));

        App.DataFolder = folder.Path;
        using Logged log = new();
        // The fallback 5 would show that the values were lost; 0 and 1 are those set before the
        // file broke.
        Assert.Equal((0, 1), (StoredSettings.GetInt("BGMOn", 5), StoredSettings.GetInt("SEOn", 5)));
        Assert.Single(log.Lines);
    }

    [Fact]
    public void Changes_that_are_not_kept_are_forgotten()
    {
        using TempFolder folder = new();
        App.DataFolder = folder.Path;
        StoredSettings.Set("AutoBattleOn", 1);
        StoredSettings.IsKept = false;
        StoredSettings.Set("AutoBattleOn", 0);
        Assert.Equal(0, StoredSettings.GetInt("AutoBattleOn"));
        // While IsKept is false, a change is seen by readers but leaves the file alone. Setting it
        // to true again drops the 0 and brings back the stored 1.
        Assert.Contains("\"AutoBattleOn\": \"1\"", File.ReadAllText(Path.Combine(folder.Path, "settings.json")));
        StoredSettings.IsKept = true;
        Assert.Equal(1, StoredSettings.GetInt("AutoBattleOn"));
    }

    [Fact]
    public void Without_a_place_to_store_them_they_hold_for_this_run()
    {
        using TempFolder folder = new();
        // A file stands where the data folder should be, so no folder can be made and every write
        // below fails.
        var place = folder.Write("data", "");
        App.DataFolder = place;
        using Logged log = new();
        for (var i = 1; i <= 3; i++) StoredSettings.Set("Volume", i);
        Assert.Equal(3, StoredSettings.GetInt("Volume"));
        // Three failed writes give a single line.
        Assert.Single(log.Lines);

        File.Delete(place);
        StoredSettings.Set("Volume", 4);
        Assert.Contains("\"4\"", File.ReadAllText(Path.Combine(place, "settings.json")));
        Directory.Delete(place, true);
        folder.Write("data", "");
        StoredSettings.Set("Volume", 5);
        // The successful write in between ends the silence, so the new failure is logged again:
        // two lines in all.
        Assert.Equal(2, log.Lines.Count);
    }
}
