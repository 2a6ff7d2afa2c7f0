using System;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;

namespace Looks;

/// <summary>
/// A painted place around its object: where the ground ends, where mist begins, what stands behind. All figures are drawn
/// once more as they would lie on the ground along the light; the ground takes that picture as their shadows.
/// </summary>
public sealed class Landscape : Script
{
    const float Above = 60;
    /// <summary>Pictures for which shadows stay below the finest finish.</summary>
    const int Rest = 3;

    /// <summary>Of the ground.</summary>
    public float Radius = 7.5f;
    public Color Mist = Color.Parse("E6DDC9");
    /// <summary>Distance from the camera where the mist begins, where it is full, and its share there.</summary>
    public Vector3 MistReach = new(13.2f, 27, .8f);
    public Material? Sky;
    /// <summary>The light of the hour over all that belongs to the place, but over nobody who walks there.</summary>
    public Color Wash = Color.White;
    /// <summary>Half the side of the square that takes shadows.</summary>
    public float ShadowReach = 11;
    public int ShadowPixels = 512;
    /// <summary>One bit for each layer whose things throw shadows.</summary>
    public int ShadowLayers = -1;
    /// <summary>Shadows lie around it; around the middle of the place without one.</summary>
    public Transform? Follows;

    Camera? seen;
    RenderTexture? shadows;
    int age = Rest - 1;

    /// <summary>The one that was entered last.</summary>
    public static Landscape? Current { get; private set; }

    protected override void OnEnable()
    {
        Current = this;
        shadows = new RenderTexture("Shadows", ShadowPixels, ShadowPixels, false);
        seen = new SceneObject("Shadows", Transform).Add<Camera>();
        (seen.OnlyPass, seen.Target, seen.Clear, seen.Background, seen.Depth) = ("Shadow", shadows, ClearMode.Color, Color.Clear, -100);
        (seen.Orthographic, seen.OrthographicSize, seen.Far, seen.CullingMask) = (true, ShadowReach * 1.3f, Above * 2, ShadowLayers);
        seen.Transform.EulerAngles = new(90, 0, 0);
        if (Wash != Color.White) Light();
        Spread();
    }

    void Light()
    {
        foreach (var renderer in Object.AllInChildren<Renderer>(true))
            foreach (var material in renderer.Materials)
                if (material != null) material.Color *= Wash;
    }

    protected override void OnDisable()
    {
        Objects.DestroyNow(seen.OrNull()?.Object);
        Objects.DestroyNow(shadows);
        if (Current != this) return;
        Current = null;
        Gpu.Painter.Globals.Set("_MistReach", Vector4.Zero);
    }

    protected override void OnLateUpdate()
    {
        var finish = Camera.Main.OrNull()?.Object.Get<InkCamera>()?.Allowed ?? Finish.Fine;
        // Without shadows in sight none are painted; the first picture after that needs new ones.
        age = InkCamera.IsPlaceHidden || finish == Finish.Plain ? Rest - 1 : finish == Finish.Normal ? (age + 1) % Rest : 0;
        seen!.Enabled = age == 0;
        // Old shadows stay where they were painted.
        if (seen.Enabled || finish == Finish.Plain) Spread();
    }

    /// <summary>Draws what the mist would hide, as for a map.</summary>
    public static void WithoutMist(Action draw)
    {
        Gpu.Painter.Globals.Set("_MistReach", Vector4.Zero);
        draw();
        if (Current != null) Current.Spread();
    }

    void Spread()
    {
        Vector3 middle = Transform.Position, lit = Follows.OrNull()?.Position ?? middle;
        seen!.Transform.Position = lit with { Y = middle.Y + Above };
        var values = Gpu.Painter.Globals;
        values.Set("_Place", new Vector4(middle, Radius));
        var forward = Transform.Forward;
        values.Set("_PlaceForward", new Vector4(forward.X, forward.Z, 0, 0));
        values.Set("_MistColor", Mist);
        values.Set("_MistReach", new Vector4(MistReach, 0));
        values.Set("_Shadows", shadows);
        values.Set("_ShadowArea", new Vector4(lit.X, lit.Z, ShadowReach, middle.Y));
    }
}
