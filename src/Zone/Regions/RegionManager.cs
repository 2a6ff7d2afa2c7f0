namespace ZoneServerLib;

/// <summary>The grid of regions that covers a map.</summary>
public class RegionManager
{
    public const int REGION_SIZE = 1;

    public bool Init(FieldMap map, int width, int height, int baseX, int baseY) => throw new NotImplementedException();

    public Region? GetRegion(Vec2 position) => throw new NotImplementedException();

    public Region? GetRegion(int index, int columnStep, int rowStep) => throw new NotImplementedException();

    public int GetRegionIndex(Vec2 position) => throw new NotImplementedException();
}
