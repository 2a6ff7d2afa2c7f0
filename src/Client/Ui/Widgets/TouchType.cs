/// <summary>
/// Names the phases by which UITouchInArea chooses what to report.
/// </summary>
public enum TouchType
{
    None = 0,
    Down = 1,
    Move = 2,
    Up = 3,
}
