/// <summary>Shows the panel of the actor that the player has touched while the player stays near.</summary>
public class HubTargetController
{
    /// <summary>The owner calls <see cref="Process"/> every frame while this is set.</summary>
    public bool enabled;

    [Unbuilt] public void SetEnable() { }
    [Unbuilt] public void Init(Actor actor, string eventType, List<string>? param) { }
    [Unbuilt] public void Process() { }
    [Unbuilt] public void SetDisable() { }
}
