/*
 * Sets up three cameras that share one scene: the main one with its effects, a second that draws
 * the layer Sharp over that picture, and a third that draws into a texture shown on the interface.
 * Everything is put in place at once in Build; only the lamp's callback and the last step and
 * check run later.
 */
using System;
using System.Numerics;
using Gallery.Basics;
using Gallery.Interface;
using Looks;
using Platform.Core;
using Platform.Effects;
using Platform.Graphics;
using Platform.Interface;
using Platform.Maths;
using Platform.World;

namespace Gallery.World;

/// <summary>
/// Bloom and tilt-shift on the main camera, one figure outside of them, another camera's picture on the interface, a lamp
/// that goes round.
/// </summary>
public sealed class Cameras : WorldScene
{
    const int Sharp = 9;

    public override string Title => "镜头 · layers, pictures, bloom, a lamp";

    protected override void Build()
    {
        base.Build();
        for (var i = 0; i < 5; i++) Figure($"Figure{i}", new(i * 1.6f - 4, 0, i), 180 + i * 20, Palette.Gold);
        Body("Glow", Shapes.Capsule(0.4f, 0.8f), new(3, 2.6f, 1.6f)).Transform.Position = new(0, 2.6f, 1);
        var bloom = Eye.Object.Add<Bloom>();
        (bloom.threshhold, bloom.intensity) = (0.92f, 0.8f);
        Eye.Object.Add<TiltShift>();

        var plain = Figure("Plain", new(4, 0, -1), 200, Color.White);
        plain.SetLayer(Sharp, true);
        // Clears bit 9 alone. Left in, the figure would be drawn by this camera too, with bloom
        // and blur around it.
        Eye.CullingMask &= ~(1 << Sharp);
        // As a child with the same field of view it covers the main picture exactly. Depth 1 lets
        // it draw afterwards, and clearing nothing keeps what is already there.
        var after = new SceneObject("Camera_NoBloom", Eye.Transform).Add<Camera>();
        (after.CullingMask, after.Clear, after.Depth, after.FieldOfView) = (1 << Sharp, ClearMode.Nothing, 1, Eye.FieldOfView);

        var portrait = new SceneObject("Portrait").Add<Camera>();
        portrait.Transform.Position = new(-4, 1.6f, -2.2f);
        portrait.Transform.LookAt(new(-4, 1.5f, 0));
        (portrait.FieldOfView, portrait.CullingMask, portrait.Background) = (30, 1 << Figures, Palette.Paper);
        portrait.Target = RenderTextures.Take(280, 320);
        Picture(Root, "Frame", 1020, 40, 230, 260, Skin.Sheet());
        // 210 by 240 has the same proportions as the texture of 280 by 320, so the picture is not
        // stretched.
        Place(Root, "Picture", 1030, 50, 210, 240).Object.Add<RawImage>().Texture = portrait.Target;

        var lamp = new SceneObject("Lamp").Add<Light>();
        (lamp.Kind, lamp.Color, lamp.Range, lamp.Intensity) = (LightKind.Point, Palette.Vermilion, 5, 0.35f);
        // An ellipse round the origin, 4 to each side in x and 3 in z; one round takes 2π, about
        // 6.3 seconds.
        lamp.Object.Add<EachFrame>().Show = () => lamp.Transform.Position = new(MathF.Sin(Time.Now) * 4, 1, MathF.Cos(Time.Now) * 3);

        // Handed from the step to the check. Its Z carries the depth, without which a pixel would
        // mean a whole ray and not one point.
        Vector3 screen = default;
        Do("ask where a head is", () => screen = Eye.WorldToScreen(plain.Transform.Position + new Vector3(0, 1.6f, 0)));
        Check("the way back from the pixel meets it", () => Vector3.Distance(Eye.ScreenToWorld(screen), plain.Transform.Position + new Vector3(0, 1.6f, 0)) < 0.01f);
    }
}
