/*
 * Tells fights between persons from the default of no PvP.
 */
namespace EnumerateUtility;

public enum PvpType
{
    None = 0,
    Person = 1,
}
