/// <summary>Tells the mini map to show or hide somebody's marker.</summary>
public class MiniMapInfo
{
    public int Id;
    /// <summary>Show it.</summary>
    public bool isBoolen;
}
