namespace Gallery;

using System;
using Platform.Devices;
using Platform.Graphics;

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
        run = new GalleryRun(scene is null ? new GalleryMenu() : GalleryScenes.Make(scene) ?? throw new ArgumentException($"There is no scene {scene}")) { Rest = Rest };
        ShowTitle();
    }

    /// <summary>After each frame.</summary>
    /// <returns>False when the gallery is left.</returns>
    public bool Advance()
    {
        run.Advance();
        if (run.Failure is { } failure && !reported) EngineLog.Error($"gallery: {failure}");
        reported = run.Failure is not null;
        GalleryScene? next = run.Scene is GalleryMenu { Chosen: { } chosen } ? GalleryScenes.Make(chosen) : null;
        if (Screen.Input.WentDown(Key.Escape) && run.IsOver)
        {
            if (!hasMenu || run.Scene is GalleryMenu) return false;
            next = new GalleryMenu();
        }
        if (next is null) return true;
        run.Dispose();
        run = new GalleryRun(next) { Rest = Rest };
        ShowTitle();
        return true;
    }

    void ShowTitle() => Screen.Window.SetTitle(run.Scene.Title);
}
