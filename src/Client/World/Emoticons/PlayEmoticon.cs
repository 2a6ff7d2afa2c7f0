/// <summary>Plays an emoticon of the table "DynamicEmoticon" on the image below, frame by frame.</summary>
public class PlayEmoticon : Script
{
    /// <returns>Seconds after which a finite play may be hidden.</returns>
    [Unbuilt] public float Play(string name, bool infiniteLoop) => 0;
}
