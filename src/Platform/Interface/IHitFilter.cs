using System.Numerics;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>Decides, on a graphic or above it, whether a pointer inside the rectangle counts as a hit.</summary>
public interface IHitFilter
{
    /// <param name="eventCamera">Of the canvas; none for one that lies directly on the screen.</param>
    bool IsRaycastLocationValid(Vector2 screenPoint, Camera? eventCamera);
}
