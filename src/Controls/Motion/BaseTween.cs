using System.Globalization;

namespace CustomTween;

/// <summary>Moves something of its object from a start to a target: waits, interpolates, then calls back once.</summary>
public abstract class BaseTween : Script
{
    public delegate void TweenDone();

    protected TweenData? startBaseTweenData;
    protected TweenData? curBaseTweenData;
    /// <summary>The start values of the running tween have been taken.</summary>
    protected bool isSetStartData;
    protected TweenDone? curTweenDone;
    /// <summary>Off for a tween that takes its step after all updates.</summary>
    protected bool isCallOnUpdate = true;

    /// <summary>Reads "(x,y,z)" or "x,y,z".</summary>
    public static Vector3 VectParse(string str)
    {
        var parts = str.Replace("(", "").Replace(")", "").Split(',');
        return new Vector3(Number(parts[0]), Number(parts[1]), Number(parts[2]));
    }

    public static bool IsChangeValue(float a, float b) => Math.Abs(a - b) > 0.001f;

    protected override void OnCreate() => InitAwake();

    protected override void OnUpdate()
    {
        if (isCallOnUpdate) Step();
    }

    /// <summary>Interpolates with the time as it stood before this frame, so that the first step shows the start.</summary>
    protected void Step()
    {
        if (curBaseTweenData is not { enabled: true } data) return;
        if (data.IsDelayEnd())
        {
            if (!isSetStartData) UpdateStartTweenData();
            Lerp();
            if (data.IsEnd())
            {
                data.SetEnabled(false);
                isSetStartData = false;
                OnTweenDone();
                return;
            }
        }
        data.timer += Time.Delta;
    }

    protected virtual void InitAwake() { }
    protected virtual void Lerp() { }

    /// <summary>The share of the time; the curves clamp it.</summary>
    protected virtual float CalcLerpFactor()
    {
        var data = curBaseTweenData!;
        if (data.duration == 0) return 1;
        var elapsed = data.timer - data.delayTime;
        // The last hundredth of a second counts as the end.
        if (data.duration - elapsed <= 0.01f && data.duration > 0.01f) elapsed = data.duration;
        return elapsed / data.duration;
    }

    /// <returns>Whether all key frames have been played.</returns>
    protected virtual bool BeginStep() => false;
    protected virtual void OnTweenDone() => DoTweenDoneCallback();

    protected virtual void DoTweenDoneCallback()
    {
        isSetStartData = false;
        // Cleared first, since the callback may begin the next tween.
        var done = curTweenDone;
        curTweenDone = null;
        done?.Invoke();
    }

    protected virtual void UpdateStartTweenData() => isSetStartData = true;

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
