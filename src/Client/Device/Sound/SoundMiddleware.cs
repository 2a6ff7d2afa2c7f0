using System.IO;

/// <summary>Finds and loads sounds and films: downloaded files come before those that were shipped.</summary>
/// <remarks>Sits on the root of the sound sources, whose children are "CommonSource", "VoiceSource" and "BGMSource".</remarks>
public class SoundMiddleware : Script
{
    /// <summary>Of the root object, and the path of its template.</summary>
    public const string RootName = "SoundMiddleware";

    public static bool hoxfixMode;
    public static string? localPath;
    public static string? streamingAssetPath;
    /// <summary>0 is the best; every other takes the small films.</summary>
    public static int movieQuality;

    static SoundMiddleware() => Statics.Reset(typeof(SoundMiddleware));

    public string configFile = "";
    public List<CueSheetEntry> cueSheets = [];

    // Bundles and what goes with them lie apart from the content that the program is made with.
    static string Root => CFG.assetBundleMode ? App.StreamingFolder : App.ContentFolder;

    /// <summary>Before the root object is made.</summary>
    public static void InitHotFixConfig(bool hotFix, string localResPath)
    {
        hoxfixMode = hotFix;
        localPath = localResPath + "Assets/";
        streamingAssetPath = Path.Combine(Root, "LocalRes/");
    }

    public static void SetMovieQuality(int quality) => movieQuality = quality;
    public static string GetCustomMoviePath(string path) => Find(movieQuality == 0 ? path : path.Replace(".usm", "_small.usm"));
    /// <summary>Of shipped files it alone may lie anywhere.</summary>
    public static void CustomLoadConfigFile(string file) => Limits.Load(Find(file, Path.Combine(streamingAssetPath ?? "", file)));

    /// <param name="name">The file's own if empty.</param>
    public static CueSheetEntry CustomLoadCueSheetFile(string cueSheetFile, string waveDataFile, string name = "")
    {
        if (name == "") name = Path.GetFileNameWithoutExtension(cueSheetFile);
        Cues.AddSheet(name, Inside(cueSheetFile), Inside(waveDataFile));
        return new() { name = name, cueSheetFile = cueSheetFile, waveDataFile = waveDataFile };
    }

    /// <param name="name">The file's own if empty.</param>
    public static CueSheetEntry AddCueSheet(string name, string cueSheetFile, string waveDataFile) => CustomLoadCueSheetFile(cueSheetFile, waveDataFile, name);

    protected override void OnCreate()
    {
        Objects.KeepOverScenes(Object);
        if (configFile != "") CustomLoadConfigFile(configFile);
        foreach (var sheet in cueSheets) AddCueSheet(sheet.name, sheet.cueSheetFile, sheet.waveDataFile);
    }

    // Tables name these files, and tables come from outside.
    static string Inside(string file) => AssetPath.IsInside(file) ? Find(file) : "";

    static string Find(string file) => Find(file, streamingAssetPath + file);

    /// <summary>A shipped file is never looked for: who opens it tells what is missing.</summary>
    static string Find(string file, string shipped)
    {
        if (hoxfixMode) file = File.Exists(localPath + file) ? localPath + file : shipped;
        return Path.IsPathRooted(file) || file.Contains(':') ? file : Path.Combine(Root, file);
    }
}
