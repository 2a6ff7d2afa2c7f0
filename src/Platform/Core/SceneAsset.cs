using System.Collections.Generic;

namespace Platform.Core;

/// <summary>The root objects of a scene as they stand in its file. They are copied each time the scene is loaded.</summary>
public sealed class SceneAsset(IReadOnlyList<SceneObject> roots) : EngineObject
{
    public const string Extension = ".scene";

    public IReadOnlyList<SceneObject> Roots { get; } = roots;
}
