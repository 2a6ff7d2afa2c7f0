using System;
using System.IO;
using Platform.Core;
using Runner;

/// <summary>The game itself: what ./play does alone.</summary>
sealed class GameCommand : ClientCommand
{
    public override string Form => "";
    public override string Help => "the game";
    public override bool IsForPlayers => true;
    public override (string, string)[] Options => [("--server ADDRESS", "plays on the home server of another machine")];

    public override int Run(Arguments given)
    {
        using WayHome home = new(given["--server"]);
        try
        {
            return Show(given, () =>
            {
                Launcher.TablesRead = home.Tell;
                Scenes.Load("Launch");
            });
        }
        catch (IOException error)
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    }
}
