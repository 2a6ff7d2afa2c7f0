/*
 * How often something refreshes; None, the unset value, means no period.
 */
namespace EnumerateUtility;

public enum RefreshFreqType
{
    None = 0,
    Daily = 1,
    Weekly = 2,
    Monthly = 3,
}
