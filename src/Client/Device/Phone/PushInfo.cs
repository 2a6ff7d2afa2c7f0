/// <summary>One reminder.</summary>
public class PushInfo
{
    public int ID;
    public string Title = "";
    public string Msg = "";
    /// <summary>On the player's clock.</summary>
    public DateTime Time;
}
