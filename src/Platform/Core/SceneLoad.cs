namespace Platform.Core;

/// <summary>A scene on its way: read in the next frame (progress 0.9), in place the frame after (1).</summary>
public sealed class SceneLoad : IOperation
{
    internal SceneLoad(string path, bool add) => (Path, Add) = (path, add);

    public string Path { get; }
    public bool Done { get; internal set; }
    public float Progress { get; internal set; }
    /// <summary>None until done, and when there is no such scene.</summary>
    public Scene? Scene { get; internal set; }

    internal bool Add { get; }
    internal SceneAsset? Asset { get; set; }
}
