using HotFix;

/// <summary>What texts use where nothing else is named: the font, and the pictures between their characters.</summary>
static class UiTexts
{
    const string FontBundle = "ui/font/tmp_default_font.ab", Pictures = "CurrencyAtlas";

    /// <summary>From the bundle where resources come from bundles, else from what comes with the game.</summary>
    public static void InitDefaults()
    {
        var bundle = CFG.assetBundleMode ? ResManager.Inst.LoadBundle(FontBundle) : null;
        bundle?.SetCacheType(CacheType.ALWAYS_CACHE);
        if (bundle?.LoadAsset<Font>("Default") is { IsDestroyed: false } font) Font.Default = font;
        RichLabel.DefaultPictures = bundle?.LoadAsset<SpriteSheet>(Pictures).OrNull() ?? Platform.Files.Resources.Load<SpriteSheet>("UI/" + Pictures);
    }
}
