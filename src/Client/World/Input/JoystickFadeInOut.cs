/// <summary>Fades its canvas group; the movement joystick goes off with it.</summary>
[Unbuilt]
public class JoystickFadeInOut : Script
{
    /// <summary>1 fades in, 2 fades out.</summary>
    public int Mode;
}
