/*
 * Keeps the enabled 2D colliders handed to Add and, after each fixed step, compares each trigger
 * with the others. Inside remembers who was there already, so listeners hear of an entry once,
 * until the two part. The first use of the class hangs Step into the frame loop.
 */
using System.Collections.Generic;
using Platform.Core;

namespace Platform.Collisions;

/// <summary>After each fixed step: which colliders came into which trigger areas.</summary>
static class Triggers
{
    static readonly List<Collider2D> all = [];
    static readonly List<(Collider2D Trigger, Collider2D Other)> entered = [];

    static Triggers() => FrameLoop.Add(FramePhase.FixedStep, Step);

    public static void Add(Collider2D collider) => all.Add(collider);

    public static void Remove(Collider2D collider)
    {
        all.Remove(collider);
        collider.Inside.Clear();
        // Forgotten on both sides, so a collider that is added again counts as a new arrival.
        foreach (var other in all) other.Inside.Remove(collider);
    }

    static void Step()
    {
        foreach (var trigger in all)
        {
            if (!trigger.IsTrigger) continue;
            foreach (var other in all)
            {
                if (ReferenceEquals(trigger, other)) continue;
                if (other.IsTrigger || !trigger.Overlaps(other)) trigger.Inside.Remove(other);
                else if (trigger.Inside.Add(other)) entered.Add((trigger, other));
            }
        }
        // Told only after the walk, since a listener that adds or removes a collider would break
        // the loops over the list.
        foreach (var (trigger, other) in entered)
        {
            Tell(trigger, other);
            Tell(other, trigger);
        }
        entered.Clear();
    }

    // A listener may switch off one of the two.
    static void Tell(Collider2D at, Collider2D other)
    {
        if (!at.IsRunning || !other.IsRunning) return;
        for (var i = 0; i < at.Object.Components.Count; i++)
            if (at.Object.Components[i] is ITriggerListener listener) at.Object.Components[i].Guard(_ => listener.OnTriggerEnter(other));
    }
}
