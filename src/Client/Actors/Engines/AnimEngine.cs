namespace Engine;

/// <summary>Plays the queued animations of one actor, one at a time, and tells who waits for their end.</summary>
public class AnimEngine
{
    BaseActor? mCaster;

    public BaseAnim? Cur { get; private set; }

    public void Init() { }

    public void Clear() { }

    [Unbuilt] public void SetCaster(BaseActor caster) => mCaster = caster;

    /// <summary>Without a delay the animation starts within the call.</summary>
    [Unbuilt]
    public void AddAnim(BaseAnim anim)
    {
        anim.Start();
        anim.OnAnimDone();
    }

    [Unbuilt] public void Process(float delta) { }

    [Unbuilt] public void StopAll() => Cur = null;

    [Unbuilt] public void StopAllWithoutCallback() => Cur = null;

    /// <summary>Between two animations this asks for the last one.</summary>
    [Unbuilt] public bool IsPlaying(string name) => false;

    public string GetPlayingName() => Cur?.Info?.Name ?? "";
}
