/// <summary>Changes the view of the zone camera while the player stands in an area.</summary>
[Unbuilt]
public class CheckPlayerInArea : Script
{
    /// <summary>On the ground: x and z of the world.</summary>
    public Vector2[] polygon = [];
    public MainCameraController.MainCameraState cameraState = MainCameraController.MainCameraState.Normal;
}
