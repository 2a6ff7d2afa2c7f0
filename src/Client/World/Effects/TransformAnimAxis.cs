/*
 * Axes as separate bits, so that several fit in one value: X with Z is 10.
 */
namespace QarnEffect;

[Flags]
public enum TransformAnimAxis
{
    X = 2,
    Y = 4,
    Z = 8,
}
