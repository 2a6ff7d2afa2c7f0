/*
 * Shows the gallery in a window: a scene's name is tested before the window opens, none is passed
 * on as null, and the app is advanced until it returns false.
 */
using System;
using Gallery;
using Runner;

sealed class GalleryCommand : WindowCommand
{
    public override string Form => "gallery [SCENE]";
    public override string Help => "scenes that show one thing each; without a name their list";

    public override int Run(Arguments given)
    {
        var scene = given[0];
        if (scene != null && GalleryScenes.Make(scene) == null) throw new FormatException($"There is no scene {scene}. ./play gallery shows them all.");
        GalleryApp? gallery = null;
        return Show(given, () => gallery = new(scene), () => gallery!.Advance());
    }
}
