namespace Engine;

public delegate void AnimStart();

public delegate void AnimDone();

/// <summary>One animation of the table, queued or being played by an actor. Times are in seconds of engine time.</summary>
public class BaseAnim
{
    /// <summary>None for an animation that the table lacks.</summary>
    public AnimInfo? Info;
    public bool Done, PreStageDone, PostStageStart;
    public float StartTime, PreStageTime, PostStageTime, EndTime;

    /// <summary>Play the clip even when it is already playing.</summary>
    public bool ForcePlay;
    public float Delay;
    public BaseActor Caster;
    public AnimStart? OnAnimStart;

    /// <summary>Only after a normal end.</summary>
    public AnimDone? OnCasterAnimDone;

    /// <summary>Called again and again in the last 0.2 seconds.</summary>
    public AnimDone? OnCasterAnimBeforeDone;

    /// <summary>Another animation took over, or the engine stopped this one.</summary>
    public AnimDone? OnBreakDone;
    public object? Param;
    public float timeLine;
    public int startShakeIndex, startLightIndex;

    /// <param name="name">The model.</param>
    /// <param name="key">The animation.</param>
    public BaseAnim(BaseActor caster, string name, string key, bool force, float delay)
        : this(caster, AnimDic.GetAnimInfo(name, key), force, delay) { }

    public BaseAnim(BaseActor caster, int id, bool force, float delay)
        : this(caster, AnimDic.GetAnimInfo(id), force, delay) { }

    BaseAnim(BaseActor caster, AnimInfo? info, bool force, float delay) =>
        (Caster, Info, ForcePlay, Delay) = (caster, info, force, delay);

    public void Start()
    {
        (timeLine, startShakeIndex) = (0, 0);
        OnAnimStart?.Invoke();
        if (Info == null) return;
        Caster.PlayAnim(Info.Name, ForcePlay, false);
        if (Info.Effect != null)
            foreach (var name in Info.Effect) Caster.AddEffectDelay(name, 0, null);
        if (Info.Shakes != null)
            foreach (var shake in Info.Shakes)
                if (shake.type != CameraShakeType.NONE) Caster.AddDelayAction(shake.delay, () => Shake(shake.type, shake.shakeId));
    }

    public void Stop() => Caster.StopAnim();

    public void OnAnimDone() => OnCasterAnimDone?.Invoke();

    public void OnAnimBeforeDone() => OnCasterAnimBeforeDone?.Invoke();

    public void OnAnimBreakDone() => OnBreakDone?.Invoke();

    public void ClearAnimEffect()
    {
        if (Info?.Effect == null) return;
        foreach (var name in Info.Effect) Caster.RemoveEff(name);
    }

    public void Process(float deltaTime) => timeLine += deltaTime;

    /// <summary>At once.</summary>
    public void AddDelayShake(int id) => Shake(Info?.ShakeType ?? CameraShakeType.NONE, id);

    static void Shake(CameraShakeType type, int id) => CameraController.Inst.OrNull()?.BattleCamera.OrNull()?.BeginShake(type, id);
}
