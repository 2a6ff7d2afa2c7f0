using Platform.Core;

namespace Controls;

public static class Parts
{
    /// <summary>A component somewhere below, as in "Life/Fill". It must be there.</summary>
    public static T Part<T>(this SceneObject o, string path) where T : Component => o.Transform.Find(path)!.Object.Get<T>()!;
}
