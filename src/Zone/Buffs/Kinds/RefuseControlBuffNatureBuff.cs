/*
 * Counts the control buffs that start on the owner, separately for each buff type, and raises the
 * matching refusal attribute with the count. The two dictionaries carry the state from one message
 * to the next, and End uses the second to undo what was given.
 */
namespace ZoneServerLib;

/// <summary>Each control the owner suffers makes the next of its type likelier to be refused.</summary>
public sealed class RefuseControlBuffNatureBuff : BaseBuff
{
    readonly Dictionary<BuffType, int> counts = [];
    /// <summary>
    /// The bonus in force for each type, which End must take back.
    /// </summary>
    readonly Dictionary<BuffType, long> added = [];

    public RefuseControlBuffNatureBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row)
    {
        AddListener(TriggerMessageType.ControlledBuffStart, OnControlledBuffStart);
    }

    void OnControlledBuffStart(object? param)
    {
        if (param is not BaseBuff { ControlledBuff: true } buff) return;
        var type = buff.BuffType;
        counts[type] = counts.GetValueOrDefault(type) + 1;
        var value = BuffParamCalculator.SpecCalc(Name, skillLevel, counts[type]);
        // SpecCalc gives the full bonus for the count, so just the difference is added: results of
        // 100, then 250, add 100, then 150, and End takes back 250.
        owner.AddNatureAddedValue(RefusalOf(type), value - added.GetValueOrDefault(type), buffModel.Notify);
        added[type] = value;
    }

    protected override void End()
    {
        RemoveListener(TriggerMessageType.ControlledBuffStart, OnControlledBuffStart);
        foreach (var (type, value) in added)
            owner.AddNatureAddedValue(RefusalOf(type), -value, false);
    }

    /// <summary>
    /// Types without a case of their own count towards PRO_REFUSE_DISARM.
    /// </summary>
    static NatureType RefusalOf(BuffType controlType) => controlType switch
    {
        BuffType.Dizzy => NatureType.PRO_REFUSE_DIZZY,
        BuffType.Silent => NatureType.PRO_REFUSE_SILENT,
        BuffType.Fixed => NatureType.PRO_REFUSE_FIXED,
        _ => NatureType.PRO_REFUSE_DISARM,
    };
}
