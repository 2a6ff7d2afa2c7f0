/*
 * Takes effect when constructed and is withdrawn at the first EnemyDead message; nothing here
 * switches it on again, even for later enemies.
 */
namespace ZoneServerLib;

/// <summary>Until the first enemy dies.</summary>
public sealed class EnhanceDamageOnEnemyAllAliveBuff : SwitchedNatureBuff
{
    public EnhanceDamageOnEnemyAllAliveBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row, NatureType.PRO_DAM)
    {
        AddListener(TriggerMessageType.EnemyDead, EnemyDead);
        Effect();
    }

    /// <summary>
    /// Later deaths call this too, as the listener stays until End.
    /// </summary>
    void EnemyDead(object? param) => UnEffect();

    protected override void End()
    {
        RemoveListener(TriggerMessageType.EnemyDead, EnemyDead);
        base.End();
    }
}
