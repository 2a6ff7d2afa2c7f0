using HotFix;

/// <summary>What both loaders of scripts share: the bundle that holds all scripts and schemas, and the ending of script names.</summary>
public abstract class LuaFileLoader : ScriptLoader
{
    /// <summary>Read from the bundle instead of from files.</summary>
    public readonly bool beZip = LuaConst.LuaBundleMode;

    Bundle? bundle;

    /// <summary>Comes before ".lua" in all names, as soon as the first script has asked for it.</summary>
    public string Postfix { get; set; } = "";

    public void AddBundle(string bundleName)
    {
        if (!beZip) return;
        var path = AssetsUtil.GetAssetBundlePath(bundleName);
        if (string.IsNullOrEmpty(path)) return;
        var opened = Bundle.Open(path, (long)AssetsUtil.ABOffset);
        if (opened == null) return;
        CloseBundle();
        bundle = opened;
    }

    public void CloseBundle()
    {
        if (bundle != null) bundle.Close(true);
    }

    public string FixLuaFileName(string fileName)
    {
        if (Postfix.Length == 0) return fileName;
        return fileName.EndsWith(".lua") ? fileName.Replace(".lua", Postfix + ".lua") : fileName + Postfix;
    }

    /// <summary>The bytes of a schema, with or without its ending; none if the bundle lacks it.</summary>
    public byte[]? ReadZipPBFile(string fileName)
    {
        var name = fileName.Replace('/', '$');
        return ReadAsset(name.EndsWith(".pb") ? name : name + ".pb");
    }

    /// <summary>From the bundle or the search paths.</summary>
    protected byte[]? ReadScript(string fileName)
    {
        if (!beZip) return base.ReadFile(fileName);
        return ReadAsset((fileName.EndsWith(".lua") ? fileName.Replace(".lua", ".bytes") : fileName + ".bytes").Replace('/', '$'));
    }

    /// <summary>Nobody needs the asset beside its bytes.</summary>
    internal static byte[]? Take(TextAsset? asset)
    {
        if (asset == null) return null;
        var bytes = asset.Bytes;
        Objects.DestroyNow(asset);
        return bytes;
    }

    byte[]? ReadAsset(string name) => bundle == null ? null : Take(bundle.Load<TextAsset>(name));
}
