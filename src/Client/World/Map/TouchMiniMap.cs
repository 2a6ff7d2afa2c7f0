/// <summary>Lets the player pan and zoom the picture of the mini map.</summary>
[Unbuilt]
public class TouchMiniMap : Script
{
    public enum BorderX
    {
        Nil = 0,
        Left = 1,
        Right = 2,
    }

    public enum BorderY
    {
        Nil = 0,
        Down = 1,
        Top = 2,
    }

    public enum ScaleType
    {
        Nil = 0,
        Magnify = 1,
        Shrink = 2,
    }

    public float minScale = 1;
    public float maxScale = 1.5f;
    /// <summary>Zoom of one frame of a pinch.</summary>
    public float beBigSpeed = .1f;
    public float beSmallSpeed = .12f;
    /// <summary>A tap on the picture counts as a click, not as the end of a pan or pinch.</summary>
    [NotStored] public bool canClickImage = true;
}
