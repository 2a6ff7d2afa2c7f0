using System.Numerics;

namespace Platform.Input;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>One finger in this frame. Pixels from the bottom left.</summary>
/// <param name="Finger">Keeps its number from Began to Ended; the left mouse button is finger 0.</param>
/// <param name="Delta">Movement since the last frame.</param>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position, Vector2 Delta);
