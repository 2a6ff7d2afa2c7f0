/// <summary>The sprite atlases by name, each made once and kept.</summary>
public static class AtlasManager
{
    const string Folder = "UIAtlas/";

    static readonly Dictionary<string, UGUIAtlas> atlasDict = [];

    static AtlasManager() => Statics.Reset(typeof(AtlasManager));

    /// <summary>None when there is no such atlas.</summary>
    public static UGUIAtlas? GetAtlas(string atlasName)
    {
        if (Known(atlasName) is { } known) return known;
        var template = ResManager.Inst.ResLoad<SceneObject>(Folder + atlasName);
        if (template != null) return Make(atlasName, template);
        EngineLog.Warning("[UGUIAtlas GetAtlas] 找不到图集：" + atlasName);
        return null;
    }

    /// <summary>Loads it beside the game for later.</summary>
    public static void CheckAtlas(string atlasName)
    {
        if (Known(atlasName) != null) return;
        ResManager.Inst.ResLoadAsync(Folder + atlasName, typeof(SceneObject), loaded =>
        {
            if (loaded is not SceneObject template) EngineLog.Error($"[AtlasManager CheckAtlas] 找不到图集预制体：{Folder}{atlasName}");
            else if (Known(atlasName) == null) Make(atlasName, template);
        });
    }

    public static void AtlasCleanup() { }

    // One whose object is gone, with the root of the interface for instance, counts as none.
    static UGUIAtlas? Known(string atlasName) => atlasDict.GetValueOrDefault(atlasName).OrNull();

    static UGUIAtlas? Make(string atlasName, SceneObject template)
    {
        if (template.Get<UGUIAtlas>() == null)
        {
            EngineLog.Error($"[AtlasManager] {Folder}{atlasName} has no {nameof(UGUIAtlas)}");
            return null;
        }
        return atlasDict[atlasName] = Objects.Copy(template, UGUIRoot.Inst.OrNull()?.AtlasPrefabNode).Get<UGUIAtlas>()!;
    }
}
