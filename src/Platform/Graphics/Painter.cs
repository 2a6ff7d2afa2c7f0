using System;
using System.Numerics;
using System.Runtime.InteropServices;
using Platform.Core;
using Platform.Devices;

namespace Platform.Graphics;

/// <summary>Draws meshes with materials and sends only the values that changed since the program's last call.</summary>
/// <remarks>
/// Where a renderer or its material gives "_MinX", "_MinY", "_MaxX" and "_MaxY", nothing outside this rectangle of the world is
/// drawn, whatever the shader. It is meant for cameras that look along z, as those of the interface do.
/// </remarks>
public sealed class Painter(IGraphicsDevice device)
{
    static readonly int viewProjection = ShaderProperty.Id("_ViewProjection"), cameraPosition = ShaderProperty.Id("_CameraPosition");
    static readonly int minX = ShaderProperty.Id("_MinX"), minY = ShaderProperty.Id("_MinY"), maxX = ShaderProperty.Id("_MaxX"), maxY = ShaderProperty.Id("_MaxY");

    Matrix4x4 view = Matrix4x4.Identity;

    public IGraphicsDevice Device => device;
    public RenderTexture? Target { get; private set; }
    /// <summary>Read where neither the renderer nor the material gives a value: light, time, shadow picture.</summary>
    public PropertyBlock Globals { get; } = new();
    /// <summary>Read before them while one camera draws.</summary>
    internal PropertyBlock? Own { get; set; }

    public void SetView(in Matrix4x4 worldToClip, Vector3 position)
    {
        view = worldToClip;
        Globals.Set(viewProjection, worldToClip);
        Globals.Set(cameraPosition, new Vector4(position, 1));
    }

    /// <summary>Draws all that follows into the target, or into the window; what was drawn before is then ready to use.</summary>
    public void SetTarget(RenderTexture? target, PixelRect? viewport = null)
    {
        if (Target.Exists() && Target != target && Target.Samples > 1) device.Resolve(Target.Target);
        Target = target;
        int width = target?.Width ?? Screen.Width, height = target?.Height ?? Screen.Height;
        device.SetTarget(target?.Target ?? 0, viewport ?? new(0, 0, width, height));
        Globals.Set("_Screen", new Vector4(width, height, 1f / width, 1f / height));
    }

    public void Draw(Mesh mesh, ShaderPass pass, Material material, PropertyBlock? block, in Matrix4x4 world) =>
        Draw(mesh, new(0, mesh.Count), pass, pass.State, material, block, world, []);

    /// <param name="bones">Three rows for each bone, from the mesh to the world; none for a mesh without a skeleton.</param>
    public void Draw(Mesh mesh, SubMesh part, ShaderPass pass, in RenderState state, Material material, PropertyBlock? block,
        in Matrix4x4 world, ReadOnlySpan<Vector4> bones)
    {
        if (part.Count == 0 || pass.Condition >= 0 && IsZero(pass.Condition, material, block)) return;
        if (!bones.IsEmpty) pass = pass.Boned;
        device.UseProgram(pass.Program);
        foreach (var u in pass.Uniforms) Send(u, material, block);
        if (bones.IsEmpty) device.SetUniform(pass.World, world);
        else device.SetUniform(pass.Bones, 4, MemoryMarshal.Cast<Vector4, float>(bones));
        device.SetClip(Area(material, block, world.M43));
        device.Draw(mesh.Handle, part.First, part.Count, state);
    }

    PixelRect? Area(Material material, PropertyBlock? block, float z)
    {
        var from = block?.Find(minX) >= 0 ? block : material.Values.Find(minX) >= 0 ? material.Values : null;
        if (from is null) return null;
        (int X, int Y) low = Pixel(from.GetFloat(minX), from.GetFloat(minY), z), high = Pixel(from.GetFloat(maxX), from.GetFloat(maxY), z);
        return new(low.X, low.Y, Math.Max(0, high.X - low.X), Math.Max(0, high.Y - low.Y));
    }

    (int X, int Y) Pixel(float x, float y, float z)
    {
        var p = Vector4.Transform(new Vector4(x, y, z, 1), view);
        int width = Target?.Width ?? Screen.Width, height = Target?.Height ?? Screen.Height;
        // An area without end must still fit into a number.
        return ((int)MathF.Round((Math.Clamp(p.X / p.W, -2, 2) + 1) / 2 * width), (int)MathF.Round((Math.Clamp(p.Y / p.W, -2, 2) + 1) / 2 * height));
    }

    bool IsZero(int id, Material material, PropertyBlock? block)
    {
        var at = Find(id, material, block, out var from);
        return at < 0 || from!.Vector(at).X == 0;
    }

    /// <returns>The place in the block that gives the value, or -1.</returns>
    int Find(int id, Material material, PropertyBlock? block, out PropertyBlock? from)
    {
        var at = (from = block)?.Find(id) ?? -1;
        if (at < 0) at = (from = material.Values).Find(id);
        if (at < 0 && Own is not null) at = (from = Own).Find(id);
        if (at < 0) at = (from = Globals).Find(id);
        return at < 0 ? (from = material.Shader.Defaults).Find(id) : at;
    }

    void Send(ShaderUniform u, Material material, PropertyBlock? block)
    {
        var at = Find(u.Id, material, block, out var from);
        switch (u.Kind)
        {
            case UniformKind.Sampler:
                u.Texture = at < 0 ? Texture.White : from!.Texture(at).OrNull() ?? Texture.White;
                device.BindTexture(u.Slot, u.Texture.Handle);
                return;
            case UniformKind.Matrix:
                if (at >= 0) Send(u, from!.Matrix(at));
                return;
            default:
                Send(u, u.Of is { } t ? About(u, t.Texture!) : at < 0 ? default : from!.Vector(at));
                return;
        }
    }

    void Send(ShaderUniform u, Vector4 v)
    {
        if (u.Sent && u.Vector == v) return;
        u.Sent = true;
        u.Vector = v;
        var size = (int)u.Kind + 1;
        device.SetUniform(u.Location, size, MemoryMarshal.CreateReadOnlySpan(ref v.X, size));
    }

    void Send(ShaderUniform u, in Matrix4x4 m)
    {
        if (u.Sent && u.Matrix == m) return;
        u.Sent = true;
        u.Matrix = m;
        device.SetUniform(u.Location, m);
    }

    static Vector4 About(ShaderUniform u, Texture t) => u.Kind == UniformKind.Vec4
        ? new(t.Width, t.Height, 1f / t.Width, 1f / t.Height)
        : new(t is RenderTexture { IsSolid: true } ? 2 : t.IsPremultiplied ? 1 : 0, 0, 0, 0);
}
