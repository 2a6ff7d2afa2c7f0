/// <summary>Shakes an element of the interface around its place, ever less.</summary>
public class UIShake : Script
{
    /// <summary>Seconds over which the shake would fade.</summary>
    public float duration = 1;
    public Vector3 maxOffset = new(0.05f, 0, 0);

    [Unbuilt] public void PlayShake(float time, Vector3 strength) { }
    [Unbuilt] public void StopShake() { }
}
