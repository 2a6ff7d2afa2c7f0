/*
 * Names the rows of a line-up; FormationController takes other values for BACK_ROW.
 */
namespace Formation;

public enum FormationPosType
{
    FRONT_ROW = 1,
    MIDDLE_ROW = 2,
    BACK_ROW = 3,
}
