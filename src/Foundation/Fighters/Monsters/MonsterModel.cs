/*
 * Reads one row of monster data into get-only properties while it is built. Numbers are copied as
 * they stand, attributes come through NatureColumns, and skills and triggers are split out of text
 * cells. The lists and the dictionary can still be changed by whoever holds the model.
 */
using System.Collections.Generic;
using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>One kind of monster.</summary>
public class MonsterModel(Data data)
{
    public int Id { get; } = data.ID;
    public int Level { get; } = data.GetInt("Level");
    public float Radius { get; } = data.GetFloat("Radius");
    public int ModelSizeType { get; } = data.GetInt("ModelSizeType");

    // Whole units only, though the column may hold a fraction.
    public float SearchRange { get; } = (int)data.GetFloat("SearchRange");
    /// <summary>
    /// Read as an integer and then widened, unlike the hate range below, which is read as a float.
    /// </summary>
    public float FollowRange { get; } = data.GetInt("FollowRange");
    public float HateRange { get; } = data.GetFloat("HateRange");
    public float HateRatio { get; } = data.GetFloat("HateRatio");
    public float HateRefreshTime { get; } = data.GetFloat("HateRefreshTime");
    public float ForgiveTime { get; } = data.GetFloat("ForgiveTime");

    /// <summary>Seconds until it begins to fight.</summary>
    public float BornTime { get; } = data.GetFloat("BornTime");
    public int BornCameraAnimId { get; } = data.GetInt("BornCameraAnimId");
    public int DeadCameraAnimId { get; } = data.GetInt("DeadCameraAnimId");
    /// <summary>
    /// Holds only the attributes whose column is present; use GetNature to read one without
    /// checking for its key.
    /// </summary>
    public Dictionary<NatureType, int> NatureList { get; } = NatureColumns.Read(data, (row, column) => row.GetInt(column));

    /// <summary>"id:level" each; an empty cell gives one empty text.</summary>
    public List<string> SkillList { get; } = [.. data.GetString("Skills").Split('|')];
    public List<int> TriggerList { get; } = StringSplit.GetInts(data.GetString("Triggers"));
    public float DeadDelay { get; } = data.GetFloat("DeadDelay");

    /// <summary>
    /// An attribute that the row leaves out counts as 0.
    /// </summary>
    public int GetNature(NatureType type) => NatureList.GetValueOrDefault(type);
}
