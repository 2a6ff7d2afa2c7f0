using Platform.Graphics;

namespace Platform.Interface;

static class InterfaceMaterials
{
    // What is clear does not belong to a mask's shape; where its alpha softens the edge later, what is half clear still does.
    const string MaskShader = """
        @shader UI/Mask
        @queue 3000
        @property _Color 1 1 1 1
        @property _MainTex_ST 1 1 0 0
        @pass Main cull=none blend=premultiplied depth=off
        @fragment
        uniform sampler2D _MainTex; uniform float _Softness;
        in vec2 texUv;
        void main()
        {
            if (texture(_MainTex, texUv).a < mix(0.5, 0.004, _Softness)) discard;
            result = vec4(1.0);
        }
        """;

    // As the plain one, below a mask with a soft edge.
    const string SoftShader = """
        @shader UI/Soft
        @queue 3000
        @property _Color 1 1 1 1
        @property _MainTex_ST 1 1 0 0
        @pass Main cull=none blend=premultiplied depth=off
        @fragment
        uniform sampler2D _MainTex, _MaskTex; uniform vec4 _Color, _MaskU, _MaskV; uniform float _MainTex_Premultiplied;
        in vec2 texUv; in vec4 vertexColor; in vec3 worldPosition;
        void main()
        {
            vec4 t = texture(_MainTex, texUv), c = vertexColor * _Color, p = vec4(worldPosition, 1.0);
            if (_MainTex_Premultiplied < 0.5) t.rgb *= t.a;
            else if (_MainTex_Premultiplied > 1.5) t.a = 1.0;
            result = vec4(t.rgb * c.rgb * c.a, t.a * c.a) * texture(_MaskTex, vec2(dot(_MaskU, p), dot(_MaskV, p))).a;
        }
        """;

    static Material? plain, mask, font;
    static Shader? soft;
    static IGraphicsDevice? device;

    public static Material Plain => Of(ref plain);
    public static Material Mask => Of(ref mask);
    /// <summary>Of all rich texts without one of their own.</summary>
    public static Material Font => Of(ref font);

    /// <summary>Takes the place of a material's shader below a soft mask; none where the material draws in a way of its own.</summary>
    public static Shader? SoftFor(Material material) => ReferenceEquals(material.Shader, Plain.Shader) ? soft : null;

    static Material Of(ref Material? material)
    {
        if (!ReferenceEquals(device, Gpu.Device))
        {
            device = Gpu.Device;
            plain = new Material(Shader.Find("UI/Default")!);
            font = new Material(plain);
            mask = new Material(Shader.Load(MaskShader, "UI/Mask"));
            soft = Shader.Load(SoftShader, "UI/Soft");
        }
        return material!;
    }
}
