/*
 * Four natures a soul bone can favour, numbered from 1.
 */
namespace EnumerateUtility;

public enum SoulBoneNatureType
{
    PRO_POW = 1,
    PRO_CON = 2,
    PRO_EXP = 3,
    PRO_AGI = 4,
}
