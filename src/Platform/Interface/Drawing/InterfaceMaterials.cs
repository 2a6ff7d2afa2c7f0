namespace Platform.Interface;

using Platform.Graphics;
using Platform.Objects;

static class InterfaceMaterials
{
    // What is nearly clear does not belong to a mask's shape.
    const string MaskShader = """
        @shader UI/Mask
        @queue 3000
        @property _Color 1 1 1 1
        @property _MainTex_ST 1 1 0 0
        @pass Main cull=none blend=premultiplied depth=off
        @fragment
        uniform sampler2D _MainTex;
        in vec2 texUv;
        void main()
        {
            if (texture(_MainTex, texUv).a < 0.5) discard;
            result = vec4(1.0);
        }
        """;

    static Material? plain, mask, font;
    static IGraphicsDevice? device;

    public static Material Plain => Of(ref plain);
    public static Material Mask => Of(ref mask);
    /// <summary>Of all rich texts without one of their own.</summary>
    public static Material Font => Of(ref font);

    static Material Of(ref Material? material)
    {
        if (!ReferenceEquals(device, Gpu.Device))
        {
            device = Gpu.Device;
            plain = new Material(Shader.Find("UI/Default")!);
            font = new Material(plain);
            mask = new Material(Shader.Load(MaskShader, "UI/Mask"));
        }
        return material!;
    }
}
