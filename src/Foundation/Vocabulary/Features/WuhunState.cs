/*
 * Whether a wuhun waits to awaken; unset means it doesn't.
 */
namespace EnumerateUtility;

public enum WuhunState
{
    Normal = 0,
    WaitAwaken = 1,
}
