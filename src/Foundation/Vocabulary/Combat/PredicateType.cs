/*
 * Names what a requirement tests; 0 is Level, so there is no empty value.
 */
namespace CommonUtility;

public enum PredicateType
{
    Level = 0,
    JobLevel = 1,
    Task = 2,
    VipLevel = 3,
}
