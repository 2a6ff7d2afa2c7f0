/*
 * Hashes grid points to fixed values, blends the four around a position and sums such blends at
 * rising fineness. Layers calls Soft once a layer, and Soft calls Chance for its corners. Nothing
 * is stored, so Grain can call it from parallel loops.
 */
using System;

namespace Looks;

/// <summary>Soft noise for painting, 0 to 1, the same in every run.</summary>
public static class Noise
{
    public static float Chance(int x, int y, int seed = 0)
    {
        var h = (uint)(x * 374761393 + y * 668265263 + seed * 1442695041);
        h = (h ^ h >> 13) * 1274126177u;
        h ^= h >> 16;
        h *= 2246822519u;
        h ^= h >> 13;
        // The low 24 bits fit a float exactly, so the result stays below 1.
        return (h & 0xffffff) / 16777216f;
    }

    /// <param name="periodX">After so many units it repeats; 0 never.</param>
    public static float Soft(float x, float y, int seed = 0, int periodX = 0, int periodY = 0)
    {
        int left = (int)MathF.Floor(x), low = (int)MathF.Floor(y), right = left + 1, high = low + 1;
        float u = Ease(x - left), v = Ease(y - low);
        // Wrapped only after u is taken from the unwrapped left; with period 8, corner 8 becomes 0
        // and the edges meet.
        if (periodX > 0) (left, right) = (Wrap(left, periodX), Wrap(right, periodX));
        if (periodY > 0) (low, high) = (Wrap(low, periodY), Wrap(high, periodY));
        float below = float.Lerp(Chance(left, low, seed), Chance(right, low, seed), u), above = float.Lerp(Chance(left, high, seed), Chance(right, high, seed), u);
        return float.Lerp(below, above, v);
    }

    /// <summary>Several layers, each twice as fine and half as strong as the one before.</summary>
    public static float Layers(float x, float y, int layers, int seed = 0, int periodX = 0, int periodY = 0)
    {
        float strength = .5f, sum = 0, all = 0;
        for (var i = 0; i < layers; i++)
        {
            sum += strength * Soft(x, y, seed + i * 17, periodX, periodY);
            all += strength;
            strength /= 2;
            (x, y, periodX, periodY) = (x * 2, y * 2, periodX * 2, periodY * 2);
        }
        // Three layers weigh .875 together; dividing restores the full range.
        return sum / all;
    }

    static float Ease(float t) => t * t * (3 - 2 * t);
    /// <summary>
    /// The second remainder lifts negatives: -1 with period 8 gives 7.
    /// </summary>
    static int Wrap(int i, int period) => (i % period + period) % period;
}
