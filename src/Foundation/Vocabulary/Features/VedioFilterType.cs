/*
 * Two filters for videos; 0 matches neither of them.
 */
namespace EnumerateUtility;

public enum VedioFilterType
{
    Tough = 1,
    Fast = 2,
}
