/// <summary>Sprites by name; the player's language may have one of its own in place of another.</summary>
public class UGUIAtlas : Script
{
    /// <summary>All of its sprites belong to the atlas.</summary>
    public SpriteSheet? sheet;
    public List<Sprite> spriteList = [];

    readonly Dictionary<string, Sprite> spriteDict = [];

    public Sprite? GetSprite(string spriteName)
    {
        if (spriteDict.Count == 0) InitSpriteDict();
        return spriteDict.GetValueOrDefault(spriteName).OrNull();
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
        if (image != null && Find(spriteName) is { } sprite) (image.Texture, image.Uv) = (sprite.Texture, sprite.Uv);
    }

    public void AddSprite(Sprite sprite)
    {
        if (!spriteList.Contains(sprite)) spriteList.Add(sprite);
    }

    /// <summary>The first sprite of a name counts. "icon_EN" also stands for "icon" while the game speaks English.</summary>
    public void InitSpriteDict()
    {
        ClearNull();
        Dictionary<string, Sprite> translated = [];
        foreach (var sprite in spriteList)
        {
            spriteDict.TryAdd(sprite.Name, sprite);
            if (LocalizationUtil.IsCurrentPostfix(sprite.Name)) translated.TryAdd(sprite.Name[..^(LocalizationUtil.GetCurPostfixLength() + 1)], sprite);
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

    protected override void OnCreate()
    {
        if (sheet == null) return;
        foreach (var sprite in sheet.Sprites) AddSprite(sprite);
    }

    Sprite? Find(string spriteName)
    {
        var sprite = GetSprite(spriteName);
        if (sprite == null) EngineLog.Error($"图集名：{Name} 图片名{spriteName} not found");
        return sprite;
    }
}
