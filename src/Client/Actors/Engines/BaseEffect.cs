namespace Engine;

/// <summary>One effect being played: its object comes from the pool and goes back there.</summary>
public class BaseEffect
{
    public ParamData? Param;
    public BaseActor? Caster;

    /// <summary>None takes the caster's target at the start.</summary>
    public BaseActor? Target;

    /// <summary>Seconds of engine time.</summary>
    public float StartTime, DestroyTime;

    /// <summary>Seconds on top of the table's delay.</summary>
    public float DynamicDelay;

    protected Vector3 defaultScale = Vector3.One;
    protected Vector3 defaultRotation;

    /// <summary>None for a name that the table lacks.</summary>
    public EffectInfo? Info { get; private set; }

    /// <summary>None before the object is taken and after it went back.</summary>
    public RecycleObjectComponent? Prefab { get; private set; }

    public float Delay => Info?.Delay ?? 0;

    public void Init(string name) => Info = EffectDic.GetEffect(name);

    public void SetCaster(BaseActor? act) => Caster = act;

    public void SetTarget(BaseActor? act) => Target = act;

    public void SetEffDefaultScale(Vector3 scale) => defaultScale = scale;

    /// <summary>In degrees.</summary>
    public void SetEffDefaultRotation(Vector3 rot) => defaultRotation = rot;

    [Unbuilt] public void CreateEffect() { }

    [Unbuilt] public void SetEffectScale(float scale) { }

    [Unbuilt] public void Start() { }

    /// <summary>False for an effect that may not be broken.</summary>
    [Unbuilt] public bool Stop() => true;

    [Unbuilt] public void Clear() { }

    [Unbuilt] public void DestroyEffect() { }

    [Unbuilt] public void DestroyEffect(float delay) { }

    public bool CanBreak(BreakType type) => Info!.CanBreakByType(type);

    /// <summary>Whether the effect ends with its caster.</summary>
    [Unbuilt] public bool End(BreakType type) => true;

    /// <summary>Shows the effect as a decoration of the scene.</summary>
    [Unbuilt] public void PlaySceneEffect(Transform? parent) { }

    [Unbuilt] public void UseExtendEffect() { }

    [Unbuilt] public static Transform? Effect2GetTransform(BaseActor? actor, string dummyName) => null;

    public void OnGet(object? obj) { }

    public void OnRelease(object? obj) { }
}
