/// <summary>Name, office and task marker of somebody to talk to.</summary>
[Unbuilt]
public class Title_NPC : Script
{
    public void Init(Actor actor) { }
    public void UpdateTaskTipState() { }
}
