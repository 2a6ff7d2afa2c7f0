/// <summary>The light that a character carries, so that it stays visible in dark scenes.</summary>
public class RoleLight : Script
{
    /// <summary>Seconds.</summary>
    public float transitionTime = 1;

    [Unbuilt] public void InitLight(float y, float intensity, float range, Color color) { }
    [Unbuilt] public void ChangeLight(float intensity, float range) { }
    [Unbuilt] public void ChangeToNormal() { }
}
