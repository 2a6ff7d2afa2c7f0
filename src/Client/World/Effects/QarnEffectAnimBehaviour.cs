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

    /// <summary>The wait is over.</summary>
    protected bool isStartAnim;
    protected bool isPlayEnd;
    float startTime;

    /// <summary>The share of the play that has passed; grows past 1 in a loop.</summary>
    protected float Rate => duration == 0 ? 0 : (GetEngineTime() - startTime - delayTime) / duration;

    protected override void OnCreate() => OnAwake();
    protected override void OnEnable() => OnEnableFunc();

    protected virtual void OnAwake()
    {
        if (render == null) render = Object.Get<Renderer>();
    }

    protected virtual void OnEnableFunc()
    {
        startTime = GetEngineTime();
        (isStartAnim, isPlayEnd) = (delayTime <= 0, false);
        InitAnimation();
        if (render != null) render.Enabled = isStartAnim;
        ProcessAnim();
    }

    protected override void OnUpdate()
    {
        if (loop || !isPlayEnd) ProcessAnim();
    }

    /// <summary>For whoever edits the effect.</summary>
    public virtual void OnValidateFunc()
    {
        if (render == null) render = Object.Get<Renderer>();
        if (render != null) render.SortingOrder = sortingOrder;
    }

    protected virtual void InitAnimation() { }
    protected virtual void UpdateAnimation(float deltaTime) { }

    void ProcessAnim()
    {
        var passed = GetEngineTime() - startTime;
        if (!isStartAnim)
        {
            isStartAnim = passed > delayTime;
            return;
        }
        if (render != null && !render.Enabled) render.Enabled = true;
        UpdateAnimation(Time.Delta);
        if (passed <= delayTime + duration) return;
        isPlayEnd = true;
        if (render != null && !loop) render.Enabled = false;
    }

    /// <summary>Never 0.</summary>
    public static float GetEngineTime() => Time.Now == 0 ? .000001f : Time.Now;
    public static float CalcCurveValue(float from, float to, float rate) => from + (to - from) * Math.Clamp(rate, 0, 1);
    public static float CalcAngleCurveValue(float from, float to, float rate) => CalcCurveValue(from, to, rate);
}
