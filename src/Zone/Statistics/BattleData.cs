/*
 * Keeps the running totals of one fighter, which BattleDataManager raises with each event and
 * turns into a message on request. The manager makes the record at the fighter's first event and
 * finds it again by id, so later events add to the same totals.
 */
using System.Globalization;

namespace ZoneServerLib;

/// <summary>What one fighter did in a battle.</summary>
public class BattleData(int id, FieldObject fieldObject)
{
    public int Id { get; } = id;
    public long Hurt { get; private set; }
    public long Damage { get; private set; }
    public long Cure { get; private set; }

    /// <summary>The first fighter with this record.</summary>
    public FieldObject FieldObject { get; } = fieldObject;

    public void AddHurt(long amount) => Hurt += amount;

    public void AddDamage(long amount) => Damage += amount;

    public void AddCure(long amount) => Cure += amount;

    public bool IsAlly(FieldObject other) => other.IsAlly(FieldObject);

    public MSG_ZGC_BATTLE_DATA GenerateMsg()
    {
        var msg = new MSG_ZGC_BATTLE_DATA
        {
            Id = Id,
            Hurt = Hurt.ToString(CultureInfo.InvariantCulture),
            Damage = Damage.ToString(CultureInfo.InvariantCulture),
            Cure = Cure.ToString(CultureInfo.InvariantCulture),
        };
        // Other fighters have no god, so both fields keep the message's defaults for them.
        if (FieldObject is Hero hero)
        {
            msg.GodType = hero.HeroInfo.GodType;
            msg.IsMonsterHero = hero.IsMonsterHero;
        }
        return msg;
    }
}
