/// <summary>Shows the round image's sprite in the player's language.</summary>
public class CircleImageLocalization : Script
{
    public CircleImage? circleImage;
    public string atlas = "";

    [Unbuilt] protected override void OnStart() { }
}
