/// <summary>The stick that appears under the finger and makes the character walk.</summary>
public class Joystick : Script
{
    /// <summary>Seconds from the touch until the stick takes it.</summary>
    public float touchDownTime = .1f;
    /// <summary>The area in which the base is placed.</summary>
    public SceneObject touchBg = null!;
    public SceneObject joystickBg = null!;
    public SceneObject control = null!;
    /// <summary>How far the knob moves, in units of the canvas.</summary>
    public float controlRadius = 200;
    /// <summary>The base stays where it is.</summary>
    public bool locked;

    public Action? OnTouchDown;
    /// <summary>Gets the direction, of length 1.</summary>
    public Action<Vector2>? OnTouchMove;
    public Action? OnTouchUp;
    public Action? OnFadeOutEnd;

    [Unbuilt] public bool visible { get; set; } = true;

    [Unbuilt] public void OnBgTouchDown(TouchMsg msg) { }
    [Unbuilt] public void OnBgTouchDrag(TouchMsg msg) { }
    /// <summary>Whether it was the finger on the stick.</summary>
    [Unbuilt] public bool OnBgTouchUp(TouchMsg msg) => false;
    [Unbuilt] public void Reset() { }
    [Unbuilt] public void PauseJoyStick(bool isPause) { }
    [Unbuilt] public void ResetDelayPauseTime() { }
    [Unbuilt] public bool IsUsingJoystick() => false;

    public void SetJoyStickActive(bool active)
    {
        Reset();
        Object.SetActive(active);
    }
}
