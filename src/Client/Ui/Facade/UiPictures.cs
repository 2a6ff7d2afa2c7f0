/*
 * Fills images in two ways: sprites come from an atlas that Find looks up, textures from a file,
 * at once or later. Both file loaders end in Show. The table of wanted paths settles races on a
 * RawImage: an asynchronous request enters its path, and the immediate setters remove the entry.
 * It holds its images weakly, so they need no signing off.
 */
using System.Runtime.CompilerServices;

/// <summary>Gives images their sprites from the atlases and their textures from files.</summary>
static class UiPictures
{
    // What each image was last asked to show; an answer that comes later than the next question is dropped.
    static readonly ConditionalWeakTable<RawImage, string> wanted = [];

    public static void SetSprite(Image image, string atlasName, string spriteName)
    {
        var atlas = Find("UpdateSpriteImage", atlasName, spriteName);
        if (atlas != null) atlas.SetSprite(image, spriteName);
    }

    public static void SetSprite(CircleImage image, string atlasName, string spriteName)
    {
        var atlas = Find("UpdateSpriteImage", atlasName, spriteName);
        if (atlas != null) atlas.SetSprite(image, spriteName);
    }

    public static void SetPressedSprite(Button button, string atlasName, string spriteName)
    {
        var atlas = Find("UpdateSpriteStatePressed", atlasName, spriteName);
        // SpriteState is copied with one part changed and then assigned back, which leaves the
        // other sprites alone.
        if (atlas != null) button.SpriteState = button.SpriteState with { Pressed = atlas.GetSprite(spriteName) };
    }

    public static void SetTexture(RawImage image, string atlasName, string spriteName)
    {
        // Without this, a texture asked for earlier could arrive later and replace the sprite.
        wanted.Remove(image);
        var atlas = Find("UpdateRawImageImage", atlasName, spriteName);
        if (atlas != null) atlas.SetSprite(image, spriteName);
    }

    public static void LoadTexture(RawImage image, string path)
    {
        wanted.Remove(image);
        path = LocalizationUtil.GetUITextureLocalization(path);
        Show(image, ResManager.Inst.ResLoad<Texture>(path), "UpdateRawImageImage", path);
    }

    public static void LoadTextureAsync(RawImage? image, string path)
    {
        if (image == null)
        {
            EngineLog.Error("[UpdateRawImageTextureAsync] RawImage is null");
            return;
        }
        path = LocalizationUtil.GetUITextureLocalization(path);
        // The localized path is stored, since the answer is compared with that one.
        wanted.AddOrUpdate(image, path);
        ResManager.Inst.ResLoadAsync(path, typeof(Texture), texture =>
        {
            // The image may be destroyed by now. If A and then B were asked for and A comes last,
            // the entry says B and A is dropped.
            if (image == null || !wanted.TryGetValue(image, out var last) || last != path) return;
            Show(image, texture as Texture, "UpdateRawImageTextureAsync", path);
        });
    }

    /// <summary>
    /// If the texture is missing, the image keeps its old one and the error names the caller.
    /// </summary>
    static void Show(RawImage image, Texture? texture, string caller, string path)
    {
        // The image may have shown a part of an atlas before.
        if (texture != null) (image.Texture, image.Uv) = (texture, new(0, 0, 1, 1));
        else EngineLog.Error($"[{caller}] cannot find texture {path} for {image.Name}");
    }

    static UGUIAtlas? Find(string caller, string atlasName, string spriteName)
    {
        var atlas = AtlasManager.GetAtlas(atlasName);
        if (atlas == null) EngineLog.Error($"[UI.{caller}]cannot find atlas '{atlasName}' sprite name '{spriteName}'");
        return atlas;
    }
}
