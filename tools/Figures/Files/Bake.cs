namespace Figures.Files;

using System.IO;
using Figures.Bones;
using Figures.Clips;

/// <summary>Puts a figure and what it holds where the game looks for them.</summary>
static class Bake
{
    public static void Save(IFigure figure, string folder)
    {
        string path = PathOf(folder, figure.Family, figure.Name);
        ModelFile.Save(path, figure.Name, figure.Size, figure.Shape, figure.Skeleton, figure.ClipNames.Select(figure.Take));
        Report(path, figure.Shape);
        foreach ((string name, _, Shapes.Shape shape) in figure.Held)
        {
            var hand = new Skeleton();
            hand.Add("Grip", -1, default);
            ModelFile.Save(PathOf(folder, "Weapon", name), name, figure.Size, shape, hand, []);
        }
    }

    static string PathOf(string folder, string family, string name) => Path.Combine(folder, "Character", family, name, name + ".glb");

    static void Report(string path, Shapes.Shape shape) =>
        Console.WriteLine($"{path}: {shape.Vertices.Count} points, {shape.Triangles.Count / 3} triangles, {new FileInfo(path).Length / 1024} kB");
}
