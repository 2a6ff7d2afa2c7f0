/*
 * A title's states, from not owned to worn or run out.
 */
namespace EnumerateUtility;

public enum TitleState
{
    None = 0,
    New = 1,
    Activated = 2,
    Equiped = 3,
    OverTime = 4,
}
