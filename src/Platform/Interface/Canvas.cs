using System;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>
/// Draws the graphics below it. The uppermost canvas fills its camera's picture; one below another draws with that one unless
/// it has a sorting order of its own.
/// </summary>
public sealed class Canvas : Component
{
    internal CanvasDrawing? Drawing { get; private set; }

    /// <summary>Only the uppermost canvas has one.</summary>
    public Camera? Camera { get; set; }
    public CanvasMode Mode { get => Camera.Exists() && field == CanvasMode.Screen ? CanvasMode.Camera : field; set; }
    /// <summary>From the camera to the canvas, in world units.</summary>
    public float PlaneDistance { get; set; } = 100;
    /// <summary>Has its own place in the drawing order instead of the one in the hierarchy.</summary>
    public bool OverrideSorting { get; set => Sort(ref field, value); }
    /// <summary>Higher is drawn later, also among the effects that the same camera shows.</summary>
    public int SortingOrder { get; set => Sort(ref field, value); }
    /// <summary>Pixels for one interface unit.</summary>
    public float ScaleFactor { get => IsRoot ? field : Root.ScaleFactor; private set; } = 1;

    public bool IsRoot => Transform.Parent is null || Above(Transform.Parent) is null;
    public Canvas Root => Transform.Parent is { } parent && Above(parent) is { } above ? above.Root : this;
    /// <summary>What sees the uppermost canvas; null when it lies directly on the screen.</summary>
    public Camera? EventCamera
    {
        get
        {
            var root = Root;
            return root.Camera.Exists() ? root.Camera : root.Mode == CanvasMode.World ? Camera.Main : null;
        }
    }
    /// <summary>Of the uppermost canvas: higher ones lie above lower ones, whatever their sorting order.</summary>
    internal float Depth { get; private set; }

    /// <summary>The one with whose order it is drawn: itself or one above.</summary>
    internal Canvas Drawer => !OverrideSorting && Transform.Parent is { } parent && Above(parent) is { } above ? above.Drawer : this;

    /// <summary>The nearest running canvas on the object or above it.</summary>
    public static Canvas? Above(Transform? transform)
    {
        for (; transform is not null; transform = transform.Parent)
            if (transform.Object.Get<Canvas>() is { IsRunning: true } canvas) return canvas;
        return null;
    }

    /// <summary>What is drawn, or in which order, changed.</summary>
    public void MarkOrder()
    {
        Drawer.Drawing?.MarkOrder();
    }

    protected internal override void OnCreate() => Object.GetOrAdd<RectTransform>();

    protected internal override void OnEnable()
    {
        Drawing ??= new CanvasDrawing(this);
        // Its place waits for the next layout: a camera that is named after this may want the canvas where it is.
        Fit(false);
        Canvases.Add(this);
        Drawn.Add(Drawing);
        Above(Transform.Parent)?.MarkOrder();
    }

    protected internal override void OnDisable()
    {
        Canvases.Remove(this);
        Drawn.Remove(Drawing!);
        Above(Transform.Parent)?.MarkOrder();
    }

    protected internal override void OnParentChanged() => Canvases.MarkSorting();
    protected internal override void OnDestroy() => Drawing?.End();

    /// <summary>Fits the uppermost canvas to the picture that it fills; costs nothing while that keeps its size.</summary>
    internal void Fit(bool places = true)
    {
        var rect = (RectTransform)Transform;
        if (!IsRoot)
        {
            rect.EndFilling();
            return;
        }
        var depth = EventCamera?.Depth ?? float.MaxValue;
        if (depth != Depth) Canvases.MarkSorting();
        Depth = depth;
        if (Mode == CanvasMode.World) return;
        var pixels = Mode == CanvasMode.Camera ? new Vector2(Camera!.PixelWidth, Camera.PixelHeight) : new Vector2(Screen.Width, Screen.Height);
        if (pixels.X < 1 || pixels.Y < 1) return;
        var scale = Object.Get<CanvasScaler>() is { Enabled: true } scaler ? scaler.ScaleFor(pixels) : 1;
        if (scale != ScaleFactor)
        {
            ScaleFactor = scale;
            Canvases.MarkAllText();
        }
        rect.Fill(pixels / scale, places);
        if (!places) return;
        if (Mode == CanvasMode.Screen)
        {
            rect.LocalScale = new Vector3(scale);
            rect.LocalPosition = new Vector3(pixels / 2, 0);
        }
        else FitCamera(rect, pixels.Y / scale);
    }

    void FitCamera(RectTransform rect, float height)
    {
        var eye = Camera!.Transform;
        var scale = Camera.HeightAt(PlaneDistance) / height;
        if (MathF.Abs(rect.LocalScale.X - scale) > scale * 1e-5f) rect.LocalScale = new Vector3(scale);
        // A camera that hangs below its canvas goes where that one is, else the two would chase each other.
        if (eye.IsUnder(rect)) Move(eye, rect.Position - rect.Forward * PlaneDistance, rect.Rotation);
        else Move(rect, eye.Position + eye.Forward * PlaneDistance, eye.Rotation);
    }

    static void Move(Transform transform, Vector3 position, Quaternion rotation)
    {
        if (MathF.Abs(Quaternion.Dot(transform.Rotation, rotation)) < 0.9999999f) transform.Rotation = rotation;
        if (Vector3.DistanceSquared(transform.Position, position) > 1e-8f) transform.Position = position;
    }

    void Sort<T>(ref T field, T value) where T : struct
    {
        if (field.Equals(value)) return;
        field = value;
        if (Object is null || !IsRunning) return;
        Canvases.MarkSorting();
        Drawing?.MarkOrder();
        Above(Transform.Parent)?.MarkOrder();
    }
}
