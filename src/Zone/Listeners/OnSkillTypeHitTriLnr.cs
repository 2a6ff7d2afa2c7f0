/*
 * Records each hit under its skill type, next to a count of hits of that type.
 */
namespace ZoneServerLib;

public sealed class OnSkillTypeHitTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (message is not SkillHitMsg hit) return;
        var type = (int)hit.Model.Type;
        Record(TriggerParamKey.BuildSkillTypeHitKey(type), hit);
        var key = TriggerParamKey.BuildSkillTypeHitCountKey(type);
        // Without an int under the key the count starts at 1; a stored 4 becomes 5.
        Record(key, Param(key) is int count ? count + 1 : 1);
    }
}
