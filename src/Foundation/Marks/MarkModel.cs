using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>A counter on a fighter whose stacks fall off one by one.</summary>
public class MarkModel(Data data)
{
    public int Id { get; } = data.ID;
    public MarkType Type { get; } = (MarkType)data.GetInt("Type");
    public int MaxCount { get; } = data.GetInt("MaxCount");

    /// <summary>Seconds until one stack falls off; a new stack restarts it.</summary>
    public float TimeToLive { get; } = data.GetFloat("TimeToLive");

    /// <summary>Each source has one stack, which it can only refresh.</summary>
    public bool DivMark { get; } = data.GetBoolean("DivMark");
}
