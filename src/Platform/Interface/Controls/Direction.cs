/*
 * A direction, with tests for its axis and its sense.
 */
namespace Platform.Interface;

public enum Direction { LeftToRight, RightToLeft, BottomToTop, TopToBottom }

static class Directions
{
    /// <summary>
    /// Compares by order, so the vertical directions must stay last.
    /// </summary>
    public static bool IsVertical(this Direction d) => d >= Direction.BottomToTop;
    public static bool IsReversed(this Direction d) => d is Direction.RightToLeft or Direction.TopToBottom;
}
