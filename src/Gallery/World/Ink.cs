/*
 * Draws four figures with belts through two shaders held as text. The first writes a part number
 * into the alpha channel beside the colour; the second runs as the eye's last pass, reads the
 * numbers back and darkens the borders between them. All renderers share one material and differ
 * by their property blocks. Numbers must lie between 1 and 254, and parts that touch need
 * different ones, or their inner line is missing.
 */
using System.Numerics;
using Looks;
using Platform.Animation;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;
using Platform.World;

namespace Gallery.World;

/// <summary>
/// Drawing by hand: light in flat steps, outlines that swell away from the light, inner lines where the part numbers in the
/// alpha channel differ, a last pass over a picture of double size, and paint with premultiplied colour that leaves the
/// numbers alone.
/// </summary>
public sealed class Ink : WorldScene
{
    /// <summary>
    /// With d as the cosine to the light, the darkest tone holds below -0.6, the middle one from
    /// -0.38 to 0.03 and the full colour from 0.15. The outline's width factor goes from 0.4
    /// towards the light to 0.4 + 1.6 = 2 away from it. Multiplying by p.w undoes the later
    /// division, so lines do not thin out with distance, and 1e-6 keeps normalize from a zero
    /// vector. The outline writes alpha 0 and so belongs to no part.
    /// </summary>
    const string Drawn = """
        @shader Gallery/Ink
        @property _Color 1 1 1 1
        @property _Part 1
        @property _OutLineWidth 2
        @pass Main
        @fragment
        uniform vec4 _Color; uniform float _Part;
        in vec3 worldNormal; in vec3 worldPosition;
        void main()
        {
            float d = dot(normalize(worldNormal), _LightDirection);
            vec3 shade = mix(_Color.rgb * vec3(0.42, 0.435, 0.51), _Color.rgb * vec3(0.62, 0.635, 0.71), smoothstep(-0.6, -0.38, d));
            result = vec4(mix(shade, _Color.rgb, smoothstep(0.03, 0.15, d)), _Part / 255.0);
        }
        @pass Outline cull=front if=_OutLineWidth
        @vertex
        uniform float _OutLineWidth;
        void main()
        {
            vec4 p = _ViewProjection * vec4(toWorld(position), 1.0);
            vec3 n = normalize(turnToWorld(normal));
            vec2 way = (_ViewProjection * vec4(n, 0.0)).xy * _Screen.xy;
            float dark = 0.5 - 0.5 * dot(n, _LightDirection);
            p.xy += normalize(way + 1e-6) * _OutLineWidth * (0.4 + 1.6 * dark * dark) * 4.0 * _Screen.zw * p.w;
            gl_Position = p;
        }
        @fragment
        void main() { result = vec4(0.125, 0.115, 0.115, 0.0); }
        @pass Shadow cull=none blend=maximum depth=off
        @fragment
        void main() { result = vec4(1.0); }
        """;

    /// <summary>
    /// Both 0 and 255 read as 0, which means no part. Each pixel is compared with those two further
    /// on in x and in y: 1 beside 2 is darkened to 0.45, but 1 beside 0 is not, as inner lines run
    /// only between parts. At the end the edges darken: dot(k, k) is 0 in the middle and 0.5 in the
    /// corners.
    /// </summary>
    const string Paper = """
        @shader Gallery/Paper
        @pass Main cull=none depth=off
        @vertex
        out vec2 texUv;
        void main() { texUv = uv; gl_Position = vec4(position, 1.0); }
        @fragment
        uniform sampler2D _MainTex; uniform vec4 _MainTex_Size; in vec2 texUv;
        // 255 is what everything else writes.
        float part(vec2 at) { return mod(floor(texture(_MainTex, at).a * 255.0 + 0.5), 255.0); }
        void main()
        {
            vec2 s = _MainTex_Size.zw;
            vec3 c = texture(_MainTex, texUv).rgb;
            float a = part(texUv), b = part(texUv + vec2(s.x * 2.0, 0.0)), d = part(texUv + vec2(0.0, s.y * 2.0));
            if (a > 0.5 && (b > 0.5 && b != a || d > 0.5 && d != a)) c *= 0.45;
            vec2 k = texUv - 0.5;
            result = vec4(mix(c, c * vec3(0.66, 0.63, 0.60), smoothstep(0.20, 0.52, dot(k, k))), 1.0);
        }
        """;

    public override string Title => "墨线 · outlines, flat light, a last pass";

    protected override void Build()
    {
        base.Build();
        Material ink = new(Shader.Load(Drawn, "Gallery/Ink"));
        // At double size, the two pixels by which the last pass looks aside are one pixel of the
        // screen.
        Eye.PictureScale = 2;
        Eye.Object.Add<LastPass>().Material = new Material(Shader.Load(Paper, "Gallery/Paper"));
        string[] colors = ["7C5A3C", "8E4F58", "3F5877", "67704A"];
        for (var i = 0; i < 4; i++)
        {
            var figure = Figure($"Figure{i}", new(i * 2 - 3, 0, i % 2 - 3), 160 + i * 25, Color.Parse(colors[i]));
            // The start is moved on by 0.2 for each figure, so the two that run are not in step.
            figure.Get<AnimController>()!.Play(i % 2 == 0 ? "run" : "wave", 0, i * 0.2f);
            var skin = figure.GetInChildren<SkinnedRenderer>()!;
            skin.SharedMaterial = ink;
            PropertyBlock block = new();
            // Read first and then added to, so that values already set on the figure stay.
            skin.GetBlock(block);
            // Bodies get 1, 11, 21 and 31, belts 2, 12, 22 and 32, so no two parts are alike.
            block.Set("_Part", i * 10 + 1);
            block.Set("_OutLineWidth", 2.5f);
            skin.SetBlock(block);
            var belt = Belt(ink, i * 10 + 2);
            // False keeps the belt's local place, so it sits at the hips and not at the world's
            // origin.
            belt.Transform.SetParent(figure.Transform.Find("Hips"), false);
        }
        Effects.Fire(new(0, 0, -1));
        // Still the default from the shader: the numbers went into the blocks. Writing one to the
        // material would change it for every figure and belt.
        Check("one material serves all", () => ink.GetFloat("_Part") == 1);
    }

    // A part of its own: between it and the body runs an inner line.
    static MeshRenderer Belt(Material ink, int part)
    {
        var belt = new SceneObject("Belt") { Layer = Figures }.Add<MeshRenderer>();
        (belt.Mesh, belt.SharedMaterial) = (Shapes.Box(new(0.36f, 0.1f, 0.36f)), ink);
        // Sets no outline width, so the belt keeps the material's 2 where the bodies have 2.5.
        PropertyBlock block = new();
        block.Set("_Color", Palette.Paper);
        block.Set("_Part", part);
        belt.SetBlock(block);
        return belt;
    }
}
