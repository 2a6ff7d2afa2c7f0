/*
 * Sorts cross-boss sites from 1; a default 0 is no site type.
 */
namespace EnumerateUtility;

public enum CrossBossSiteType
{
    Common = 1,
    Defense = 2,
    Boss = 3,
}
