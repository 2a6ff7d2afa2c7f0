namespace Engine;

/// <summary>A hit, or a heal as a negative hit.</summary>
public class DamageEffectInfo
{
    public required Actor target;
    public long damage;
    public int damageType;

    /// <summary>Queue time at which a hit is due.</summary>
    public float StartTime;
    public DamageEffectType damageEffectType;
    /// <summary>The strongest of its moment: large, and sealed when it is critical.</summary>
    internal bool IsLoud;
}

public class BuffEffectInfo
{
    public required Actor target;
    public int buffId;
    public DamageEffectType damageEffectType;
}

/// <summary>The change of an attribute.</summary>
public class NatureEffectInfo
{
    public required Actor target;
    public long nature;
    public int natureType;
    public DamageEffectType damageEffectType;
}

/// <summary>The change of the skill energy.</summary>
public class EnergyEffectInfo
{
    public required Actor target;
    public long energy;
    public DamageEffectType damageEffectType;
}
