namespace ZoneServerLib;

public partial class FieldObject
{
    public MessageDispatcher? GetDispatcher() => messageDispatcher;

    public void DispatchMessage(TriggerMessageType type, object? payload) => messageDispatcher?.Dispatch(type, payload);

    public bool SubcribedMessage(TriggerMessageType type) => messageDispatcher?.Subscribed(type) ?? false;

    /// <summary>Tells the map what a monster lost; other objects tell nothing.</summary>
    public void DispatchMonsterMessageToMap(long damage) => throw new NotImplementedException();

    public void DispatchMessageToHero(DamageType damageType, long damage, FieldObject? caster) { }
}
