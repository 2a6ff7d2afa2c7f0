using System.Numerics;

namespace Platform.Devices;

/// <summary>A finger that lies on the screen in this frame; pixels from the bottom left.</summary>
public readonly record struct RawTouch(int Finger, Vector2 Position);
