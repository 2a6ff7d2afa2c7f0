/// <summary>Scrolls the texture of the mesh beside it.</summary>
[Unbuilt]
public class ScrollUV : Script
{
    /// <summary>Widths of the texture a second.</summary>
    public float MscrollSpeed_X = .1f;
    public float MscrollSpeed_Y = .1f;
    public bool useUnscaleTime;
}
