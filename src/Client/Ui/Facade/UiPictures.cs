/// <summary>Gives images their sprites from the atlases and their textures from files.</summary>
[Unbuilt]
static class UiPictures
{
    public static void SetSprite(Image image, string atlasName, string spriteName) { }
    public static void SetSprite(CircleImage image, string atlasName, string spriteName) { }
    public static void SetPressedSprite(Button button, string atlasName, string spriteName) { }
    public static void SetTexture(RawImage image, string atlasName, string spriteName) { }
    public static void LoadTexture(RawImage image, string path) { }
    public static void LoadTextureAsync(RawImage? image, string path) { }
}
