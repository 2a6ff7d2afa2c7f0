/*
 * A lift's cycle in running order, from Down round to GoingDown.
 */
namespace EnumerateUtility;

public enum LiftState
{
    Down = 1,
    GoingUp = 2,
    Up = 3,
    GoingDown = 4,
}
