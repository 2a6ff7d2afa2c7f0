/// <summary>The stick that turns the view of the battle camera.</summary>
public class JoystickRotate : Script
{
    /// <summary>Seconds from the touch until the stick takes it.</summary>
    public float touchDownTime = .1f;

    public Action? OnTouchDown;
    public Action? OnTouchUp;

    [Unbuilt] public void OnBgTouchDown(SceneObject obj, PointerEvent e) { }
    [Unbuilt] public void OnBgTouchDrag(SceneObject obj, PointerEvent e) { }
    [Unbuilt] public void OnBgTouchUp(SceneObject obj, PointerEvent e) { }
    [Unbuilt] public void TouchUp() { }
    [Unbuilt] public void Reset() { }
    [Unbuilt] public bool IsUsingJoystick() => false;
    /// <summary>The movement of this frame, in tenths of units of the canvas.</summary>
    [Unbuilt] public float GetAxisXDelta() => 0;
    [Unbuilt] public float GetAxisYDelta() => 0;

    public void SetJoyStickActive(bool active)
    {
        Object.SetActive(active);
        if (!active) Reset();
    }
}
