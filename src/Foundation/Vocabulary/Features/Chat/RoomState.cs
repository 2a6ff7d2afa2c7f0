/*
 * Describes a chat room's state; a default 0 names no state.
 */
namespace EnumerateUtility.Chat;

public enum RoomState
{
    Free = 1,
    Hot = 2,
    Full = 3,
    Stop = 4,
    Max = 5,
}
