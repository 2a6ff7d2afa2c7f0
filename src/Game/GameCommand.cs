using System;
using System.IO;
using Platform.Devices;
using Platform.Graphics;
using Runner;
using Today;

/// <summary>The game itself: what ./play does alone.</summary>
sealed class GameCommand : WindowCommand
{
    public override string Form => "";
    public override string Help => "the game: for now a battle to watch";
    public override bool IsForPlayers => true;
    public override (string, string)[] Options => [("--server ADDRESS", "plays on the home server of another machine")];

    public override int Run(Arguments given)
    {
        using WayHome home = new(given["--server"]);
        try
        {
            return Show(given, () =>
            {
                _ = new Fight();
                home.Tell();
            }, () => !Screen.Input.WentDown(Key.Escape));
        }
        catch (IOException error)
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    }
}
