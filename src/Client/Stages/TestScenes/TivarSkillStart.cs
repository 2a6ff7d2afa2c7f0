namespace SkillEditor;

/// <summary>Opens the scene for trying skills, on a map of its own.</summary>
public class TivarSkillStart : Singleton<TivarSkillStart>
{
    /// <summary>Activated in this order.</summary>
    public List<SceneObject> objs = [];
    public CameraController? myCC;
    public SetTimeScaleDelay? timeDelay;
    /// <summary>Kept hidden as long as the scene runs.</summary>
    public SceneObject? obj;

    public void AddDelay(float delay, float timeScale, float duration, Action? actionDone)
    {
        if (timeDelay != null) timeDelay.Begin(delay, timeScale, duration, actionDone);
    }

    [Unbuilt] public void UsePVPCamera() { }

    [Unbuilt] protected override void InitAwake() { }
    [Unbuilt] protected override void OnStart() { }
    [Unbuilt] protected override void OnUpdate() { }
}
