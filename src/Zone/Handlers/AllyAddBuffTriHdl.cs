/*
 * Searches a circle around the owner's position for allies and gives each one found a buff in the
 * owner's name, at the level in LevelGrowth.
 */
namespace ZoneServerLib;

/// <summary>For the living allies in range.</summary>
public sealed class AllyAddBuffTriHdl : BaseTriHdl
{
    readonly float range;
    readonly int buffId;

    public AllyAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        // The reads follow the order in the parameter: range, then buff id.
        range = fields.Float();
        buffId = fields.Int();
        fields.Finish("init range ally add buff tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps()) return;
        var allies = new List<FieldObject>();
        // The search fills its list before any buff is given, so what a buff sets off cannot
        // disturb it. MaxFound is passed as its limit.
        owner.GetAllyInSplash(owner, SplashType.Circle, owner.Position, Vec2.zero, range, 0, 0, allies, MaxFound);
        foreach (var ally in allies)
            ally.AddBuff(owner, buffId, LevelGrowth, 1);
    }
}
