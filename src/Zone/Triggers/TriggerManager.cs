/*
 * Steps a fighter's own triggers and those that others gave it. Own ones wait in a queue until the
 * next Update and leave through another at its end, so a trigger can remove itself while it is
 * being stepped. Those from others are kept by giver and come and go at once.
 */
namespace ZoneServerLib;

/// <summary>A fighter's triggers. They come at the start of an update and go at its end.</summary>
public class TriggerManager(FieldObject owner)
{
    readonly List<BaseTrigger> triggerList = [];
    readonly List<BaseTrigger> removeTriggerList = [];
    readonly List<BaseTrigger> addTriggerList = [];
    readonly Dictionary<int, List<BaseTrigger>> triggersFromOther = [];
    readonly List<BaseTrigger> walked = [];

    public FieldObject Owner { get; } = owner;

    public void Add(BaseTrigger trigger) => addTriggerList.Add(trigger);

    /// <summary>
    /// Only queues the removal; BaseTrigger calls this from TryHandle after a trigger that fires
    /// once has fired.
    /// </summary>
    public void RemoveTrigger(BaseTrigger trigger) => removeTriggerList.Add(trigger);

    public bool RemoveTrigger(int triggerId)
    {
        // Finds own triggers alone, including those still waiting to be added; triggers from
        // others are not searched.
        var trigger = triggerList.Find(item => item.Model?.Id == triggerId)
            ?? addTriggerList.Find(item => item.Model?.Id == triggerId);
        if (trigger != null) RemoveTrigger(trigger);
        return trigger != null;
    }

    public void Update(float dt)
    {
        triggerList.AddRange(addTriggerList);
        addTriggerList.Clear();
        // A condition can fire its trigger here, which can clear the list or bring triggers from others.
        for (var i = 0; i < triggerList.Count; i++)
            triggerList[i].Update(dt);
        // The steps run over a copy, because a trigger that adds or removes others' triggers would
        // change the collections during the loop, which throws.
        walked.Clear();
        foreach (var triggers in triggersFromOther.Values)
            walked.AddRange(triggers);
        foreach (var trigger in walked)
            trigger.Update(dt);
        foreach (var trigger in removeTriggerList)
        {
            // Takes the listener off, so that the trigger hears no more messages.
            trigger.Reset();
            triggerList.Remove(trigger);
        }
        removeTriggerList.Clear();
    }

    public void ClearSelfTriggers()
    {
        foreach (var trigger in triggerList)
            trigger.Reset();
        triggerList.Clear();
    }

    /// <param name="instanceId">The giver, with whose death the trigger goes.</param>
    public void AddTriggersFromOther(int instanceId, BaseTrigger trigger)
    {
        if (!triggersFromOther.TryGetValue(instanceId, out var triggers))
            triggersFromOther.Add(instanceId, triggers = []);
        triggers.Add(trigger);
    }

    public void RemoveTriggersFromOther(int instanceId)
    {
        if (!triggersFromOther.Remove(instanceId, out var triggers)) return;
        foreach (var trigger in triggers)
            trigger.Reset();
    }

    public void StopTriggersFromOther()
    {
        // Stopped triggers keep their listeners, but TryHandle then only clears what was noted and
        // runs no handlers.
        foreach (var triggers in triggersFromOther.Values)
            foreach (var trigger in triggers)
                trigger.Stop();
        triggersFromOther.Clear();
    }
}
