/*
 * Sets the time left in the owner's skill state to zero.
 */
namespace ZoneServerLib;

/// <summary>Cuts the owner's cast of one skill short.</summary>
public sealed class EndSkillFSM(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int skillId = ReadInt(param, "in EndSkillFSM tri hdl: invalid param {0}");

    public override void Handle()
    {
        // The state must belong to the configured skill; a cast of any other skill runs on
        // untouched.
        if (Owner is { CurFsmStateType: FsmStateType.SKILL, FsmManager.CurFsmState: FsmSkillState state }
            && state.SkillId == skillId)
            state.LeftTime = 0;
    }
}
