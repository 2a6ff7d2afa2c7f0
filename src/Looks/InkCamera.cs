using System;
using System.Numerics;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;
using Platform.Maths;

namespace Looks;

/// <summary>Makes the camera beside it paint: the sky of the place, lines between parts, and paper over the finished picture.</summary>
public sealed class InkCamera : Script
{
    // The ridges come round three times in a full turn.
    const float RidgeTurns = 3f / 360;
    internal const int MiddleLevel = 3;
    // No mist, however far.
    const float Clear = 1e5f;

    static readonly Color bare = Color.Parse("F4ECDA");
    // Seen from the camera: the upper left, a little before the figures.
    static readonly Vector3 stageLight = Vector3.Normalize(new(-.62f, .74f, -.30f));

    // Who paints the place; also while a full screen hides it.
    static InkCamera? world;

    Camera camera = null!;
    readonly Backdrop backdrop = new();
    Material? paper;
    Finish present;

    /// <summary>A screen that fills the window stands before the place.</summary>
    internal static bool IsPlaceHidden => world != null && world.IsRunning && !world.camera.Enabled;

    /// <summary>What the level of quality allows. The middle one has the finest for its smooth edges alone.</summary>
    public static Finish Richest => App.QualityLevel switch
    {
        < MiddleLevel => Finish.Fine,
        MiddleLevel => App.QualitySamples > 1 ? Finish.Fine : Finish.Normal,
        _ => Finish.Plain,
    };

    /// <summary>Never richer than <see cref="Richest"/>.</summary>
    public Finish Finish
    {
        get;
        set
        {
            field = value;
            if (IsRunning) Prepare();
        }
    } = Finish.Fine;

    /// <summary>Shows a stage: bare paper in place of the sky, light from the upper left. The camera's parent stands on the ground.</summary>
    public bool Bare { get; set; }

    /// <summary>What is really painted.</summary>
    /// <remarks>All shaders know whether pictures are plain: stages, and what is shown inside the interface, are so exactly when the world is, and never richer than it.</remarks>
    internal Finish Allowed
    {
        get
        {
            var own = Finish < Richest ? Finish : Richest;
            return !IsWorld && world != null && world.Allowed < own ? world.Allowed : own;
        }
    }

    // Numbers of parts in the alpha channel must not be mixed, so the picture has a pixel for each sample.
    float Scale => present == Finish.Fine ? MathF.Sqrt(Math.Max(1, App.QualitySamples)) : 1;

    bool IsWorld => world == this || camera == null || camera.Target == null && !Bare;

    protected override void OnEnable()
    {
        camera = Object.Get<Camera>()!;
        Prepare();
    }

    protected override void OnDisable()
    {
        Objects.DestroyNow(Object.Get<LastPass>());
        (camera.PictureScale, camera.OnlyPass, camera.OtherPass, camera.Sky, camera.Values) = (1, null, null, null, null);
        backdrop.Drop();
    }

    protected override void OnDestroy() => Objects.DestroyNow(paper);

    void Prepare()
    {
        var last = Object.Get<LastPass>();
        present = Allowed;
        if (present == Finish.Plain) Objects.DestroyNow(last);
        else
        {
            paper = paper.OrNull() ?? new Material(Shader.Find("Ink/Paper")!);
            (last ?? Object.Add<LastPass>()).Material = paper;
        }
        (camera.PictureScale, camera.AllowMultisampling) = (Scale, false);
        (camera.OnlyPass, camera.OtherPass) = present == Finish.Plain ? ("Plain", "Main") : (null, null);
    }

    protected override void OnLateUpdate()
    {
        if (IsWorld) world = this;
        if (present != Allowed || camera.PictureScale != Scale) Prepare();
        Grain.Share();
        Gpu.Painter.Globals.Set("_Plain", present == Finish.Plain ? 1f : 0);
        if (Bare)
        {
            ShowStage();
            return;
        }
        if (Landscape.Current.OrNull() is not { } place || place.Sky.OrNull() is not { } painted)
        {
            camera.Clear = ClearMode.Color;
            return;
        }
        var forward = camera.Transform.Forward;
        float turn = MathF.Atan2(forward.X, forward.Z) * 180 / MathF.PI - 180, down = MathF.Asin(Math.Clamp(-forward.Y, -1, 1)) * 180 / MathF.PI;
        // A camera that looks up shows the ridges lower on the picture.
        Vector4 view = new(MathF.IEEERemainder(turn, 360) * RidgeTurns, Math.Min(0, down - 22) / 60, present == Finish.Plain ? 1 : 0, 0);
        (camera.Clear, camera.Sky) = (ClearMode.Sky, backdrop.Show(painted, place.Wash, view, camera.PixelWidth, camera.PixelHeight));
    }

    void ShowStage()
    {
        // Number 0: lines are drawn between parts of figures only.
        (camera.Clear, camera.Background) = (ClearMode.Color, bare with { A = 0 });
        var values = camera.Values ??= new();
        values.Set("_LightDirection", new Vector4(Vector3.Transform(stageLight, camera.Transform.Rotation), 0));
        values.Set("_Place", new Vector4(camera.Transform.Parent.OrNull()?.Position ?? default, Clear));
        values.Set("_MistReach", new Vector4(Clear, Clear * 2, 0, 0));
    }
}
