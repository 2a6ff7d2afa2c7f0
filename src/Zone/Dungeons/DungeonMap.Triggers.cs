namespace ZoneServerLib;

public partial class DungeonMap
{
    // Set here: the base constructor already asks for it.
    readonly MessageDispatcher messageDispatcher = new();

    public MessageDispatcher MessageDispatcher => messageDispatcher;

    public override MessageDispatcher? GetMessageDispatcher() => messageDispatcher;

    public void InitTriggers() => throw new NotImplementedException();

    public void UpdateTriggers(float dt) => throw new NotImplementedException();

    public void ClearTriggers() => throw new NotImplementedException();

    public void AddBridgeTriggerMessageListener(TriggerMessageType type, FieldObject fieldObject) => throw new NotImplementedException();

    /// <summary>Tells the caster's allies that asked for it.</summary>
    public void DispatchBridgeTriggerMessage(FieldObject caster, TriggerMessageType type, object? param) => throw new NotImplementedException();

    public void DispatchFieldObjectMsg(FieldObject fieldObject, TriggerMessageType type, object? message) => throw new NotImplementedException();
}
