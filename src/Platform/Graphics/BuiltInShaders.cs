namespace Platform.Graphics;

/// <summary>The plain shaders that the layer is tried with; the game brings its own.</summary>
static class BuiltInShaders
{
    public const string Placeholder = """
        @shader Placeholder
        @pass Main cull=none
        @fragment
        void main() { result = vec4(1.0, 0.0, 1.0, 1.0); }
        """;

    const string Interface = """
        @shader UI/Default
        @queue 3000
        @property _Color 1 1 1 1
        @property _MainTex_ST 1 1 0 0
        @pass Main cull=none blend=premultiplied depth=off
        """;

    const string Unlit = """
        @shader Unlit
        @property _Color 1 1 1 1
        @property _MainTex_ST 1 1 0 0
        @pass Main
        """;

    const string Effect = """
        @shader Effect
        @queue 3000
        @property _Color 1 1 1 1
        @property _MainTex_ST 1 1 0 0
        @pass Main cull=none blend=premultiplied depth=test channels=rgb
        """;

    public static string? Text(string name) => name switch
    {
        "Placeholder" => Placeholder,
        "UI/Default" => Interface,
        "Unlit" => Unlit,
        "Effect" => Effect,
        _ => null,
    };
}
