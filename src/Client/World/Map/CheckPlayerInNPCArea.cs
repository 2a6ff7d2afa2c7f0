/// <summary>As <see cref="CheckPlayerInArea"/>, before somebody to talk to.</summary>
[Unbuilt]
public class CheckPlayerInNPCArea : Script
{
    /// <summary>On the ground: x and z of the world.</summary>
    public Vector2[] polygon = [];
    public int cameraStateId;
}
