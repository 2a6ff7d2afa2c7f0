namespace ZoneServerLib;

/// <summary>One action of a trigger.</summary>
/// <remarks>
/// Parse the parameter once, in the constructor. Ratios come in ten-thousandths; products are single precision, step by
/// step in the order of the rule, then truncated. Buffs given get the trigger's level growth as their level.
/// Most kinds act once a frame: they ask <see cref="ThisFpsHadHandled"/> after their own tests and call
/// <see cref="SetThisFspHandled"/>, some before they act, some after. Without the message, target or map they need they
/// do nothing.
/// </remarks>
public partial class BaseTriHdl
{
    protected readonly BaseTrigger trigger;
    protected readonly string handlerParam;
    protected readonly TriggerHandlerType handlerType;
    protected int lastSkillId;
    protected FieldObject? lastTarget;
    protected int lastHandleFpsIndex = -1;

    /// <summary>Taken once; none when the trigger's map is no dungeon.</summary>
    protected DungeonMap? DungeonMap { get; }

    /// <summary>None for a trigger of a map.</summary>
    protected FieldObject? Owner => trigger.Owner;
    protected FieldMap? CurMap => trigger.CurMap;

    public BaseTriHdl(BaseTrigger trigger, TriggerHandlerType handlerType, string handlerParam)
    {
        this.trigger = trigger;
        this.handlerType = handlerType;
        this.handlerParam = handlerParam;
        DungeonMap = trigger.CurMap as DungeonMap;
    }

    public virtual void Handle() { }

    /// <summary>Counts displayed frames, not steps, and remembers only the last pair: A, B, A acts three times.</summary>
    protected bool ThisFpsHadHandled(FieldObject? target, int skillId) =>
        DungeonMap != null && DungeonMap.FpsNum == lastHandleFpsIndex
        && (lastTarget == null || lastTarget == target && lastSkillId == skillId);

    protected void SetThisFspHandled(FieldObject? target, int skillId, bool needLog)
    {
        lastSkillId = skillId;
        lastTarget = target;
        lastHandleFpsIndex = DungeonMap?.FpsNum ?? 0;
    }
}
