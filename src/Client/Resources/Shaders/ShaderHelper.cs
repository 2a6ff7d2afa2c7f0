/// <summary>The one place that finds shaders by name, be they in a bundle or the program's own.</summary>
public static class ShaderHelper
{
    static HotFix.Bundles? shaderBundle;

    static ShaderHelper() => Statics.Reset(typeof(ShaderHelper));

    public static void SetShaderBundle(HotFix.Bundles? b) => shaderBundle = b;

    /// <summary>Lists the shaders of the bundle and compiles what the game will need. Once, after <see cref="SetShaderBundle"/>.</summary>
    [Unbuilt] public static void WarmUp() { }

    [Unbuilt] public static Shader? Find(string name) => shaderBundle?.LoadAsset<Shader>(name).OrNull() ?? Shader.Find(name);

    [Unbuilt] public static Shader? FindInResources(string name) => Shader.Find(name);
}
