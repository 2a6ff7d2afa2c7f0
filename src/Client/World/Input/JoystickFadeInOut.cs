/// <summary>Fades its canvas group; the movement joystick goes off with it.</summary>
public class JoystickFadeInOut : Script
{
    const int In = 1, Out = 2;

    /// <summary>1 fades in, 2 fades out.</summary>
    public int Mode;

    CanvasGroup group = null!;
    /// <summary>Seconds; fading out takes half as long.</summary>
    float mFadeTime = 1;

    protected override void OnStart()
    {
        if (DataListManager.Inst.GetData("GameConfig", "JoystickFadeInOut") is { } row) mFadeTime = row.GetFloat("time");
        group = Object.Get<CanvasGroup>()!;
    }

    protected override void OnUpdate()
    {
        if (Mode == In && group.Alpha < 1) group.Alpha = Math.Min(1, group.Alpha + Time.Delta / mFadeTime);
        if (Mode != Out || group.Alpha <= 0) return;
        group.Alpha = Math.Max(0, group.Alpha - 2 * Time.Delta / mFadeTime);
        if (group.Alpha < .01f) PLAYER.DisableJoystick();
    }
}
