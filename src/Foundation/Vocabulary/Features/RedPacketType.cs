/*
 * Audience of a red packet, numbered from 1 to 3.
 */
namespace EnumerateUtility;

public enum RedPacketType
{
    World = 1,
    Camp = 2,
    Family = 3,
}
