/// <summary>Plays the emoticon with the glasses on a dialog, without end, from the start.</summary>
public class Play : Script
{
    /// <returns>Seconds after which a finite play may be hidden.</returns>
    [Unbuilt] public float PlayEnoricon(bool infiniteLoop) => 0;
}
