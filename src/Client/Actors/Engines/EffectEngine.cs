namespace Engine;

/// <summary>Starts the effects of one actor when they are due, and ends them.</summary>
public class EffectEngine
{
    BaseActor? mCaster;

    public void Init() { }

    public void Clear() { }

    [Unbuilt] public void SetCaster(BaseActor caster) => mCaster = caster;

    /// <summary>For effects that are added later.</summary>
    [Unbuilt] public void SetEffectScale(float scale) { }

    [Unbuilt] public void AddEff(BaseEffect eff) { }

    [Unbuilt] public void PlayEffectIm(BaseEffect? eff) { }

    [Unbuilt] public void Process(float delta) { }

    /// <summary>Stops one effect of that name.</summary>
    [Unbuilt] public void Remove(string name) { }

    [Unbuilt] public void Remove(int id) { }

    [Unbuilt] public void Stop(BreakType type) { }

    /// <summary>The caster died or is stunned.</summary>
    [Unbuilt] public void End(BreakType type) { }

    [Unbuilt] public void LogEff() { }
}
