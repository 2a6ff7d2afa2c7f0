using System.Globalization;
using System.IO;

/// <summary>What scripts lack or can't reach: callbacks, placement, files, device, formats, forbidden words.</summary>
public static class LuaUtil
{
    /// <summary>Forbidden words by their first character; none until first needed.</summary>
    public static Dictionary<char, List<string>>? commonBadWords;
    /// <summary>Words that only officials may use in names; none until first needed.</summary>
    public static Dictionary<char, List<string>>? officialBadWords;
    public static Dictionary<char, List<string>>? BadWords;

    static LuaUtil() => Statics.Reset(typeof(LuaUtil));

    static readonly DateTime startTime = new(1970, 1, 1);

    public static Action Action(LuaFunction func) => func.Call;

    /// <param name="classname">With its namespace.</param>
    [Unbuilt] public static Type? GetType(string classname) => null;

    [Unbuilt] public static Component? AddComponent(SceneObject go, string classname) => null;
    [Unbuilt] public static SceneObject? LoadTemplate(string name) => null;

    [Unbuilt] public static void SetPos(SceneObject? obj, float x, float y, float z) { }
    [Unbuilt] public static void SetPos(Transform? tran, float x, float y, float z) { }
    [Unbuilt] public static void SetLocalPos(SceneObject? obj, float x, float y, float z) { }
    [Unbuilt] public static void SetLocalPos(Transform? tran, float x, float y, float z) { }
    [Unbuilt] public static void ResetTransform(SceneObject? obj) { }
    [Unbuilt] public static void ResetTransform(Transform? tran) { }

    public static List<object?> NewList() => [];

    /// <summary>The image never takes hits, whatever the argument says.</summary>
    public static Image CreateImage(bool raycastTarget)
    {
        var image = new SceneObject().Add<Image>();
        image.TakesHits = false;
        return image;
    }

    public static void SetEffectPlayAutomatically(ClipPlayer? simp, bool isOk)
    {
        if (simp != null) simp.PlayAutomatically = isOk;
    }

    [Unbuilt] public static void SetImageTexture(Image? image, Texture? texture) { }
    [Unbuilt] public static void SetImageTexture(CircleImage? image, Texture? texture) { }
    [Unbuilt] public static void SetImageTexture(RawImage? image, Texture? texture) { }

    /// <summary>Seconds since 1970 by the local clock.</summary>
    public static string GetTimeNow() => (DateTime.Now - startTime).TotalSeconds.ToString("G15", CultureInfo.InvariantCulture);

    public static string GetCachePath() => App.CacheFolder;
    public static string GetPersistentPath() => App.DataFolder;
    public static void CreateDirectory(string savePath) => Directory.CreateDirectory(savePath);
    public static bool FileExist(string path) => File.Exists(path);

    [Unbuilt] public static bool IsOpenLocationServices() => false;
    /// <param name="callback">Gets the state, longitude and latitude.</param>
    [Unbuilt] public static void GetLocaltionInfo(Action<int, float, float>? callback) => callback?.Invoke((int)LocaltionHelper.LocaltionState.FAILED, 0, 0);
    [Unbuilt] public static float GetBatteryLevel() => 1;
    [Unbuilt] public static bool GetBatteryCharge() => false;
    /// <summary>0 none, 1 by the carrier, 2 by a local network.</summary>
    [Unbuilt] public static int GetNetworkState() => 2;
    [Unbuilt] public static void PickDate(LuaFunction func) { }

    /// <param name="args">The values one by one, or one list of them.</param>
    [Unbuilt] public static string StringFormat(string str, params object?[] args) => str;

    /// <summary>The first number divided by the second; both may have 64 bits.</summary>
    public static float Int64Prsent(string str1, string str2) =>
        (float)(double.Parse(str1, CultureInfo.InvariantCulture) / double.Parse(str2, CultureInfo.InvariantCulture));

    /// <summary>Shortens the words if "name:words" doesn't fit into the text's rectangle.</summary>
    [Unbuilt] public static string SetTextWithEllipsis(Label textComponent, string name, string words, bool isCross) => words;

    [Unbuilt] public static Dictionary<char, List<string>> ParseWordCheck(string fileName) => [];
    [Unbuilt] public static bool CheckWord(string word) => false;
    [Unbuilt] public static bool CheckOfficialWord(string word) => false;

    /// <summary>True if the text held forbidden words; the result then has stars in their place.</summary>
    [Unbuilt]
    public static bool CheckWordHandle(string? word, out string resultStr)
    {
        resultStr = word ?? "";
        return false;
    }
}
