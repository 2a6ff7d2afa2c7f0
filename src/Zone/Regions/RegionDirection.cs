namespace ZoneServerLib;

/// <summary>Rows grow to the north.</summary>
public enum RegionDirection
{
    REGION_N = 0,
    REGION_NE = 1,
    REGION_E = 2,
    REGION_SE = 3,
    REGION_S = 4,
    REGION_SW = 5,
    REGION_W = 6,
    REGION_NW = 7,
}
