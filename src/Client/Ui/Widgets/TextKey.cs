/// <summary>Gives the text beside it its words in the player's language.</summary>
public class TextKey : Script
{
    /// <summary>As in "Town.Map".</summary>
    public string Key = "";
    /// <summary>Only for those who don't read the sign beside it.</summary>
    public bool IsBeside;

    string language = "";

    // Whoever writes there later keeps what they wrote until the language changes.
    protected override void OnEnable()
    {
        var now = LocalizationUtil.CurLocalizationTypeString;
        if (Key == "" || language == now + Key) return;
        language = now + Key;
        var text = Object.Get<TextGraphic>();
        if (text != null) text.Text = IsBeside && LocalizationUtil.IsDefault() ? "" : Words.Of(Key);
    }
}
