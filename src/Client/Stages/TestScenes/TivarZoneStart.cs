namespace TivarZone;

/// <summary>Opens a zone scene directly, without login and loading.</summary>
public class TivarZoneStart : Singleton<TivarZoneStart>
{
    /// <summary>Activated in this order.</summary>
    public List<SceneObject> objs = [];
    public CameraController? myCC;
    public SetTimeScaleDelay? scaleDelay;

    public void SetDelay(float delay, float timeScale, float duratio, Action? actionDone)
    {
        if (scaleDelay != null) scaleDelay.Begin(delay, timeScale, duratio, actionDone);
    }

    [Unbuilt] protected override void InitAwake() { }
    [Unbuilt] protected override void OnStart() { }
    [Unbuilt] protected override void OnUpdate() { }
}
