using System.Collections.Generic;
using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>When and how often a dungeon offers combined skills, and the buffs that they may grant.</summary>
public class MixSkillModel(Data data)
{
    public int Id { get; } = data.ID;
    public List<int> Buffs { get; } = StringSplit.GetInts(data.GetString("Buffs"));

    /// <summary>Seconds from the start of the dungeon to the first possible offer.</summary>
    public float S { get; } = data.GetFloat("S");

    /// <summary>Growth of the chance in percent per second.</summary>
    public float K { get; } = data.GetFloat("K");

    /// <summary>Seconds of rest after a combined skill.</summary>
    public float F { get; } = data.GetFloat("F");

    /// <summary>Most offers in one dungeon.</summary>
    public int L { get; } = data.GetInt("L");

    /// <summary>Seconds that the players have for the next step of an offer.</summary>
    public float EnableLeftTime { get; } = data.GetFloat("EnableLeftTime");

    /// <summary>Nothing is offered once the last foe has fallen, nor what nobody can light, a strike waits for the next foe, and souls strike in the
    /// order in which they were called.</summary>
    public bool Patient { get; } = data.GetBoolean("Patient");

    /// <summary>Draws different buffs; only bad luck in the first five draws for each lets one repeat.</summary>
    public List<int> GenerateBuffs(int maxCount)
    {
        if (Buffs.Count <= maxCount) return [.. Buffs];
        var drawn = new List<int>();
        for (var draws = 0; drawn.Count < maxCount; draws++)
        {
            var buff = Buffs[RAND.Range(0, Buffs.Count - 1)];
            if (draws >= 5 * maxCount || !drawn.Contains(buff)) drawn.Add(buff);
        }
        return drawn;
    }
}
