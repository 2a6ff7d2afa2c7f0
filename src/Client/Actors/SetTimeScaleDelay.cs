/// <summary>Slows the whole game down for a moment. All times are in unscaled seconds.</summary>
public class SetTimeScaleDelay : Script
{
    static Action? tellEnd;

    public float timer;
    public bool isInDelay, isSetTimeScale;
    public float timeScale, delay, duration;
    public Action? actionDone;

    static SetTimeScaleDelay() => Statics.Reset(typeof(SetTimeScaleDelay));

    public void Begin(float delay, float timeScale, float duration, Action? actionDone)
    {
        (this.delay, this.timeScale, this.duration, this.actionDone) = (delay, timeScale, duration, actionDone);
        (timer, isSetTimeScale, isInDelay) = (0, false, true);
    }

    public void Test() => Begin(2, 0.1f, 0.5f, tellEnd ??= static () => EngineLog.Info("Tween Complete!"));

    public bool IsChangeValue(float a, float b) => Math.Abs(a - b) > 0.001f;

    protected override void OnUpdate()
    {
        if (!isInDelay) return;
        // Unscaled, or the slowed time would stretch its own end.
        timer += Time.UnscaledDelta;
        if (timer < delay) return;
        if (!isSetTimeScale) (Time.Scale, isSetTimeScale) = (timeScale, true);
        // With Begin(2, 0.1f, 0.5f, …) the scale drops to 0.1 after 2 seconds and is back at 1
        // after 2.5.
        if (timer < delay + duration) return;
        Restore();
        var done = actionDone;
        // Cleared before the call, so that a callback may call Begin again without its new action
        // being wiped.
        actionDone = null;
        done?.Invoke();
    }

    // Nobody else would end the slow time once this is gone.
    protected override void OnDisable()
    {
        if (isInDelay) Restore();
    }

    /// <summary>
    /// The scale goes to 1, not to what it was before Begin.
    /// </summary>
    void Restore() => (isInDelay, Time.Scale) = (false, 1);
}
