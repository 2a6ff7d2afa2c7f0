/*
 * Adds to PRO_EXTRA_DAMAGE_ONCE of each enemy around the owner an amount grown from
 * "growth:damage:range", times the poisons on that enemy.
 */
namespace ZoneServerLib;

/// <summary>The next hit on each enemy in range hurts more for each poison on it.</summary>
public sealed class RangeEnemyDoExtraDamageByPoisonBuffCountTriHdl : BaseTriHdl
{
    readonly float growth;
    readonly float damage;
    readonly float range;

    public RangeEnemyDoExtraDamageByPoisonBuffCountTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3);
        growth = fields.Float();
        damage = fields.Float();
        range = fields.Float();
        fields.Finish("init DoExtraDamageByPoisonBuffCount failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps()) return;
        var value = (int)Grow(growth, damage);
        // The value is already whole before it is multiplied: 12.9 became 12, so three poisons add
        // 36, not 38. An enemy without a buff manager counts as having none.
        foreach (var enemy in EnemiesInRange(owner, owner.Position, range))
            enemy.AddNatureBaseValue(NatureType.PRO_EXTRA_DAMAGE_ONCE, value * (enemy.BuffManager?.GetPoisonBuffCount() ?? 0));
    }
}
