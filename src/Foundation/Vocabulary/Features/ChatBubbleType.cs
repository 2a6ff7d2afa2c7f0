/*
 * Tells how a chat bubble is obtained; an unset value reads as Free.
 */
namespace EnumerateUtility;

public enum ChatBubbleType
{
    Free = 0,
    Buy = 1,
    Activity = 2,
}
