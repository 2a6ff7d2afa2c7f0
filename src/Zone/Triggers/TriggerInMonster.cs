/*
 * Builds a trigger from the monster table, with one fighter as both owner and caster.
 */
namespace ZoneServerLib;

/// <summary>A monster's own trigger.</summary>
public class TriggerInMonster : BaseTrigger
{
    public TriggerInMonster(FieldObject owner, int triggerId) : base(owner, owner) =>
        Init(TriggerInMonsterLibrary.GetModel(triggerId), "create trigger in monster {0} failed: no such trigger", triggerId);
}
