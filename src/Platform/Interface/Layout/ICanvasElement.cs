using Platform.Core;

namespace Platform.Interface;

/// <summary>Takes part in the next layout pass once it is registered with <see cref="CanvasUpdates"/>.</summary>
public interface ICanvasElement
{
    Transform Transform { get; }
    bool IsDestroyed { get; }
    void Rebuild(CanvasPhase phase);
    /// <summary>All three phases are over for all elements.</summary>
    void LayoutComplete() { }
    /// <summary>The graphics have their new meshes too.</summary>
    void GraphicUpdateComplete() { }
}
