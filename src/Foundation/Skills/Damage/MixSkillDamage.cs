/*
 * Derives damage from the caster's level alone: level 30 gives 3000.
 */
namespace ServerShared;

public static class MixSkillDamage
{
    public static int CalcDamage(int casterLevel) => casterLevel * 100;
}
