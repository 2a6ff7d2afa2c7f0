/// <summary>Sprites by name; the player's language may have one of its own in place of another.</summary>
public class UGUIAtlas : Script
{
    public List<Sprite> spriteList = [];

    [Unbuilt] public Sprite? GetSprite(string spriteName) => null;
    [Unbuilt] public void SetSprite(Image? image, string spriteName) { }
    [Unbuilt] public void SetSprite(CircleImage? image, string spriteName) { }
    [Unbuilt] public void SetSprite(RawImage? image, string spriteName) { }

    public void AddSprite(Sprite sprite)
    {
        if (!spriteList.Contains(sprite)) spriteList.Add(sprite);
    }

    [Unbuilt] public void InitSpriteDict() { }
    [Unbuilt] public void ClearNull() { }
    /// <summary>What was found by name before is still found.</summary>
    public void ClearAll() => spriteList.Clear();
    public int GetSpriteCount() => spriteList.Count;
    [Unbuilt] public void Clear(string name) { }
}
