/*
 * Holds the bones of a point with their weights and blends such sets. Mix hands two shares to Sum,
 * which reads the slots through the indexer, adds up equal bones, sorts by weight and keeps the
 * four heaviest.
 */
namespace Figures.Shapes;

/// <summary>Up to four bones that carry a point, the heaviest first; the weights add up to 1.</summary>
readonly record struct Skin(int A, int B, int C, int D, Vector4 Weights)
{
    public static implicit operator Skin(int bone) => new(bone, 0, 0, 0, Vector4.UnitX);

    public static Skin Mix(Skin a, Skin b, float t) => t <= 0 ? a : t >= 1 ? b : Sum((a, 1 - t), (b, t));

    public static Skin Sum(params ReadOnlySpan<(Skin Skin, float Share)> parts)
    {
        Span<(int Bone, float Weight)> all = stackalloc (int, float)[parts.Length * 4];
        var count = 0;
        foreach (var (skin, share) in parts)
        {
            for (var i = 0; i < 4; i++)
            {
                var (bone, weight) = skin[i];
                // Unused slots hold bone 0 with weight 0; skipping them keeps them from taking one
                // of the four places.
                if (weight * share <= 0) continue;
                var at = 0;
                while (at < count && all[at].Bone != bone) at++;
                if (at == count) all[count++] = (bone, 0);
                all[at].Weight += weight * share;
            }
        }
        all = all[..count];
        all.Sort(static (x, y) => y.Weight.CompareTo(x.Weight));
        if (count > 4) all = all[..4];
        float sum = 0;
        // Divides by what the cut has left: of .4, .3, .1, .1, .1 four remain with a sum of .9,
        // and .4 becomes .44. With no bones, At gives zeros and does not divide.
        foreach (var (_, w) in all) sum += w;
        (int Bone, float Weight) At(Span<(int Bone, float Weight)> s, int i) => i < s.Length ? (s[i].Bone, s[i].Weight / sum) : (0, 0);
        return new(At(all, 0).Bone, At(all, 1).Bone, At(all, 2).Bone, At(all, 3).Bone,
            new(At(all, 0).Weight, At(all, 1).Weight, At(all, 2).Weight, At(all, 3).Weight));
    }

    public (int Bone, float Weight) this[int i] => i switch { 0 => (A, Weights.X), 1 => (B, Weights.Y), 2 => (C, Weights.Z), _ => (D, Weights.W) };
}
