/// <summary>Plays an emoticon of the table "DynamicEmoticon" on the image below, frame by frame.</summary>
public class PlayEmoticon : BaseEmoticon
{
    protected override string ImagePath => "Image_Emoticon";

    /// <returns>Seconds after which a finite play may be hidden; 0 if there is no such emoticon.</returns>
    public float Play(string name, bool infiniteLoop) => PlayRow(name, infiniteLoop, "emoji", static row => $"emoji_emoticon_{row.GetString("img_name")}_");
}
