/*
 * Numbers the chat channels; an unset value reads as System.
 */
namespace EnumerateUtility;

public enum ChatChannel
{
    System = 0,
    World = 1,
    Recruit = 2,
    Team = 3,
    Camp = 4,
    Family = 5,
    Person = 6,
    Speaker = 7,
    PersonSystem = 8,
}
