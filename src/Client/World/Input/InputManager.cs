/// <summary>Turns touches of the world into walking and choosing, and dims the screen when there are none.</summary>
public class InputManager : Singleton<InputManager>
{
    [Unbuilt] public static int GetTouchCount() => 0;
    [Unbuilt] public static void GetTouchMsg(int index, out TouchMsg? msg) => msg = null;
    [Unbuilt] public void GetTouchByFingerId(int fingerId, out TouchMsg? msg) => msg = null;
    /// <summary>None for a touch that isn't the world's.</summary>
    [Unbuilt] public TouchMsg? CreateTouchMsg(int index) => null;
    [Unbuilt] public void ProcessTouch(TouchMsg? msg) { }
    /// <summary>False for the finger that drives the joystick.</summary>
    [Unbuilt] public bool IsTouchHoverUGUI(int fingerId) => false;
    [Unbuilt] public void UpdateStartTouchMsg(TouchMsg? msg) { }
    [Unbuilt] public void ResetJoystickInput() { }
    [Unbuilt] public void ResetTouchTime(bool darken) { }
}
