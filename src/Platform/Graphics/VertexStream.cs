namespace Platform.Graphics;

/// <summary>
/// The arrays a mesh can have, by the place where shaders read them. Position, normal: 3 floats; uv: 2; tangent: 4;
/// colour: 4 bytes; bones: 4 bytes; weights: 4 floats. Quad: position, uv and colour in one array of <see cref="QuadVertex"/>.
/// </summary>
public enum VertexStream : byte { Position, Uv, Normal, Color, Tangent, Uv2, Bones, Weights, Quad }
