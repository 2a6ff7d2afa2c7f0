/// <summary>Loads sounds and films: downloaded files come before those that were shipped.</summary>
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

    /// <summary>Before the root object is made.</summary>
    public static void InitHotFixConfig(bool hotFix, string localResPath)
    {
        hoxfixMode = hotFix;
        localPath = localResPath + "Assets/";
        streamingAssetPath = System.IO.Path.Combine(App.StreamingFolder, "LocalRes/");
        Cues.LocalFolder = hotFix ? localPath : "";
    }

    public static void SetMovieQuality(int quality) => movieQuality = quality;
    [Unbuilt] public static string GetCustomMoviePath(string path) => path;
    [Unbuilt] public static void CustomLoadConfigFile(string file) { }
    /// <summary>The sheet with the files that were found for it.</summary>
    [Unbuilt] public static CueSheetEntry CustomLoadCueSheetFile(string cueSheetFile, string waveDataFile) => new() { cueSheetFile = cueSheetFile, waveDataFile = waveDataFile };
    /// <param name="name">The file's own if empty.</param>
    public static CueSheetEntry AddCueSheet(string name, string cueSheetFile, string waveDataFile)
    {
        if (name == "") name = System.IO.Path.GetFileNameWithoutExtension(cueSheetFile);
        Cues.AddSheet(name, cueSheetFile, waveDataFile);
        return new() { name = name, cueSheetFile = cueSheetFile, waveDataFile = waveDataFile };
    }

    protected override void OnCreate()
    {
        Objects.KeepOverScenes(Object);
        foreach (var sheet in cueSheets) AddCueSheet(sheet.name, sheet.cueSheetFile, sheet.waveDataFile);
    }
}
