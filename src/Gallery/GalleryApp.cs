using System;
using Gallery.World;
using Platform.Devices;

namespace Gallery;

/// <summary>The gallery in a window: one scene, or the list from which one is chosen.</summary>
public sealed class GalleryApp
{
    const float Rest = 0.4f;

    readonly bool hasMenu;
    GalleryRun run;
    bool reported;

    /// <exception cref="ArgumentException">There is no such scene.</exception>
    public GalleryApp(string? scene)
    {
        hasMenu = scene is null;
        run = Open(scene is null ? new Opening() : GalleryScenes.Make(scene) ?? throw new ArgumentException($"There is no scene {scene}"));
    }

    /// <summary>After each frame.</summary>
    /// <returns>False when the gallery is left.</returns>
    public bool Advance()
    {
        run.Advance();
        if (run.Failure is { } failure && !reported) EngineLog.Error($"gallery: {failure}");
        reported = run.Failure is not null;
        var next = run.Scene is Opening { Chosen: { } chosen } ? GalleryScenes.Make(chosen) : null;
        if (!run.StopsSteps() && Screen.Input.WentDown(Key.Escape) && run.IsOver)
        {
            if (!hasMenu || run.Scene is Opening) return false;
            next = new Opening();
        }
        if (next is null) return true;
        run.Dispose();
        run = Open(next);
        return true;
    }

    GalleryRun Open(GalleryScene scene)
    {
        GalleryRun opened = new(scene) { Rest = Rest };
        // As the list of scenes it waits for the player's hand.
        if (hasMenu && scene is Opening) scene.Steps.Clear();
        Screen.Window.Title = scene.Title;
        return opened;
    }
}
