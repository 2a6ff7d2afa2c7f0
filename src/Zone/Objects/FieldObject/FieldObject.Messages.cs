/*
 * Passes trigger messages to this object's own dispatcher, or to the map's for monster damage;
 * without a dispatcher a message is dropped silently and nothing counts as subscribed.
 */
namespace ZoneServerLib;

public partial class FieldObject
{
    public MessageDispatcher? GetDispatcher() => messageDispatcher;

    public void DispatchMessage(TriggerMessageType type, object? payload) => messageDispatcher?.Dispatch(type, payload);

    public bool SubcribedMessage(TriggerMessageType type) => messageDispatcher?.Subscribed(type) ?? false;

    /// <summary>Tells the map what a monster lost; other objects tell nothing.</summary>
    public void DispatchMonsterMessageToMap(long damage)
    {
        // The listener check comes before the payload is built, so unheard damage costs no
        // allocation.
        if (this is Monster monster && currentMap?.GetMessageDispatcher() is { } dispatcher
            && dispatcher.Subscribed(TriggerMessageType.MonsterDamage))
            dispatcher.Dispatch(TriggerMessageType.MonsterDamage,
                new MonsterDamageTriMsg { MonsterId = monster.MonsterModel.Id, Damage = damage });
    }

    public void DispatchMessageToHero(DamageType damageType, long damage, FieldObject? caster) { }
}
