/// <summary>Shows the round image's sprite in the player's language.</summary>
public class CircleImageLocalization : Script
{
    public CircleImage? circleImage;
    public string atlas = "";

    protected override void OnStart()
    {
        if (circleImage == null) EngineLog.Error($"[CircleImageLocalization] {Name} 找不到CircleImage组件");
        else if (circleImage.sprite.OrNull() is { } sprite) UI.UpdateSpriteImage(circleImage, atlas, sprite.Name);
    }
}
