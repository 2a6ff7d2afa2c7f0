using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Maths;

namespace Platform.Graphics;

/// <summary>
/// Looks along its forward axis. The scale of its parents moves it but does not stretch what it sees.
/// Screen points are pixels from the bottom left of its picture.
/// </summary>
public sealed class Camera : Component
{
    static readonly List<Camera> all = [];

    readonly float[] cullDistances = new float[32];

    static Camera() => FrameLoop.Resetting += all.Clear;

    /// <summary>The running one whose object has the tag "MainCamera", else the first that draws into the window.</summary>
    public static Camera? Main
    {
        get
        {
            Camera? found = null;
            foreach (var c in all)
            {
                if (c.Object.Tag == "MainCamera") return c;
                if (found is null && c.Target == null) found = c;
            }
            return found;
        }
    }

    /// <summary>Degrees from the lower to the upper edge.</summary>
    public float FieldOfView { get; set; } = 60;
    public float Near { get; set; } = .1f;
    public float Far { get; set; } = 1000;
    public bool Orthographic { get; set; }
    /// <summary>Half the height of what a camera without perspective sees.</summary>
    public float OrthographicSize { get; set; } = 5;
    /// <summary>One bit for each layer.</summary>
    public int CullingMask { get; set; } = -1;
    /// <summary>Higher draws later.</summary>
    public float Depth { get; set; }
    public ClearMode Clear { get; set; }
    public Color Background { get; set; } = new(.19f, .3f, .47f, 0);
    /// <summary>Painted wherever nothing solid stands, so its shader draws at the far end and asks for depth, as "Picture/Behind" does.
    /// Without one there is the background colour.</summary>
    public Material? Sky { get; set; }
    /// <summary>None: the window.</summary>
    public RenderTexture? Target { get; set; }
    public bool AllowMultisampling { get; set; } = true;
    /// <summary>Pixels drawn for each pixel shown, along one side; effects and the last pass see all of them.</summary>
    public float PictureScale { get; set; } = 1;
    /// <summary>Draws only this pass of each shader. Without it all passes are drawn but those named "Shadow" and "Plain".</summary>
    public string? OnlyPass { get; set; }
    /// <summary>Stands in where a shader lacks <see cref="OnlyPass"/>.</summary>
    public string? OtherPass { get; set; }
    /// <summary>What shaders read before the values that all cameras share, while this one draws. Null: nothing.</summary>
    [NotStored] public PropertyBlock? Values { get; set; }
    /// <summary>Draws everything, whatever its material, with the first pass of this shader.</summary>
    public Shader? Replacement { get; set; }

    /// <summary>For each layer how far its things are seen; 0 means as far as the camera sees. Set the array to change it.</summary>
    public float[] LayerCullDistances
    {
        get => (float[])cullDistances.Clone();
        set => value.AsSpan(0, Math.Min(32, value.Length)).CopyTo(cullDistances);
    }

    public int PixelWidth => Target.OrNull()?.Width ?? Screen.Width;
    public int PixelHeight => Target.OrNull()?.Height ?? Screen.Height;
    public float Aspect => PixelWidth / (float)PixelHeight;

    public Matrix4x4 WorldToCamera =>
        Matrix4x4.CreateTranslation(-Transform.Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Transform.Rotation));

    public Matrix4x4 Projection => Projections.Make(Orthographic, OrthographicSize, FieldOfView, Aspect, Near, Far);
    public Matrix4x4 WorldToClip => WorldToCamera * Projection;
    internal Frustum Frustum { get; private set; }

    /// <summary>How much of the world stands between lower and upper edge at this distance.</summary>
    public float HeightAt(float distance) => Orthographic ? OrthographicSize * 2 : 2 * distance * MathF.Tan(FieldOfView * MathF.PI / 360);

    /// <summary>z is the distance along the camera's view, below 0 behind it.</summary>
    public Vector3 WorldToScreen(Vector3 point)
    {
        var v = WorldToViewport(point);
        return new(v.X * PixelWidth, v.Y * PixelHeight, v.Z);
    }

    /// <summary>0 to 1 from the bottom left.</summary>
    public Vector3 WorldToViewport(Vector3 point)
    {
        var seen = Vector3.Transform(point, WorldToCamera);
        var clip = Vector4.Transform(seen, Projection);
        var w = clip.W == 0 ? 1e-6f : clip.W;
        return new(clip.X / w * .5f + .5f, clip.Y / w * .5f + .5f, seen.Z);
    }

    /// <summary>From the near plane; the direction has length 1.</summary>
    public (Vector3 Origin, Vector3 Direction) ScreenToRay(Vector2 screen)
    {
        var half = HeightAt(1) / 2;
        Vector2 at = new((screen.X / PixelWidth * 2 - 1) * half * Aspect, (screen.Y / PixelHeight * 2 - 1) * half);
        var t = Transform;
        var side = t.Right * at.X + t.Up * at.Y;
        if (Orthographic) return (t.Position + side + t.Forward * Near, t.Forward);
        var along = t.Forward + side;
        return (t.Position + along * Near, Vector3.Normalize(along));
    }

    /// <summary>The point at this distance along the view.</summary>
    public Vector3 ScreenToWorld(Vector3 screen)
    {
        var (origin, direction) = ScreenToRay(new(screen.X, screen.Y));
        return origin + direction * ((screen.Z - Near) / Vector3.Dot(direction, Transform.Forward));
    }

    /// <summary>Draws now, also while disabled.</summary>
    public void Render() => CameraLoop.Render(this);

    /// <summary>In view, and not too far for its layer.</summary>
    public bool Sees(in Bounds bounds, int layer)
    {
        var limit = cullDistances[layer];
        return (limit <= 0 || Vector3.DistanceSquared(bounds.Center, Transform.Position) <= limit * limit) && Frustum.Touches(bounds);
    }

    internal void Aim() => Frustum = new(WorldToClip);

    protected internal override void OnEnable()
    {
        all.Add(this);
        CameraLoop.EnsureStarted();
    }

    protected internal override void OnDisable() => all.Remove(this);

    /// <summary>Appends the running ones, lower depth first.</summary>
    internal static void Sorted(List<Camera> to)
    {
        foreach (var c in all)
        {
            var at = to.Count;
            while (at > 0 && to[at - 1].Depth > c.Depth) at--;
            to.Insert(at, c);
        }
    }
}
