using System.Numerics;
using Platform.Core;
using Platform.Graphics;

namespace Platform.Interface;

public enum PointerButton { Left, Right, Middle }

/// <summary>What handlers are told. One object lives as long as its pointer, so keep its values, not the object.</summary>
public sealed class PointerEvent
{
    /// <summary>The finger; the left mouse button is 0, the right one -1, the middle one -2.</summary>
    public int PointerId { get; init; }
    public PointerButton Button { get; init; }
    /// <summary>Pixels from the bottom left.</summary>
    public Vector2 Position { get; set; }
    public Vector2 PressPosition { get; set; }
    /// <summary>Movement since the last frame.</summary>
    public Vector2 Delta { get; set; }
    /// <summary>Of the wheel; positive y is away from the hand.</summary>
    public Vector2 ScrollDelta { get; set; }
    /// <summary>Of the canvas that was pressed; none when it lies directly on the screen.</summary>
    public Camera? PressCamera { get; set; }
    /// <summary>The uppermost object under the pointer.</summary>
    public SceneObject? Hit { get; set; }
    /// <summary>What takes the press, and will take the click.</summary>
    public SceneObject? Pressed { get; set; }
    public SceneObject? Dragged { get; set; }
    public bool IsDragging { get; set; }
    /// <summary>No click follows once another object's drag has begun.</summary>
    public bool MayClick { get; set; }
    /// <summary>A click that was meant for what lay there a moment ago.</summary>
    public bool IsEcho { get; set; }
    /// <summary>A handler of the potential drag may clear it: the drag then begins with the first movement.</summary>
    public bool UsesDragThreshold { get; set; } = true;
    /// <summary>Of a move event: one step to the right, left, up or down.</summary>
    public Vector2 Direction { get; set; }
    /// <summary>Set by a handler: the keys of this frame were for it alone.</summary>
    public bool IsUsed { get; set; }

    internal Camera? HitCamera { get; set; }
}
