using System;
using System.Collections.Generic;
using CommonUtility;
using DataProperty;

namespace ServerModels;

public class SoulRingModel(Data data)
{
    /// <summary>Rings that a hero can wear. Each opens a skill.</summary>
    public const int Places = 3;

    public int Id { get; } = data.ID;
    public int Position { get; } = data.GetInt("SubType");

    /// <summary>The greatest age of the ring.</summary>
    public int MaxYear { get; } = data.GetInt("MaxYear");

    /// <summary>Row of "SoulRingSpec": what the ring does for its hero.</summary>
    public int SPAttrType { get; } = data.GetInt("SPAttrType");
    public int IniLevel { get; } = data.GetInt("IniLevel");
    public TimeSpan AbTime { get; } = TimeSpan.FromSeconds(data.GetInt("AbTime"));
    public List<NatureType> MainAttrTypes { get; } = ReadTypes(data, "MainAttrType");
    public List<NatureType> UltAttrTypes { get; } = ReadTypes(data, "UltAttrType");
    public Data Data { get; } = data;

    static List<NatureType> ReadTypes(Data data, string column) => StringSplit.GetInts(data.GetString(column)).ConvertAll(type => (NatureType)type);
}
