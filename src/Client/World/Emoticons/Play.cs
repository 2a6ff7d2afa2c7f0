/// <summary>Plays the emoticon with the glasses on a dialog, without end, from the start.</summary>
public class Play : BaseEmoticon
{
    protected override string ImagePath => "Dialog_Image/Image_Emoticon";

    /// <returns>Seconds after which a finite play may be hidden.</returns>
    public float PlayEnoricon(bool infiniteLoop) => PlayRow("1_glasses", infiniteLoop, "emoticon", static _ => "emoticon_1_glasses_");

    protected override void OnCreate()
    {
        base.OnCreate();
        if (emoticon != null) emoticon.Color = emoticon.Color.WithAlpha(0);
    }

    protected override void OnStart() => PlayEnoricon(true);
}
