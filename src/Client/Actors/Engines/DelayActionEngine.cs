namespace Engine;

/// <summary>Makes the delayed calls of one actor, on the time of that actor.</summary>
public class DelayActionEngine
{
    BaseActor? mCaster;

    public void Init() { }

    public void Clear() { }

    [Unbuilt] public void SetCaster(BaseActor caster) => mCaster = caster;

    [Unbuilt] public void AddAction(BaseDelayAction action) => action.Start();

    [Unbuilt] public void Remove(BaseDelayAction? action) { }

    [Unbuilt] public void StopAll() { }

    [Unbuilt] public void Process(float delta) { }
}
