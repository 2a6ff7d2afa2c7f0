/// <summary>Shows the image's sprite in the player's language.</summary>
public class ImageLocalization : Script
{
    public Image? image;
    public string atlas = "";

    [Unbuilt] protected override void OnStart() { }
}
