/*
 * Reads five numbers from one data row at construction and keeps them as get-only values.
 */
using DataProperty;

namespace ServerModels;

/// <summary>Limits of an attribute.</summary>
public class CommonNatureParamModel(Data data)
{
    public int LMax { get; } = data.GetInt("Lmax");
    public float Pf { get; } = data.GetFloat("Pf");
    public int FMax { get; } = data.GetInt("Fmax");
    public float B { get; } = data.GetFloat("b");
    public int CMax { get; } = data.GetInt("Cmax");
}
