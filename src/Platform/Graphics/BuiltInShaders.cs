namespace Platform.Graphics;

/// <summary>The plain shaders that the layer is tried with; the game brings its own.</summary>
static class BuiltInShaders
{
    /// <summary>
    /// Reads no texture, property or light, so it shows opaque magenta whatever the material holds.
    /// </summary>
    public const string Placeholder = """
        @shader Placeholder
        @pass Main cull=none
        @fragment
        void main() { result = vec4(1.0, 0.0, 1.0, 1.0); }
        """;

    /// <summary>
    /// Queue 3000 lies past DrawList.FirstTransparent (2500), so a material with this queue is
    /// drawn among the clear things.
    /// </summary>
    const string Interface = """
        @shader UI/Default
        @queue 3000
        @property _Color 1 1 1 1
        @property _MainTex_ST 1 1 0 0
        @pass Main cull=none blend=premultiplied depth=off
        """;

    // For what cannot be used now.
    const string Grey = """
        @shader UI/Gray
        @queue 3000
        @property _Color 1 1 1 1
        @property _MainTex_ST 1 1 0 0
        @pass Main cull=none blend=premultiplied depth=off
        @fragment
        uniform sampler2D _MainTex; uniform vec4 _Color; uniform float _MainTex_Premultiplied;
        in vec2 texUv; in vec4 vertexColor;
        void main()
        {
            vec4 t = texture(_MainTex, texUv), c = vertexColor * _Color;
            if (_MainTex_Premultiplied < 0.5) t.rgb *= t.a;
            else if (_MainTex_Premultiplied > 1.5) t.a = 1.0;
            result = vec4(vec3(dot(t.rgb * c.rgb, vec3(0.299, 0.587, 0.114))) * c.a, t.a * c.a);
        }
        """;

    // As a camera's replacement: the more often a pixel is painted, the brighter it gets.
    const string Overdraw = """
        @shader EffectProfiler/OverDraw
        @queue 3000
        @pass Main cull=none blend=additive depth=off
        @fragment
        void main() { result = vec4(0.1, 0.04, 0.02, 0.0); }
        """;

    const string Unlit = """
        @shader Unlit
        @property _Color 1 1 1 1
        @property _MainTex_ST 1 1 0 0
        @pass Main
        """;

    /// <summary>
    /// The blending expects colour already multiplied by alpha, and _MainTex_Premultiplied tells
    /// how far the texture is: below 0.5 it is multiplied here, above 1.5 its alpha counts as 1,
    /// between them it is used as it stands. A texel (1, 0, 0, 0.5) with value 0 and a tint of
    /// alpha 0.5 gives red 0.25 and alpha 0.25. _EffectOpacity scales all four channels, since such
    /// a colour only fades evenly if both parts shrink together.
    /// </summary>
    const string Effect = """
        @shader Effect
        @queue 3000
        @property _Color 1 1 1 1
        @property _MainTex_ST 1 1 0 0
        @property _EffectOpacity 1
        @pass Main cull=none blend=premultiplied depth=test channels=rgb
        @fragment
        uniform sampler2D _MainTex; uniform vec4 _Color; uniform float _MainTex_Premultiplied, _EffectOpacity;
        in vec2 texUv; in vec4 vertexColor;
        void main()
        {
            vec4 t = texture(_MainTex, texUv), c = vertexColor * _Color;
            if (_MainTex_Premultiplied < 0.5) t.rgb *= t.a;
            else if (_MainTex_Premultiplied > 1.5) t.a = 1.0;
            result = vec4(t.rgb * c.rgb * c.a, t.a * c.a) * _EffectOpacity;
        }
        """;

    // Light in two steps, an outline from the back faces, and a pass for shadow pictures.
    const string Lit = """
        @shader Lit
        @property _Color 1 1 1 1
        @property _MainTex_ST 1 1 0 0
        @property _OutLineWidth 0
        @property _OutLineColor 0.12 0.11 0.11 1
        @pass Main
        @fragment
        uniform sampler2D _MainTex; uniform vec4 _Color;
        in vec3 worldPosition; in vec3 worldNormal; in vec2 texUv; in vec4 vertexColor;
        void main()
        {
            vec3 n = normalize(worldNormal);
            vec3 light = _AmbientColor.rgb + _LightColor.rgb * smoothstep(0.02, 0.1, dot(n, _LightDirection)) + lamps(worldPosition, n);
            result = vec4(texture(_MainTex, texUv).rgb * vertexColor.rgb * _Color.rgb * light, 1.0);
        }
        @pass Outline cull=front if=_OutLineWidth
        @vertex
        uniform float _OutLineWidth;
        void main()
        {
            vec4 p = _ViewProjection * vec4(toWorld(position), 1.0);
            vec2 way = (_ViewProjection * vec4(turnToWorld(normal), 0.0)).xy;
            p.xy += normalize(way + 1e-6) * _OutLineWidth * 2.0 * _Screen.zw * p.w;
            gl_Position = p;
        }
        @fragment
        uniform vec4 _OutLineColor;
        void main() { result = vec4(_OutLineColor.rgb, 1.0); }
        @pass Shadow cull=none blend=maximum depth=off
        @fragment
        void main() { result = vec4(1.0); }
        """;

    /// <summary>
    /// Multiplies the picture, so white changes nothing. The test of p.w is needed because dividing
    /// by a negative w could bring points behind the projector back into range. Four reads around
    /// the point soften the edge: if two of them are 1, dark * 0.25 is 0.5, smoothstep gives 0.5,
    /// and a _Color channel of 0.5 darkens to 0.75. Only red is read, which the Shadow pass of Lit
    /// fills with 1.
    /// </summary>
    const string Shadow = """
        @shader Projector/Shadow
        @property _Color 0.5 0.5 0.56 1
        @pass Main blend=multiply depth=test
        @fragment
        uniform sampler2D _ShadowTex; uniform vec4 _Color, _ShadowTex_Size; uniform mat4 _Projector;
        in vec3 worldPosition; in vec3 worldNormal;
        float shade(vec2 at, float x, float y) { return texture(_ShadowTex, at + vec2(x, y) * _ShadowTex_Size.zw).r; }
        void main()
        {
            vec4 p = _Projector * vec4(worldPosition, 1.0);
            vec3 q = p.xyz / p.w;
            if (p.w <= 0.0 || any(greaterThan(abs(q), vec3(1.0))) || dot(worldNormal, _LightDirection) <= 0.0) discard;
            vec2 at = q.xy * 0.5 + 0.5;
            float dark = shade(at, 0.5, 1.5) + shade(at, 1.5, -0.5) + shade(at, -0.5, -1.5) + shade(at, -1.5, 0.5);
            result = vec4(mix(vec3(1.0), _Color.rgb, smoothstep(0.2, 0.8, dark * 0.25)), 1.0);
        }
        """;

    public static string? Text(string name) => name switch
    {
        "Placeholder" => Placeholder,
        "UI/Default" => Interface,
        "UI/Gray" => Grey,
        "EffectProfiler/OverDraw" => Overdraw,
        "Unlit" => Unlit,
        "Effect" => Effect,
        "Lit" => Lit,
        "Projector/Shadow" => Shadow,
        _ => PictureShaders.Text(name),
    };
}
