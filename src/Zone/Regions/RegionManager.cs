namespace ZoneServerLib;

/// <summary>The grid of regions that covers a map.</summary>
public class RegionManager
{
    public const int REGION_SIZE = 1;

    static readonly (int Column, int Row)[] steps = [(0, 1), (1, 1), (1, 0), (1, -1), (0, -1), (-1, -1), (-1, 0), (-1, 1)];

    /// <summary>Row by row.</summary>
    Region[] regionList = [];
    int width;
    int height;
    int baseX;
    int baseY;

    /// <param name="baseX">The smallest x of the map.</param>
    /// <param name="baseY">The smallest y of the map.</param>
    public bool Init(FieldMap map, int width, int height, int baseX, int baseY)
    {
        (this.baseX, this.baseY) = (baseX, baseY);
        var columns = (width + REGION_SIZE - 1) / REGION_SIZE;
        var rows = (height + REGION_SIZE - 1) / REGION_SIZE;
        if (columns < 0)
        {
            Log.Warn("map {0} init region failed: width = {1}", map.MapId, columns);
            return false;
        }
        if (rows < 0)
        {
            Log.Warn("map {0} init region failed: height = {1}", map.MapId, rows);
            return false;
        }
        (this.width, this.height) = (columns, rows);
        regionList = new Region[columns * rows];
        for (var i = 0; i < regionList.Length; i++)
            regionList[i] = new();
        for (var i = 0; i < regionList.Length; i++)
        {
            regionList[i].Init(i, baseX + REGION_SIZE * (i % columns), baseY + REGION_SIZE * (i / columns),
                REGION_SIZE, REGION_SIZE, map);
            for (var direction = 0; direction < steps.Length; direction++)
                regionList[i].LinkNeighbor((RegionDirection)direction, GetRegion(i, steps[direction].Column, steps[direction].Row));
        }
        return true;
    }

    /// <returns>None outside the grid.</returns>
    public Region? GetRegion(Vec2 position) => GetRegionIndex(position) is >= 0 and var index ? regionList[index] : null;

    public Region? GetRegion(int index, int columnStep, int rowStep) =>
        width == 0 ? null : At(index % width + columnStep, index / width + rowStep) is >= 0 and var at ? regionList[at] : null;

    /// <returns>-1 outside the grid.</returns>
    // Truncated, so that a position just below the corner still counts to the first column or row.
    public int GetRegionIndex(Vec2 position) =>
        At((int)((position.x - baseX) / REGION_SIZE), (int)((position.y - baseY) / REGION_SIZE));

    int At(int column, int row) =>
        column >= 0 && row >= 0 && column < width && row < height ? row * width + column : -1;
}
