/// <summary>Shows the image's texture in the player's language.</summary>
public class RawImageLocalization : Script
{
    public RawImage? image;
    /// <summary>An atlas, or the path of a texture.</summary>
    public string atlas = "";
    public bool isUITexture = true;

    [Unbuilt] protected override void OnStart() { }
}
