/// <summary>The things that may stand on a strip.</summary>
public class ShovelGameDungeonInfo : Script
{
    public List<SceneObject> Listitem_Barriers = [];
    public List<SceneObject> Listitem_Rewards = [];
    public SceneObject? Listitem_SGEnd;
}
