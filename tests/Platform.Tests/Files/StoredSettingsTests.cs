using System.IO;
using Platform.Devices;
using Platform.Files;

namespace Platform.Tests.Files;

public sealed class StoredSettingsTests
{
    [Fact]
    public void Values_are_on_the_disk_at_once_and_survive_a_broken_file()
    {
        using TempFolder one = new(), two = new();
        App.DataFolder = Path.Combine(one.Path, "new");
        StoredSettings.Set("BGMOn", 0);
        StoredSettings.Set("Volume", 0.25f);
        StoredSettings.Set("名", "值\n\"");
        App.DataFolder = two.Path;
        Assert.Equal((1, false), (StoredSettings.GetInt("BGMOn", 1), StoredSettings.Has("名")));
        App.DataFolder = Path.Combine(one.Path, "new");
        Assert.Equal((0, 0.25f, "值\n\"", 5), (StoredSettings.GetInt("BGMOn", 1), StoredSettings.GetFloat("Volume"), StoredSettings.GetText("名"), StoredSettings.GetInt("名", 5)));
        StoredSettings.Delete("BGMOn");
        Assert.False(StoredSettings.Has("BGMOn"));

        two.Write("settings.json", "{ \"a\": ");
        App.DataFolder = two.Path;
        using Logged log = new();
        Assert.False(StoredSettings.Has("a"));
        Assert.Single(log.Lines);
        Assert.True(File.Exists(Path.Combine(two.Path, "settings.json.broken")));
    }
}
