/*
 * Gives one buff to each enemy that EnemiesInRange finds around where the owner stands when the
 * trigger comes, with the owner as caster; the constructor reads "range:buffId" and only logs a
 * wrong parameter.
 */
namespace ZoneServerLib;

public sealed class RangeEnemyAddBuffTriHdl : BaseTriHdl
{
    readonly float range;
    readonly int buffId;

    public RangeEnemyAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        range = fields.Float();
        buffId = fields.Int();
        fields.Finish("init range enemy add buff tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps()) return;
        foreach (var enemy in EnemiesInRange(owner, owner.Position, range))
            GiveBuff(enemy, buffId, owner);
    }
}
