/// <summary>Sprites by name; the player's language may have one of its own in place of another.</summary>
public class UGUIAtlas : Script
{
    public List<Sprite> spriteList = [];

    readonly Dictionary<string, Sprite> spriteDict = [];

    public Sprite? GetSprite(string spriteName)
    {
        if (spriteDict.Count == 0) InitSpriteDict();
        return spriteDict.GetValueOrDefault(spriteName);
    }

    public void SetSprite(Image? image, string spriteName)
    {
        if (image != null && Find(spriteName) is { } sprite) image.Sprite = sprite;
    }

    public void SetSprite(CircleImage? image, string spriteName)
    {
        if (image != null && Find(spriteName) is { } sprite) image.sprite = sprite;
    }

    public void SetSprite(RawImage? image, string spriteName)
    {
        if (image != null && Find(spriteName) is { } sprite) image.Texture = sprite.Texture;
    }

    public void AddSprite(Sprite sprite)
    {
        if (!spriteList.Contains(sprite)) spriteList.Add(sprite);
    }

    /// <summary>The first of a name counts. One with the language at its end takes the place of the one without.</summary>
    public void InitSpriteDict()
    {
        ClearNull();
        var language = LocalizationUtil.IsDefault() ? "" : LocalizationUtil.CurLocalizationTypeString;
        Dictionary<string, Sprite> translated = [];
        foreach (var sprite in spriteList)
        {
            if (language != "" && sprite.Name.Length > language.Length && sprite.Name.EndsWith(language, StringComparison.Ordinal))
                translated.TryAdd(sprite.Name[..^(language.Length + 1)], sprite);
            spriteDict.TryAdd(sprite.Name, sprite);
        }
        foreach (var (name, sprite) in translated)
            if (spriteDict.ContainsKey(name)) spriteDict[name] = sprite;
    }

    public void ClearNull() => spriteList.RemoveAll(static sprite => sprite == null);
    /// <summary>What was found by name before is still found.</summary>
    public void ClearAll() => spriteList.Clear();
    public int GetSpriteCount() => spriteList.Count;

    public void Clear(string name)
    {
        if (GetSprite(name) is not { } sprite) return;
        spriteDict.Remove(name);
        spriteList.Remove(sprite);
    }

    Sprite? Find(string spriteName)
    {
        var sprite = GetSprite(spriteName);
        if (sprite == null) EngineLog.Error($"图集名：{Name} 图片名{spriteName} not found");
        return sprite;
    }
}
