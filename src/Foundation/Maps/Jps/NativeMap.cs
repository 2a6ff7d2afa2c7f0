namespace CommonUtility.Jps;

/// <summary>The bounds of a grid in map cells. Unpadded rows count from the north, so y is flipped.</summary>
public class NativeMap(int minX, int maxX, int minY, int maxY)
{
    public readonly int MinGeoX = minX;
    public readonly int MaxGeoX = maxX;
    public readonly int MinGeoY = minY;
    public readonly int MaxGeoY = maxY;
    public readonly int Width = maxX - minX + 1;
    public readonly int Height = maxY - minY + 1;

    public NativeMap(NativeMap other) : this(other.MinGeoX, other.MaxGeoX, other.MinGeoY, other.MaxGeoY) { }

    public (int x, int y) ToUnpadded_X_Y(int geoX, int geoY) => (geoX - MinGeoX, MaxGeoY - geoY);

    public (int x, int y) ToGeo_X_Y(int unpaddedX, int unpaddedY) => (unpaddedX + MinGeoX, MaxGeoY - unpaddedY);

    public bool Contains(int geoX, int geoY) =>
        geoX >= MinGeoX && geoX <= MaxGeoX && geoY >= MinGeoY && geoY <= MaxGeoY;
}
