using System.Numerics;

namespace Platform.Graphics;

enum UniformKind : byte { Float, Vec2, Vec3, Vec4, Matrix, Sampler }

/// <summary>A value that a program reads, and what it was last given.</summary>
sealed class ShaderUniform(string name, int location, UniformKind kind)
{
    public readonly string Name = name;
    public readonly int Id = ShaderProperty.Id(name), Location = location;
    public readonly UniformKind Kind = kind;
    public int Slot;
    /// <summary>For name_Size and name_Premultiplied: the picture that they speak of.</summary>
    public ShaderUniform? Of;
    public bool Sent;
    public Vector4 Vector;
    public Matrix4x4 Matrix;
    public Texture? Texture;
}
