/*
 * Sorts emails by kind; 2 has no name, so the numbers are not continuous.
 */
namespace EnumerateUtility;

public enum EmailType
{
    System = 1,
    Daily = 3,
    Person = 4,
    Custom = 5,
    Param = 6,
}
