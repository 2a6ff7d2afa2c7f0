namespace Engine;

/// <summary>Where an effect is placed; the Pos kinds stay there when the fighter moves on.</summary>
public enum EffectAtachType
{
    Caster = 1,
    CasterPos = 2,
    Target = 3,
    TargetPos = 4,
}
