using CommonUtility.Jps;

namespace ZoneServerLib;

// Nothing creates the two dynamic grids yet; all of this is harmless without them.
public partial class FieldMap
{
    protected GridMap? dynamicMap;

    /// <summary>The same cells, turned by a quarter.</summary>
    protected GridMap? rDynamicMap;

    public bool UseDynamicGrid { get; private set; }

    public virtual void InitDynamicGrid() => UseDynamicGrid = false;

    public void EnableDynamicGrid(bool value) => UseDynamicGrid = value;

    public virtual void UpdateDynamicGrid() { }

    public void SetFieldObjectObstract(FieldObject? fieldObject, bool obstacle)
    {
        if (dynamicMap == null || rDynamicMap == null || fieldObject == null) return;
        var cell = VectorToGridPos(fieldObject.Position);
        var id = dynamicMap.GeoToPaddedId(cell.x, cell.y);
        int radius = (int)fieldObject.Radius, walkable = obstacle ? 0 : 1;
        dynamicMap.SetDynamicWalkable(id, radius, walkable);
        rDynamicMap.SetDynamicWalkable(dynamicMap.MapToRMapPaddedId(id, rDynamicMap), radius, walkable);
    }

    /// <summary>The cells where the way turns, both ends included; none when there is no way.</summary>
    public Vec2[]? GetPath_New(Vec2 from, Vec2 to, bool useDynamic)
    {
        var path = FindPath(Model?.JpsPathFinder, from, to, useDynamic) ?? FindPath(Model?.JpsPathFinderBig, from, to, false);
        return path == null ? null : Array.ConvertAll(path.ToArray(), cell => new Vec2(cell.x, cell.y));
    }

    Stack<(int x, int y)>? FindPath(JpsPathFinder? finder, Vec2 from, Vec2 to, bool useDynamic)
    {
        if (finder == null) return null;
        GridPos start = VectorToGridPos(from), goal = VectorToGridPos(to);
        finder.SetDynamicGrid(useDynamic ? dynamicMap : null, useDynamic ? rDynamicMap : null);
        var path = finder.FindPath((start.x, start.y), (goal.x, goal.y), true);
        finder.SetDynamicGrid(null, null);
        return path;
    }
}
