/// <summary>The letter that unfolds; a tap hurries it to its end.</summary>
[Unbuilt]
public class THLetter : Script
{
    public ClipPlayer? ani;

    /// <summary>Still unfolding.</summary>
    public bool IsPlayer() => false;

    public void OnSpeedClick() { }
}
