/// <summary>The sprite atlases by name, each made once and kept.</summary>
public static class AtlasManager
{
    static readonly Dictionary<string, UGUIAtlas> atlasDict = [];

    static AtlasManager() => Statics.Reset(typeof(AtlasManager));

    public static UGUIAtlas? GetAtlas(string atlasName)
    {
        if (atlasDict.TryGetValue(atlasName, out var known) && known) return known;
        var path = "UIAtlas/" + atlasName;
        var made = Register(atlasName, ResManager.Inst.ResLoad<SceneObject>(path), ResManager.Inst.ResLoad<SpriteSheet>(path));
        if (made == null) EngineLog.Error($"[UGUIAtlas GetAtlas] 找不到图集：{atlasName}");
        return made;
    }

    /// <summary>Loads it beside the game for later.</summary>
    public static void CheckAtlas(string atlasName)
    {
        if (atlasDict.ContainsKey(atlasName)) return;
        var path = "UIAtlas/" + atlasName;
        ResManager.Inst.ResLoadAsync(path, typeof(SpriteSheet), sheet =>
        {
            if (!atlasDict.ContainsKey(atlasName) && Register(atlasName, ResManager.Inst.ResLoad<SceneObject>(path), sheet as SpriteSheet) == null)
                EngineLog.Error($"[AtlasManager CheckAtlas] There is no atlas {path}");
        });
    }

    public static void AtlasCleanup() { }

    // A sheet alone needs no template of its own.
    static UGUIAtlas? Register(string name, SceneObject? template, SpriteSheet? sheet)
    {
        if (template == null && sheet == null) return null;
        var made = template == null ? new(name) : Objects.Copy(template);
        if (UGUIRoot.Inst.OrNull()?.AtlasPrefabNode is { } node && node) made.Transform.SetParent(node, false);
        var atlas = template == null ? made.Add<UGUIAtlas>() : made.Get<UGUIAtlas>();
        if (atlas == null) return null;
        if (template == null) atlas.spriteList.AddRange(sheet!.Sprites);
        return atlasDict[name] = atlas;
    }
}
