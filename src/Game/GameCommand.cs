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

    public override int Run(Arguments given) => Show(given, () => _ = new Fight(), () => !Screen.Input.WentDown(Key.Escape));
}
