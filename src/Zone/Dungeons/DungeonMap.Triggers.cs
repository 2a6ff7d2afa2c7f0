/*
 * Runs the dungeon's own triggers and carries messages between fighters. InitTriggers fills
 * triggerList from the model, UpdateTriggers steps it, and both list and listeners are cleared
 * once the state is past Started. Bridge messages go only to fighters that registered for the
 * type, while DispatchFieldObjectMsg tells every hero.
 */
namespace ZoneServerLib;

public partial class DungeonMap
{
    // Set here: the base constructor already asks for it.
    readonly MessageDispatcher messageDispatcher = new();
    readonly List<TriggerInMap> triggerList = [];
    readonly Dictionary<TriggerMessageType, List<FieldObject>> bridgeMessageList = [];

    public MessageDispatcher MessageDispatcher => messageDispatcher;

    public override MessageDispatcher? GetMessageDispatcher() => messageDispatcher;

    public void InitTriggers()
    {
        foreach (var id in DungeonModel.Triggers)
            triggerList.Add(new(this, id));
    }

    public void UpdateTriggers(float dt)
    {
        if (State > DungeonState.Started)
        {
            ClearTriggers();
            return;
        }
        // Goes by index, since a trigger may change the list while it runs, which would break a
        // foreach.
        for (var i = 0; i < triggerList.Count; i++)
            Try(triggerList[i], dt, static (trigger, time) => trigger.Update(time));
    }

    public void ClearTriggers()
    {
        messageDispatcher.ClearListener();
        triggerList.Clear();
    }

    public void AddBridgeTriggerMessageListener(TriggerMessageType type, FieldObject fieldObject)
    {
        if (!bridgeMessageList.TryGetValue(type, out var listeners)) bridgeMessageList.Add(type, listeners = []);
        // Listed once per type, so a fighter with several such triggers is told once.
        if (!listeners.Contains(fieldObject)) listeners.Add(fieldObject);
    }

    /// <summary>Tells the caster's allies that asked for it.</summary>
    public void DispatchBridgeTriggerMessage(FieldObject caster, TriggerMessageType type, object? param)
    {
        if (!bridgeMessageList.TryGetValue(type, out var listeners)) return;
        // The news can bring new triggers, and those new listeners: they count from the next one on.
        var count = listeners.Count;
        for (var i = 0; i < count; i++)
        {
            var listener = listeners[i];
            // The subscription is checked again here, because being listed only shows that the
            // fighter asked at some time.
            if (listener != caster && listener.IsAlly(caster) && listener.SubcribedMessage(type)) listener.DispatchMessage(type, param);
        }
    }

    public void DispatchFieldObjectMsg(FieldObject fieldObject, TriggerMessageType type, object? message)
    {
        // Heroes get the fighter and the message as a pair, so they can tell whom it is about.
        foreach (var hero in HeroList.Values)
            hero.DispatchMessage(type, CShapeCustomExtend.Tuple.Create(fieldObject, message));
    }
}
