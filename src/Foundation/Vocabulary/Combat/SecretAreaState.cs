/*
 * Records a secret area's result; an unset value reads as NotPassed.
 */
namespace CommonUtility;

public enum SecretAreaState
{
    NotPassed = 0,
    TimeOut = 1,
    Passed = 2,
}
