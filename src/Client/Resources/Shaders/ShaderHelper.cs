/// <summary>The one place that finds shaders by name, be they in a bundle or the program's own.</summary>
public static class ShaderHelper
{
    const string shaderCollectionPath = "ShaderVariantCollection";

    // Also the names that nobody knows.
    static readonly Dictionary<string, Shader?> tmpShaders = [];
    static readonly Dictionary<string, Shader> allShaders = [];
    static HotFix.Bundles? shaderBundle;
    static ShaderCollection? baseCollection;

    static ShaderHelper() => Statics.Reset(typeof(ShaderHelper));

    public static void SetShaderBundle(HotFix.Bundles? b) => shaderBundle = b;

    /// <summary>Lists the shaders of the bundle and compiles what the game will need. Once, after <see cref="SetShaderBundle"/>.</summary>
    public static void WarmUp()
    {
        allShaders.Clear();
        if (CFG.assetBundleMode && shaderBundle?.LoadAllAssets() is { } assets)
        {
            foreach (var asset in assets)
                if (asset is Shader shader) allShaders.TryAdd(shader.Name, shader);
            baseCollection = shaderBundle.LoadAsset<ShaderCollection>(shaderCollectionPath);
        }
        else baseCollection = Platform.Files.Resources.Load<ShaderCollection>("Shader/" + shaderCollectionPath);
        if (baseCollection != null) baseCollection.WarmUp();
        else EngineLog.Error($"ShaderHelper: there is no {shaderCollectionPath}");
    }

    public static Shader? Find(string name)
    {
        if (!CFG.assetBundleMode) return Shader.Find(name);
        var shader = allShaders.GetValueOrDefault(name).OrNull() ?? shaderBundle?.LoadAsset<Shader>(name);
        return shader != null ? shader : Shader.Find(name);
    }

    public static Shader? FindInResources(string name)
    {
        if (!tmpShaders.TryGetValue(name, out var shader)) tmpShaders[name] = shader = Shader.Find(name);
        return shader;
    }
}
