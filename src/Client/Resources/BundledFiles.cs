using HotFix;

/// <summary>The bundles that stay open to the end, and what lies in any of them.</summary>
sealed class BundledFiles
{
    /// <summary>None when no bundle has it, or when the game plays without bundles.</summary>
    public EngineObject? Load(string path, Type type) => CFG.assetBundleMode ? AssetBundleManager.ResLoad(path, type) : null;

    public void OpenTables()
    {
        AssetBundleManager.Initialize();
        var list = Open("xml/client_xml.ab")?.LoadAsset<TextAsset>("AllResource");
        if (list != null) AssetBundleManager.InitAllResources(ResManager.Inst.LoadXMLStringFromAB(list.Bytes)!);
        Open("xml/server_xml.ab");
        Open("csv/client_csv.ab");
    }

    public void OpenShared()
    {
        ShaderHelper.SetShaderBundle(Open("shader/shader.ab"));
        Open("other/builtin_res.ab");
        Open("character/character_base.ab");
        Open("scene/grid_data.ab");
        UI.InitTMPDefaultAssets();
    }

    // One that is missing has its line in the log already.
    static Bundles? Open(string name)
    {
        var bundle = AssetBundleManager.LoadBundle(name);
        bundle?.SetCacheType(CacheType.ALWAYS_CACHE);
        return bundle;
    }
}
