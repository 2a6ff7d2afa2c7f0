/*
 * Fixes the parameter names of counters; "num" is also used by tasks and activities.
 */
namespace EnumerateUtility;

public static class CounterParamType
{
    public const string NUM = "num";
    public const string TIME = "time";
}
