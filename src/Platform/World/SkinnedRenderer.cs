using System;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.World;

/// <summary>A mesh that bends with its bones. The device moves the points; here only the bones are gathered, once a frame.</summary>
public sealed class SkinnedRenderer : MeshRenderer
{
    Vector4[] pose = [];
    Bounds? local;
    int posed = -1;

    /// <summary>In the order in which the mesh counts them.</summary>
    public Transform?[] Bones { get; set; } = [];
    /// <summary>For each bone: from the mesh to the bone as the mesh was modelled.</summary>
    public Matrix4x4[] BindPoses { get; set; } = [];

    /// <summary>Room that the figure may take, about its object; the mesh at rest gives the first value.</summary>
    public Bounds LocalBounds
    {
        get => local ?? (Mesh.Exists() ? Bounds.FromTo(Mesh.Minimum, Mesh.Maximum) : default);
        set => local = value;
    }

    public override Bounds Bounds => LocalBounds.Transform(Transform.LocalToWorld);

    private protected override void Draw(Painter painter, int part, Material material, ShaderPass pass)
    {
        if (posed != Time.FrameCount) Pose();
        painter.Draw(Mesh!, Part(part), pass, pass.State, material, Block, Matrix4x4.Identity, pose);
    }

    void Pose()
    {
        posed = Time.FrameCount;
        var count = Math.Min(Bones.Length, BindPoses.Length);
        if (pose.Length != count * 3) pose = new Vector4[count * 3];
        for (var i = 0; i < count; i++)
        {
            var m = Bones[i] is { IsDestroyed: false } bone ? BindPoses[i] * bone.LocalToWorld : Matrix4x4.CreateScale(0);
            pose[i * 3] = new(m.M11, m.M21, m.M31, m.M41);
            pose[i * 3 + 1] = new(m.M12, m.M22, m.M32, m.M42);
            pose[i * 3 + 2] = new(m.M13, m.M23, m.M33, m.M43);
        }
    }
}
