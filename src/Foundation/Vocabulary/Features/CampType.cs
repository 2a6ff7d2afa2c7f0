/*
 * Names the two camps, with 0 for no camp.
 */
namespace EnumerateUtility;

public enum CampType
{
    None = 0,
    Morvane = 1,
    Celbrin = 2,
}
