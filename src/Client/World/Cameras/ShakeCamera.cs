/// <summary>Shakes the camera in use at random, fading with the square of the time left.</summary>
[Unbuilt]
public class ShakeCamera : Script
{
    /// <summary>Seconds.</summary>
    public float duration = 1;
    public float shakeDelay;
    public Vector3 maxAngle = new(0, 0, 10);
    public Vector3 maxOffset = new(.05f, 0, 0);
    public float maxOffsetFOV;

    public void OnCameraShake(object? param) { }
    public void OnCameraShakeStop(object? param) { }
    /// <summary>Shakes once as the component itself is set.</summary>
    public void PreviewShake() { }
}
