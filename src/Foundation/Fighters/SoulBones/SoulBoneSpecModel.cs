using System.Collections.Generic;
using CommonUtility;
using DataProperty;
using EnumerateUtility;

namespace ServerModels;

/// <summary>What a soul bone does for its hero; how strongly, says the growth of the item.</summary>
public class SoulBoneSpecModel
{
    public int Param1;

    /// <summary>Per growth, and base.</summary>
    public KeyValuePair<float, float> Param2;

    /// <summary>Only set on the copies that <see cref="ServerShared.SoulBoneLibrary.GetSpecModel4ItemId"/> hands out.</summary>
    public float growth;

    public SoulBoneSpecModel() { }

    public SoulBoneSpecModel(Data data)
    {
        Id = data.ID;
        Type = (SoulBoneSpecType)data.GetInt("SpecType");
        Param1 = data.GetInt("Param_1");
        Param2 = StringSplit.ParseToFloatPair(data.GetString("Param_2"));
    }

    public int Id { get; private init; }
    public SoulBoneSpecType Type { get; private init; }

    /// <summary>Without the growth.</summary>
    public SoulBoneSpecModel Clone() => new() { Id = Id, Type = Type, Param1 = Param1, Param2 = Param2 };
}
