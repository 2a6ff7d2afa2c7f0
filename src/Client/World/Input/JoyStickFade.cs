/// <summary>
/// Tells Joystick whether its canvas group is fading, and which way.
/// </summary>
public enum JoyStickFade
{
    None = 0,
    FadeIn = 1,
    FadeOut = 2,
}
