/// <summary>Shows the image's texture in the player's language.</summary>
public class RawImageLocalization : Script
{
    public RawImage? image;
    /// <summary>An atlas, or the path of a texture.</summary>
    public string atlas = "";
    public bool isUITexture = true;

    protected override void OnStart()
    {
        if (image == null) EngineLog.Error($"[RawImageLocalization] {Name} 找不到RawImage组件");
        else if (isUITexture) UI.UpdateRawImageImage(image, atlas);
        else if (image.Texture.OrNull() is { } texture) UI.UpdateRawImageImage(image, atlas, texture.Name);
    }
}
