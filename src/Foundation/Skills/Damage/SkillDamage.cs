/*
 * Carries one hit's outcome and can be reset for reuse.
 */
namespace ServerShared;

public class SkillDamage
{
    public int Damage;
    public bool Critical;
    public bool Dodge;

    public void Reset() => (Damage, Critical, Dodge) = (0, false, false);
}
