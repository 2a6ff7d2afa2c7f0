/*
 * Builds a trigger from the hero table, with one fighter as owner and caster.
 */
namespace ZoneServerLib;

/// <summary>A hero's own trigger.</summary>
public class TriggerInHero : BaseTrigger
{
    public TriggerInHero(FieldObject owner, int triggerId) : base(owner, owner) =>
        Init(TriggerInHeroLibrary.GetModel(triggerId), "create trigger in hero {0} failed: no such trigger", triggerId);
}
