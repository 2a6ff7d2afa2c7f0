/// <summary>Where a scene lies.</summary>
static class SceneFiles
{
    /// <summary>In the bundles; else the name itself, which the game's own scenes go by.</summary>
    public static string Find(string sceneName)
    {
        if (!CFG.assetBundleMode) return sceneName;
        var path = ResManager.Inst.ResLoadScene("Zone/" + sceneName);
        if (string.IsNullOrEmpty(path)) path = ResManager.Inst.ResLoadScene("Assets/Scene/" + sceneName);
        return string.IsNullOrEmpty(path) ? sceneName : path;
    }
}
