/*
 * Picks a command by the shape of the argument list and gives 0 back, or prints the usage and
 * gives 1 when nothing matches. Figures come from Cast by name; the baking commands write into a
 * folder, the others save one picture through Sheets.
 */
using System.Globalization;
using Figures;
using Figures.Files;
using Figures.Pictures;

switch (args)
{
    case ["bake", var folder, .. var names]:
        foreach (var name in names.Length > 0 ? names : Cast.Names) Bake.Save(Cast.Make(name), folder);
        Bake.SaveGoods(folder);
        ClipLists.SaveControllers(folder);
        AnimationTable.Save(folder);
        return 0;
    case ["table", var folder]:
        AnimationTable.Save(folder);
        return 0;
    case ["row", var names, var clip, var frame, var file, ..]:
        // Numbers are read by position, so black and far must come after both angle and scale; in
        // fifth place they would fail to parse.
        Sheets.Row([.. names.Split(',').Select(Cast.Make)], clip, int.Parse(frame, CultureInfo.InvariantCulture), file, Number(5, -25), Number(6, 165), args.Contains("black"), args.Contains("far"));
        return 0;
    case ["strip", var name, var clips, var file, ..]:
        var figure = Cast.Make(name);
        Sheets.Strip(figure, clips == "all" ? figure.ClipNames : clips.Split(','), file, Number(4, -60), Number(5, 9), Number(6, 68));
        return 0;
    default:
        Console.Error.WriteLine("""
            bake FOLDER [FIGURE ...]   writes models and clips below FOLDER/Character, what lies about, and the table
            table FOLDER               writes FOLDER/XML/Client/Animation.xml
            row FIGURE,... CLIP PICTURE FILE.png [ANGLE [POINTS A UNIT [black|far]]]   side by side
            strip FIGURE CLIP,...|all FILE.png [ANGLE [PICTURES IN A ROW [POINTS A UNIT]]]   every fourth picture
            """);
        return 1;
}

// Only a missing argument gets the default; an unreadable one throws.
float Number(int at, float otherwise) => args.Length > at ? float.Parse(args[at], CultureInfo.InvariantCulture) : otherwise;
