/*
 * Shapes by corners: none, three, four, then the general case.
 */
namespace EnumerateUtility;

public enum PolygonType
{
    None = 0,
    Triangle = 1,
    Square = 2,
    Polygons = 3,
}
