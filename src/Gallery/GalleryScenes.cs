using System;
using System.Collections.Generic;
using System.Linq;

namespace Gallery;

public static class GalleryScenes
{
    public static IReadOnlyList<Type> All { get; } =
        [.. typeof(GalleryScenes).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(GalleryScene)) && !t.IsAbstract).OrderBy(t => t.Name, StringComparer.Ordinal)];

    /// <summary>Made to be looked at; the others try out what the engine can do.</summary>
    public static bool IsShowPiece(Type scene) => scene.Namespace is "Gallery.Look" or "Gallery.Battles" or "Gallery.Stages";

    /// <summary>By its name, whatever the case; null when there is none.</summary>
    public static GalleryScene? Make(string name) =>
        All.FirstOrDefault(t => t.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } type ? Make(type) : null;

    public static GalleryScene Make(Type type) => (GalleryScene)Activator.CreateInstance(type)!;
}
