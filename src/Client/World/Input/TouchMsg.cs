/// <summary>One finger in one frame.</summary>
public class TouchMsg
{
    public TouchType Type;
    /// <summary>Pixels from the lower left.</summary>
    public Vector3 Position;
    /// <summary>0 for the mouse.</summary>
    public int fingerId;
    public bool isTouchUI;
}
