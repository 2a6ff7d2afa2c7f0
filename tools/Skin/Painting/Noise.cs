namespace Skin.Painting;

/// <summary>The same picture on every run and machine.</summary>
static class Noise
{
    /// <summary>0 to 1.</summary>
    public static float Hash(int x, int y = 0)
    {
        var h = (uint)x * 374761393 + (uint)y * 668265263 + 2246822519;
        h = (h ^ h >> 13) * 1274126177;
        return (h ^ h >> 16) / (float)uint.MaxValue;
    }

    /// <summary>Soft, one bump for each unit.</summary>
    public static float Soft(float x, int row)
    {
        var cell = (int)MathF.Floor(x);
        var t = x - cell;
        return float.Lerp(Hash(cell, row), Hash(cell + 1, row), t * t * (3 - 2 * t));
    }
}
