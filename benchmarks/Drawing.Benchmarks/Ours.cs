/*
 * Draws the same 200 figures through the engine's own scene, animation and renderers, as the
 * counterpart to Bare. Run opens a window for a fixed number of frames, Build fills the scene when
 * it starts, and the callback tells the clock of each frame. Camera and light are those of Bare,
 * mirrored in Z.
 */
using System;
using System.Numerics;
using Platform.Animation;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;
using Platform.Maths;
using Platform.Raylib;
using Platform.World;

namespace Drawing.Benchmarks;

static class Ours
{
    const string Text = """
        @shader Figure
        @property _MainTex_ST 1 1 0 0
        @pass Main
        @fragment
        in vec3 worldNormal; uniform vec4 _Color;
        void main()
        {
            float light = smoothstep(0.02, 0.1, dot(normalize(worldNormal), vec3(-0.5, 0.7, -0.5)));
            result = vec4(_Color.rgb * (0.45 + 0.55 * light), 1.0);
        }
        """;

    public static Clock Run(Body body)
    {
        var clock = new Clock();
        App.TargetFrameRate = 0;
        // Vertical sync is off, so that no frame waits for the screen's refresh and hides the real
        // cost.
        RaylibWindow.Run(new() { Frames = Clock.Frames, FixedDelta = 1 / 60f, VerticalSync = false }, () => Build(body), _ =>
        {
            clock.Next();
            return true;
        });
        return clock;
    }

    static void Build(Body body)
    {
        var mesh = new Mesh("Figure");
        mesh.SetPositions(body.Points);
        mesh.SetNormals(body.Normals);
        // The bone's number travels in the first byte of a colour and its whole weight in X, so
        // the other three slots count for nothing.
        mesh.SetBones(Array.ConvertAll(body.Owners, static b => new Color32(b, 0, 0, 0)), Array.ConvertAll(body.Owners, static _ => Vector4.UnitX));
        mesh.SetTriangles(body.Triangles);
        var material = new Material(Shader.Load(Text, "Figure"));
        for (var i = 0; i < Body.Figures; i++)
        {
            var figure = PlainFigure.Create("Figure");
            figure.Transform.Position = Body.Place(i);
            // Each figure starts 0.07 later in the run than the one before, so they need different
            // poses.
            figure.Get<AnimController>()!.Play("run", 0, i * .07f);
            var skin = figure.GetInChildren<SkinnedRenderer>()!;
            (skin.Mesh, skin.SharedMaterial) = (mesh, material);
            // Mesh and material are shared by all figures; only this block differs, and it carries
            // the figure's colour.
            var own = new PropertyBlock();
            own.Set("_Color", new Vector4(Body.Color(i), 1));
            skin.SetBlock(own);
        }
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new(0, 7, -13);
        camera.Transform.LookAt(new(0, .5f, 4));
        camera.Background = Color.White;
    }
}
