/*
 * Runs the whole bake from the command line: it writes everything below the given folder, or
 * prints the usage and returns 1 when the arguments do not fit.
 */
using System.IO;
using Places.Paint;
using Places.Things;

namespace Places;

/// <summary>Paints the places and builds what stands in them.</summary>
static class Studio
{
    static int Main(string[] args)
    {
        if (args is not ["bake", var folder, ..])
        {
            Console.Error.WriteLine("bake FOLDER   writes textures, models and walk grids below FOLDER");
            return 1;
        }
        var common = Path.Combine(folder, "Scene", "Common");
        // Drawn once and handed to both savers, so that they work from the same ridges.
        var ridges = Ridges.Draw();
        Ridges.Save(common, ridges);
        Backdrop.Save(common, ridges);
        ArenaGround.Save(Path.Combine(folder, "Scene", "Arena"));
        TownGround.Save(Path.Combine(folder, "Scene", "Town"));
        Arena.Save(folder);
        Town.Save(folder);
        BankGround.Save(Path.Combine(folder, "Scene", "Field"));
        Bank.Save(folder);
        // Reads Fonts/Kai.ttf below folder, which must therefore be there beforehand.
        StoneName.Save(folder);
        return 0;
    }
}
