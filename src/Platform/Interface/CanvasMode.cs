namespace Platform.Interface;

public enum CanvasMode
{
    /// <summary>Straight on the window, above all cameras; one world unit is one pixel.</summary>
    Screen,
    /// <summary>Fills the picture of its camera, and sorts with the effects that this camera shows.</summary>
    Camera,
    /// <summary>Keeps its own size and place among the things of the world.</summary>
    World,
}
