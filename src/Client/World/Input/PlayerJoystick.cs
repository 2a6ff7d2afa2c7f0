/// <summary>Makes the player's character walk where the joystick points.</summary>
public class PlayerJoystick : Script
{
    [Unbuilt] public void JoystickTouchStart() { }
    [Unbuilt] public void JoystickMove(Vector2 direction) { }
    [Unbuilt] public bool CheckChanged(float curX, float curY) => false;
    public void CheckMoved(float offsetX, float offsetY) { }
    public void SetJoyStickActive(bool active) => Object.SetActive(active);
}
