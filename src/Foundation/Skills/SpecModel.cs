using System.Collections.Generic;
using CommonUtility;
using DataProperty;
using EnumerateUtility;

namespace ServerModels;

/// <summary>A special effect that hero steps and soul rings grant.</summary>
public class SpecModel(Data data)
{
    public int Id { get; } = data.ID;
    public SoulRingSpecType Type { get; } = (SoulRingSpecType)data.GetInt("SpecType");
    public int Param1 { get; } = data.GetInt("Param_1");
    public KeyValuePair<float, float> Param2 { get; } = StringSplit.ParseToFloatPair(data.GetString("Param_2"));
}
