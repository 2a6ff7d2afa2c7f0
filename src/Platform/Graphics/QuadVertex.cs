using System.Numerics;
using System.Runtime.InteropServices;
using Platform.Maths;

namespace Platform.Graphics;

/// <summary>A point of the interface, of a particle or of a trail. The colour is straight, not premultiplied.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct QuadVertex(Vector3 Position, Vector2 Uv, Color32 Color);
