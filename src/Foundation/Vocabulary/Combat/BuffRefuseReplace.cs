/*
 * Grades replacement refusal; RefuseAll is 999, not the bitwise sum of 1 and 2.
 */
namespace CommonUtility;

public enum BuffRefuseReplace
{
    None = 0,
    RefuseByType = 1,
    RefuseById = 2,
    RefuseAll = 999,
}
