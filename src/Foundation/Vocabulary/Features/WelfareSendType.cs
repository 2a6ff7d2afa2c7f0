/*
 * Period at which welfare is sent; 0 is no period.
 */
namespace EnumerateUtility;

public enum WelfareSendType
{
    Daily = 1,
    Week = 2,
    Month = 3,
}
