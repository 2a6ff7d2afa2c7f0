/// <summary>A picture in memory, and when it was last asked for.</summary>
public class PhotoInfo
{
    public Texture? texture;
    public DateTime time;
}
