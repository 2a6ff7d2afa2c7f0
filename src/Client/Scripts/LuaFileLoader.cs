/// <summary>What both loaders of scripts share: the bundle that holds all scripts and schemas.</summary>
public abstract class LuaFileLoader : ScriptLoader
{
    /// <summary>Read from the bundle instead of from files.</summary>
    public bool beZip = LuaConst.LuaBundleMode;

    [Unbuilt] public void AddBundle(string bundleName) { }

    /// <summary>The bytes of a schema, with or without its ending; none if the bundle lacks it.</summary>
    [Unbuilt] public byte[]? ReadZipPBFile(string fileName) => null;
}
