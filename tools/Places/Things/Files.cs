/*
 * Writes the results of the bake: models as .glb below Scene, and walk grids as small binary files
 * below Grid. Both kinds report their path and size on the console.
 */
using System.IO;
using Figures.Bones;
using Figures.Clips;
using Figures.Files;
using Figures.Shapes;

namespace Places.Things;

static class Files
{
    public static void SaveModel(string folder, string place, string name, Shape shape)
    {
        // A model that does not move still gets one bone, number 0, to which its parts are tied.
        var still = new Skeleton();
        still.Add("Root", -1, default);
        SaveModel(folder, place, name, shape, still);
    }

    public static void SaveModel(string folder, string place, string name, Shape shape, Skeleton skeleton, params Take[] moves)
    {
        var path = Path.Combine(folder, "Scene", place, name + ".glb");
        ModelFile.Save(path, name, 1, shape, skeleton, moves, []);
        Console.WriteLine($"{path}: {shape.Vertices.Count} points, {shape.Triangles.Count / 3} triangles, {new FileInfo(path).Length / 1024} kB");
    }

    /// <summary>One cell a unit. The marker, the number of walkable cells, then x and y of each.</summary>
    public static void SaveGrid(string folder, string place, int width, int height, Func<float, float, bool> isFree)
    {
        // Only what can be reached from the middle.
        List<(int X, int Y)> cells = [(width / 2, height / 2)];
        // The middle is taken without asking isFree, so places must keep it walkable.
        HashSet<(int, int)> seen = [cells[0]];
        // The list is both result and queue: cells added below are visited later by this same
        // loop, which a foreach would not allow.
        for (var i = 0; i < cells.Count; i++)
        {
            var (x, y) = cells[i];
            // Both limits are included, so a width of 20 gives x from 0 to 20. Adding to seen
            // comes last, so that it holds just cells that are free.
            foreach (var to in ((int X, int Y)[])[(x + 1, y), (x - 1, y), (x, y + 1), (x, y - 1)])
                if (to.X >= 0 && to.Y >= 0 && to.X <= width && to.Y <= height && isFree(to.X, to.Y) && seen.Add(to)) cells.Add(to);
        }
        // Sorted by rows, the file does not depend on the order of the search.
        cells.Sort(static (a, b) => a.Y != b.Y ? a.Y.CompareTo(b.Y) : a.X.CompareTo(b.X));
        var path = Path.Combine(folder, "Grid", place + ".bytes");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = new BinaryWriter(File.Create(path));
        // The literal is a double, so the marker takes 8 bytes. With 4 for the count and 8 for a
        // cell, 100 cells make 812 bytes; a reader must use the same types.
        file.Write(0.1);
        file.Write(cells.Count);
        foreach (var (x, y) in cells)
        {
            file.Write(x);
            file.Write(y);
        }
        Console.WriteLine($"{path}: {cells.Count} cells");
    }
}
