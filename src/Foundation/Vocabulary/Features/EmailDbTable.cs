/*
 * Selects an email table; an unset value reads as System.
 */
namespace EnumerateUtility;

public enum EmailDbTable
{
    System = 0,
    Item = 1,
}
