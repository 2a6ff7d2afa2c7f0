/*
 * Handle gathers enemies around the hero, filters them and sends the hero into the transmit state,
 * with the point worked out by Behind as its goal.
 */
namespace ZoneServerLib;

/// <summary>Takes a hero to the far side of an enemy.</summary>
public sealed class Flash2EnemyBackTriHdl : BaseTriHdl
{
    const float SearchRange = 50;
    const int MaxEnemies = 20;

    /// <summary>Map units between the two bodies.</summary>
    readonly float range;
    readonly TargetFilterType type;

    public Flash2EnemyBackTriHdl(BaseTrigger trigger, TriggerHandlerType handlerType, string param)
        : base(trigger, handlerType, param)
    {
        // The parameter needs at least two fields, range and filter type; with fewer, the
        // constructor throws.
        var fields = param.Split(':');
        range = Parse.Float(fields[0]);
        type = (TargetFilterType)Parse.Int(fields[1]);
    }

    public override void Handle()
    {
        Log.Debug("hero instanceId {0} Flash2EnemyBackTriHdl done!", Owner?.InstanceId);
        if (Owner is not Hero owner || ThisFpsHadHandled(null, 0)) return;
        var enemies = new List<FieldObject>();
        owner.GetEnemyInSplash(owner, SplashType.Circle, owner.Position, Vec2.zero, SearchRange, 0, 0, enemies, MaxEnemies);
        owner.FilterTargets(enemies, type);
        // Finding nobody leaves the frame unmarked, so a later call in it may search again.
        if (enemies.Count == 0) return;
        owner.FsmManager?.SetNextFsmStateType(FsmStateType.HERO_TRANSMIT, false, Behind(owner, enemies[0]));
        SetThisFspHandled(null, 0, false);
    }

    Vec2 Behind(FieldObject owner, FieldObject enemy)
    {
        var way = enemy.Position - owner.Position;
        var length = way.magnitude;
        // Both on one spot: any direction will do.
        var direction = length > 0 ? way / length : Vec2.right;
        // With the hero at (0, 0), the enemy at (10, 0), both radii 1 and range 2, the goal is
        // (14, 0).
        return enemy.Position + direction * (enemy.Radius + owner.Radius + range);
    }
}
