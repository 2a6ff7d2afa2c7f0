/// <summary>The name of a player's character.</summary>
[Unbuilt]
public class Title_PC : Script
{
    public void Init(Actor actor) { }
}
