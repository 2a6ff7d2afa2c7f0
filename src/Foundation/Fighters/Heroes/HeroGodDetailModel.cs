/*
 * Holds the limits, ratio and triggers of one kind of god, which the constructor reads through
 * BindData.
 */
using System.Collections.Generic;
using DataProperty;

namespace ServerModels;

/// <summary>One kind of god that a hero can become.</summary>
public class HeroGodDetailModel
{
    public HeroGodDetailModel(Data data) => BindData(data);

    public int Id { get; private set; }
    public int LevelLimit { get; private set; }
    public int GodLimit { get; private set; }
    public bool IsPrimaryGod { get; private set; }
    public int NatureRatio { get; private set; }

    /// <summary>What such a hero carries into battle.</summary>
    public List<int> Triggers { get; private set; } = [];

    /// <summary>
    /// Overwrites every property, so calling it again with another row leaves nothing of the first.
    /// </summary>
    public void BindData(Data data)
    {
        Id = data.ID;
        LevelLimit = data.GetInt("LevelLimit");
        GodLimit = data.GetInt("GodLimit");
        IsPrimaryGod = data.GetBoolean("IsPrimaryGod");
        NatureRatio = data.GetInt("NatureRatio");
        // Without a Trigger value the list is empty, and GetIntList is not called.
        Triggers = data.Get("Trigger") == null ? [] : data.GetIntList("Trigger");
    }
}
