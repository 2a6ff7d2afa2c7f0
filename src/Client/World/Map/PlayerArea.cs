/// <summary>An area of the ground in which the zone camera shows another view.</summary>
public abstract class PlayerArea : Script
{
    /// <summary>On the ground: x and z of the world.</summary>
    public Vector2[] polygon = [];

    /// <summary>Row of "ZoneMainCameraState".</summary>
    protected abstract int State { get; }

    protected virtual void OnInside() { }

    protected override void OnUpdate()
    {
        if (polygon.Length == 0) return;
        var actor = PLAYER.CurrentActor;
        if (actor == null) return;
        var camera = CameraController.Inst.zoneCamera;
        var shown = camera.GetMainCameraState();
        // Else another area or a dialogue has the camera.
        if (shown != (int)MainCameraController.MainCameraState.Normal && shown != State) return;
        var isInside = GameUtil.IsPointInPolygon(actor.Position, polygon);
        if (isInside) OnInside();
        camera.ChangeMainCameraState(isInside ? State : (int)MainCameraController.MainCameraState.Normal);
    }

    protected override void OnDestroy()
    {
        // Not by its door, which would make another at the end of everything.
        var cameras = Objects.FindComponent<CameraController>();
        if (cameras != null && cameras.zoneCamera != null) cameras.zoneCamera.ChangeMainCameraState(MainCameraController.MainCameraState.Normal);
    }
}
