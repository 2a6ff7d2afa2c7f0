/// <summary>Keeps a figure out of sight until a script calls it into the world.</summary>
public class NPCMonsterBornCtrl : Script
{
    public NPCActor? owner;

    [Unbuilt] public void Init(NPCActor actor) => owner = actor;

    /// <param name="param">The id of the figure, as a number or text.</param>
    [Unbuilt] public void OnMonsterBorn(object? param) { }
}
