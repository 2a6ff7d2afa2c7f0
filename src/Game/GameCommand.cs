using Platform.Core;
using Runner;

/// <summary>The game itself: what ./play does alone.</summary>
sealed class GameCommand : ClientCommand
{
    public override string Form => "";
    public override string Help => "the game";
    public override bool IsForPlayers => true;

    public override int Run(Arguments given) => Show(given, () => Scenes.Load("Launch"));
}
