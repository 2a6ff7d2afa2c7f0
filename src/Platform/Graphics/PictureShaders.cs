/*
 * Puts shader sources together by name. Text picks a fragment body and its blend state, and Of
 * sets the header and the shared vertex stage before it; Behind is complete in itself, as it needs
 * a depth test and another position. The sources use position, uv and result without declaring
 * them, so whatever compiles them has to supply these.
 */
namespace Platform.Graphics;

/// <summary>Shaders that work on whole pictures. Those that write into one leave its alpha channel alone.</summary>
static class PictureShaders
{
    const string Vertex = """

        @vertex
        out vec2 texUv;
        void main() { texUv = uv; gl_Position = vec4(position, 1.0); }
        @fragment
        uniform sampler2D _MainTex; in vec2 texUv;

        """;

    /// <summary>
    /// The brightest channel decides: with a threshold of 0.6, a pixel at 0.8 keeps half its
    /// colour. The threshold must stay below 1, as smoothstep needs a lower edge first.
    /// </summary>
    const string Bright = """
        uniform float _Threshold;
        void main()
        {
            vec3 c = texture(_MainTex, texUv).rgb;
            result = vec4(c * smoothstep(_Threshold, 1.0, max(c.r, max(c.g, c.b))), 1.0);
        }
        """;

    /// <summary>
    /// Five samples along _Step; the weights 0.227 + 2 * 0.316 + 2 * 0.0705 add up to 1, which
    /// keeps the brightness.
    /// </summary>
    const string Blur = """
        uniform vec4 _Step;
        void main()
        {
            vec3 c = texture(_MainTex, texUv).rgb * 0.227;
            c += (texture(_MainTex, texUv + _Step.xy * 1.38).rgb + texture(_MainTex, texUv - _Step.xy * 1.38).rgb) * 0.316;
            c += (texture(_MainTex, texUv + _Step.xy * 3.23).rgb + texture(_MainTex, texUv - _Step.xy * 3.23).rgb) * 0.0705;
            result = vec4(c, 1.0);
        }
        """;

    const string Add = """
        uniform float _Intensity;
        void main() { result = vec4(texture(_MainTex, texUv).rgb * _Intensity, 0.0); }
        """;

    /// <summary>
    /// Leaves a strip around _Band.x clear: with 0.5 and 0.1, nothing is drawn from 0.4 to 0.6, and
    /// the picture is full from 0.35 away on. The colour is multiplied by a because the pass blends
    /// premultiplied.
    /// </summary>
    const string Band = """
        uniform vec4 _Band;
        void main()
        {
            float a = smoothstep(_Band.y, _Band.y + 0.25, abs(texUv.y - _Band.x));
            result = vec4(texture(_MainTex, texUv).rgb * a, a);
        }
        """;

    // Only where nothing has been drawn yet.
    const string Behind = """
        @shader Picture/Behind
        @pass Main cull=none depth=test
        @vertex
        out vec2 texUv;
        void main() { texUv = uv; gl_Position = vec4(position.xy, 1.0, 1.0); }
        @fragment
        uniform sampler2D _MainTex; in vec2 texUv;
        void main() { result = texture(_MainTex, texUv); }
        """;

    public static string? Text(string name) => name switch
    {
        "Picture/Behind" => Behind,
        "Picture/Copy" => Of(name, "", "void main() { result = texture(_MainTex, texUv); }"),
        "Picture/Bright" => Of(name, "", Bright),
        "Picture/Blur" => Of(name, "", Blur),
        "Picture/Add" => Of(name, "blend=additive channels=rgb", Add),
        "Picture/Band" => Of(name, "blend=premultiplied channels=rgb", Band),
        _ => null,
    };

    static string Of(string name, string state, string main) => $"@shader {name}\n@pass Main cull=none depth=off {state}{Vertex}{main}";
}
