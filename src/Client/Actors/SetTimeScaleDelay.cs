/// <summary>Slows the whole game down for a moment. All times are in unscaled seconds.</summary>
public class SetTimeScaleDelay : Script
{
    public float timer;
    public bool isInDelay, isSetTimeScale;
    public float timeScale, delay, duration;
    public Action? actionDone;

    [Unbuilt] public void Begin(float delay, float timeScale, float duration, Action? actionDone) => actionDone?.Invoke();

    [Unbuilt] public void Test() { }

    public bool IsChangeValue(float a, float b) => Math.Abs(a - b) > 0.001f;
}
