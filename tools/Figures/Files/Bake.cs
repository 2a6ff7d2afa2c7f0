/*
 * Writes a figure as glb models under Character/family/name: the full mesh with its clips, a
 * coarser mesh without clips, and one model for each thing held. The takes are worked out once and
 * used twice, for the figure itself and for held things that follow its movement. A model must be
 * saved before its clip list, because saving the model creates the folder that the list is written
 * into. SaveGoods does the plain case, with neither clips nor lists.
 */
using System.IO;
using Figures.Bones;
using Figures.Clips;

namespace Figures.Files;

/// <summary>Puts a figure and what it holds where the game looks for them.</summary>
static class Bake
{
    public static void Save(IFigure figure, string folder)
    {
        var path = PathOf(folder, figure.Family, figure.Name);
        Take[] takes = [.. figure.ClipNames.Select(figure.Take)];
        ModelFile.Save(path, figure.Name, figure.Size, figure.Shape, figure.Skeleton, takes, figure.OtherNames, casts: true);
        Report(path, figure.Shape);
        // The bones count the same, so a renderer can change from one mesh to the other.
        var far = Shapes.Coarser.Of(figure.Shape, figure.Shape.Triangles.Count / 3 / 5);
        path = path.Replace(".glb", "_Far.glb", StringComparison.Ordinal);
        ModelFile.Save(path, figure.Name, figure.Size, far, figure.Skeleton, [], []);
        Report(path, far);
        string[] names = [.. figure.ClipNames, .. figure.OtherNames.Select(n => n.Name)];
        ClipLists.Save(folder, figure.Family, figure.Name, names);
        foreach (var held in figure.Held)
        {
            // A held thing with Follow gets the figure's takes under the same names, with only the
            // frames recomputed, so both can play in step. Without Follow it has no clips, and so
            // no list either.
            Take[] own = held.Follow is { } follow ? [.. takes.Select(t => t with { Frames = follow(t) })] : [];
            ModelFile.Save(PathOf(folder, "Weapon", held.Name), held.Name, figure.Size, held.Shape, held.Skeleton, own, []);
            if (own.Length > 0) ClipLists.Save(folder, "Weapon", held.Name, [.. own.Select(t => t.Name)]);
        }
    }

    public static void SaveGoods(string folder)
    {
        foreach (var (name, shape) in Things.Goods.All) ModelFile.Save(PathOf(folder, "Goods", name), name, 1, shape, Things.Goods.Skeleton, [], []);
    }

    static string PathOf(string folder, string family, string name) => Path.Combine(folder, "Character", family, name, name + ".glb");

    /// <summary>
    /// Call it after the save, since the size is read from the file on disk.
    /// </summary>
    static void Report(string path, Shapes.Shape shape) =>
        Console.WriteLine($"{path}: {shape.Vertices.Count} points, {shape.Triangles.Count / 3} triangles, {new FileInfo(path).Length / 1024} kB");
}
