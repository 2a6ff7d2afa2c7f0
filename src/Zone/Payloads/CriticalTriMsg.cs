namespace ZoneServerLib;

/// <summary>A hit is critical; it has not landed yet.</summary>
public sealed class CriticalTriMsg(SkillModel model, FieldObject target, int damage)
{
    public readonly SkillModel Model = model;
    public readonly FieldObject Target = target;
    public readonly int Damage = damage;
}
