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

    protected virtual void InitAwake() { }
    [Unbuilt] protected override void OnUpdate() { }
    protected virtual void Lerp() { }
    [Unbuilt] protected virtual float CalcLerpFactor() => 1;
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
