using Platform.Core;

namespace Platform.Graphics;

/// <summary>Changes the finished picture of the camera on the same object, in the order of the components.</summary>
public abstract class CameraEffect : Component
{
    /// <summary>Reads and writes the picture through the brush.</summary>
    protected internal abstract void Apply(PictureBrush brush);
}
