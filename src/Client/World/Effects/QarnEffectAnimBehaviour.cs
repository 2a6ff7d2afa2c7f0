namespace QarnEffect;

/// <summary>The clock of an effect: a wait, a play, perhaps again. Nothing shows during the wait and after the end.</summary>
public class QarnEffectAnimBehaviour : Script
{
    /// <summary>Seconds.</summary>
    public float delayTime;
    public float duration;
    public bool loop;
    /// <summary>None: the one beside it.</summary>
    public Renderer? render;
    public int sortingOrder;

    protected override void OnCreate() => OnAwake();
    protected override void OnEnable() => OnEnableFunc();

    [Unbuilt] protected virtual void OnAwake() { }
    [Unbuilt] protected virtual void OnEnableFunc() { }
    [Unbuilt] public virtual void OnValidateFunc() { }
    protected virtual void InitAnimation() { }
    protected virtual void UpdateAnimation(float deltaTime) { }

    /// <summary>Never 0.</summary>
    public static float GetEngineTime() => Time.Now == 0 ? .000001f : Time.Now;
    public static float CalcCurveValue(float from, float to, float rate) => from + (to - from) * Math.Clamp(rate, 0, 1);
    public static float CalcAngleCurveValue(float from, float to, float rate) => CalcCurveValue(from, to, rate);
}
