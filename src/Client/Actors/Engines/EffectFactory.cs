namespace Engine;

public static class EffectFactory
{
    /// <summary>An empty effect: the caller names it with <see cref="BaseEffect.Init"/>.</summary>
    public static BaseEffect GetEffect(string name) => new();

    /// <summary>An effect of no engine: the caller starts and keeps it.</summary>
    public static BaseEffect GetEffect(string name, BaseActor act)
    {
        var effect = new BaseEffect();
        effect.Init(name);
        effect.SetCaster(act);
        effect.CreateEffect();
        return effect;
    }
}
