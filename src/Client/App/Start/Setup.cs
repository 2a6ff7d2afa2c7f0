using System.IO;
using System.Linq;
using Logger;

/// <summary>What must hold before the first template is read.</summary>
public static class Setup
{
    static readonly string[] layers =
        ["Character", "Tok", "CharacterEffect", "Map_NoBloom", "PlayerActor", "HitBounds", "SceneEffect", "FormationGrid"];

    // Scripts know a scene by its place in this list: add new ones at the end. The other places of the table "Zone" follow by themselves.
    static readonly string[] scenes =
    [
        "Scene/Launch", "Scene/Title", "Scene/Login", "Scene/SelectCharacter", "Scene/Scene_Formation", "Scene/Scene_Resonance",
        "Zone/town", "Zone/arena",
    ];

    static IEnumerable<string> OtherPlaces()
    {
        var folder = Path.Combine(App.ContentFolder, "Zone");
        if (!Directory.Exists(folder)) return [];
        return Directory.EnumerateFiles(folder, "*.scene").Select(static file => "Zone/" + Path.GetFileNameWithoutExtension(file)).Order(StringComparer.Ordinal);
    }

    /// <summary>For settings and downloads; two games on one machine need two.</summary>
    /// <param name="folder">None: the user's own.</param>
    /// <exception cref="FormatException">The user has none, and none can be made.</exception>
    public static void UseFolder(string? folder)
    {
        App.PackageId = CFG.appName;
        App.DataFolder = WritableFolder.Make(folder ?? Path.Combine(OwnFolder(), CFG.appName));
        App.CacheFolder = Path.Combine(App.DataFolder, "cache");
    }

    static string OwnFolder()
    {
        try
        {
            // A new user has none yet.
            var folder = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
            if (folder != "") return folder;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
        }
        throw new FormatException("You have no folder in which the game could keep anything: name one with --data");
    }

    /// <summary>Templates speak of them.</summary>
    public static void NameLayers()
    {
        for (var i = 0; i < layers.Length; i++) Layers.Set(8 + i, layers[i]);
    }

    /// <param name="fromBundles">Else all comes from the content folder.</param>
    public static void Prepare(bool fromBundles = false)
    {
        NameLayers();
        Scenes.BuiltIn.Clear();
        Scenes.BuiltIn.AddRange(scenes);
        Scenes.BuiltIn.AddRange(OtherPlaces().Except(scenes));
        CFG.assetBundleMode = fromBundles;
        FilmPlayer.Locate = SoundMiddleware.GetCustomMoviePath;
        (PlatformLog.Sink, PlatformLog.WarnSink, PlatformLog.ErrorSink) = (EngineLog.Info, EngineLog.Warning, EngineLog.Error);
    }
}
