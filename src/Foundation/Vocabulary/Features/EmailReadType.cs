/*
 * Tracks how far an email was handled; Run is 2 here, 4 in EmailUpdateType.
 */
namespace EnumerateUtility;

public enum EmailReadType
{
    NotRead = 0,
    Read = 1,
    Run = 2,
}
