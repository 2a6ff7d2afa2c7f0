/// <summary>Shows the image's sprite in the player's language.</summary>
public class ImageLocalization : Script
{
    public Image? image;
    public string atlas = "";

    protected override void OnStart()
    {
        if (image == null) EngineLog.Error($"[ImageLocalization] {Name} 找不到Image组件");
        else if (image.Sprite.OrNull() is { } sprite) UI.UpdateSpriteImage(image, atlas, sprite.Name);
    }
}
