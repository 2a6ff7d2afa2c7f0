using System.Globalization;
using Figures.Beasts;
using Figures.Boss;
using Figures.Clips;
using Figures.Crane;
using Figures.Files;
using Figures.People;
using Figures.People.Heroes;
using Figures.Pictures;

IFigure Make(string name) => All.First(f => f.Name.Equals(name, StringComparison.OrdinalIgnoreCase)).Make();

switch (args)
{
    case ["bake", var folder, ..]:
        foreach (IFigure figure in All.Where(f => args.Length == 2 || args.Contains(f.Name)).Select(f => f.Make())) Bake.Save(figure, folder);
        return 0;
    case ["row", var clip, var frame, var file, ..]:
        Sheets.Row([.. All.Select(f => f.Make())], clip, int.Parse(frame, CultureInfo.InvariantCulture), file, args.Contains("black"));
        return 0;
    case ["strip", var name, var clips, var file, ..]:
        Sheets.Strip(Make(name), clips == "all" ? Make(name).ClipNames : clips.Split(','), file, Number(4, -60), Number(5, 9), Number(6, 68));
        return 0;
    default:
        Console.Error.WriteLine("""
            bake FOLDER [FIGURE ...]   writes models and clips below FOLDER/Character
            row CLIP FRAME FILE.png [black]   all figures side by side
            strip FIGURE CLIP,...|all FILE.png [ANGLE [PICTURES IN A ROW [POINTS A UNIT]]]   every fourth picture
            """);
        return 1;
}

float Number(int at, float otherwise) => args.Length > at ? float.Parse(args[at], CultureInfo.InvariantCulture) : otherwise;

partial class Program
{
    static readonly (string Name, Func<IFigure> Make)[] All =
    [
        (nameof(Guardian), () => new Person(new Guardian())), (nameof(BladeDancer), () => new Person(new BladeDancer())), (nameof(Lancer), () => new Person(new Lancer())),
        (nameof(Scribe), () => new Person(new Scribe())), (nameof(Archer), () => new Person(new Archer())),
        ("InkWolf", () => Beast.Wolf), ("RockBoar", () => Beast.Boar), ("Qilin", () => Beast.Qilin), (nameof(SpiritCrane), () => new SpiritCrane()), (nameof(InkDragon), () => new InkDragon()),
    ];
}
