/*
 * Base for areas that can tell whether a point lies inside.
 */
namespace CommonUtility;

public abstract class Polygon
{
    public EnumerateUtility.PolygonType PolygonType = EnumerateUtility.PolygonType.None;

    public abstract bool InPolygon(Vec2 vec);
}
