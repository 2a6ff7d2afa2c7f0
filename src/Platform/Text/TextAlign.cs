/*
 * TextLayout divides the value by 3: the quotient is the row, the rest the column, so the order
 * must stay.
 */
namespace Platform.Text;

public enum TextAlign
{
    UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight,
}
