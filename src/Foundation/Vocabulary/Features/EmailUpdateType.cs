/*
 * Names changes to an email; only None and Read share numbers with EmailReadType's states.
 */
namespace EnumerateUtility;

public enum EmailUpdateType
{
    None = 0,
    Read = 1,
    Get = 2,
    Delete = 3,
    Run = 4,
}
