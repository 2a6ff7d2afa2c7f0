using System.Collections;
using System.Globalization;
using System.IO;
using System.Linq;

/// <summary>What scripts lack or can't reach: callbacks, placement, files, device, formats, forbidden words.</summary>
public static class LuaUtil
{
    /// <summary>Forbidden words by their first character; none until first needed.</summary>
    public static Dictionary<char, List<string>>? commonBadWords;
    /// <summary>Words that only officials may use in names; none until first needed.</summary>
    public static Dictionary<char, List<string>>? officialBadWords;
    public static Dictionary<char, List<string>>? BadWords => commonBadWords;

    static readonly DateTime startTime = new(1970, 1, 1);

    static LuaUtil() => Statics.Reset(typeof(LuaUtil));

    public static Action Action(LuaFunction func) => func.Call;

    /// <param name="classname">With its namespace. Only classes that scripts may reach are found.</param>
    public static Type? GetType(string classname) => LuaManager.GetMainState()?.ClassNamed(classname);

    public static Component AddComponent(SceneObject go, string classname)
    {
        if (GetType(classname) is { IsAbstract: false } type && type.IsSubclassOf(typeof(Component))) return go.Add(type);
        throw new ScriptArgumentException($"there is no component {classname}");
    }

    public static SceneObject? LoadTemplate(string name) => Resources.Load<SceneObject>(name);

    public static void SetPos(SceneObject? obj, float x, float y, float z)
    {
        if (Exists(obj)) SetPos(obj!.Transform, x, y, z);
    }

    public static void SetPos(Transform? tran, float x, float y, float z)
    {
        if (Exists(tran)) tran!.Position = new(x, y, z);
    }

    public static void SetLocalPos(SceneObject? obj, float x, float y, float z)
    {
        if (Exists(obj)) SetLocalPos(obj!.Transform, x, y, z);
    }

    public static void SetLocalPos(Transform? tran, float x, float y, float z)
    {
        if (Exists(tran)) tran!.LocalPosition = new(x, y, z);
    }

    public static void ResetTransform(SceneObject? obj)
    {
        if (Exists(obj)) ResetTransform(obj!.Transform);
    }

    public static void ResetTransform(Transform? tran)
    {
        if (Exists(tran)) (tran!.Position, tran.Rotation, tran.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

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

    public static void SetImageTexture(Image? image, Texture? texture)
    {
        if (image != null && texture != null) image.Sprite = Whole(texture);
    }

    public static void SetImageTexture(CircleImage? image, Texture? texture)
    {
        if (image != null && texture != null) image.sprite = Whole(texture);
    }

    public static void SetImageTexture(RawImage? image, Texture? texture)
    {
        if (image != null && texture != null) image.Texture = texture;
    }

    /// <summary>Seconds since 1970 by the local clock.</summary>
    public static string GetTimeNow() => (DateTime.Now - startTime).TotalSeconds.ToString("G15", CultureInfo.InvariantCulture);

    public static string GetCachePath() => App.CacheFolder;
    public static string GetPersistentPath() => App.DataFolder;
    public static void CreateDirectory(string savePath) => Directory.CreateDirectory(PlayerFolders.Check(savePath));
    public static bool FileExist(string path) => File.Exists(PlayerFolders.Check(path));

    public static bool IsOpenLocationServices() => LocationService.Current.IsEnabledByUser;
    /// <param name="callback">Gets the state, longitude and latitude.</param>
    public static void GetLocaltionInfo(Action<int, float, float>? callback) => LocaltionHelper.Inst.GetLocation(callback);
    public static float GetBatteryLevel() => AndroidTools.Current.getBatteryLevel();
    public static bool GetBatteryCharge() => AndroidTools.Current.getBatteryState();
    /// <summary>0 none, 1 by the carrier, 2 by a local network.</summary>
    public static int GetNetworkState() => (int)Device.Network;
    public static void PickDate(LuaFunction func) => PickDateHelper.Inst.PickDate(func);

    /// <param name="args">The values one by one, or one list of them.</param>
    public static string StringFormat(string str, params object?[] args) => PlaceholderText.Format(str, args switch
    {
        [IList list] => list.Cast<object?>(),
        [LuaTable table] => table.ToArray(),
        _ => args,
    });

    /// <summary>The first number divided by the second; both may have 64 bits.</summary>
    public static float Int64Prsent(string str1, string str2) =>
        (float)(double.Parse(str1, CultureInfo.InvariantCulture) / double.Parse(str2, CultureInfo.InvariantCulture));

    /// <summary>Shortens the words if "name:words" doesn't fit into the text's rectangle.</summary>
    public static string SetTextWithEllipsis(Label textComponent, string name, string words, bool isCross)
    {
        var line = $"{name}:{words}";
        var visible = textComponent.CountVisible(line, ((RectTransform)textComponent.Transform).Size);
        if (visible >= line.Length) return words;
        // Room for what follows the words.
        var rest = isCross ? 20 : 8;
        if (words.Length <= rest) return words + "...";
        var cut = Math.Clamp(visible - rest, 0, words.Length);
        if (cut > 0 && char.IsHighSurrogate(words[cut - 1])) cut--;
        return words[..cut] + "...";
    }

    public static Dictionary<char, List<string>> ParseWordCheck(string fileName)
    {
        var list = ResManager.Inst.LoadText("XML/Client/" + fileName) ?? throw new ScriptArgumentException($"there is no list of words {fileName}");
        return ForbiddenWords.Parse(list);
    }

    public static bool CheckWord(string word) => ForbiddenWords.Contains(commonBadWords ??= ParseWordCheck("WordCheck"), word);
    public static bool CheckOfficialWord(string word) => ForbiddenWords.Contains(officialBadWords ??= ParseWordCheck("OfficialWordCheck"), word);

    /// <summary>True if the text held forbidden words; the result then has stars in their place.</summary>
    public static bool CheckWordHandle(string? word, out string resultStr)
    {
        commonBadWords ??= ParseWordCheck("WordCheck");
        var masked = string.IsNullOrEmpty(word) ? null : ForbiddenWords.Mask(commonBadWords, word);
        resultStr = masked ?? word ?? "";
        return masked != null;
    }

    static Sprite Whole(Texture texture) => new(texture, Vector2.Zero, new(texture.Width, texture.Height), Vector2.Zero);

    static bool Exists<T>(T? o) where T : EngineObject
    {
        if (o == null) EngineLog.Error($"{typeof(T).Name} is null");
        return o != null;
    }
}
