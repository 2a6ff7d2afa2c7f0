/*
 * Raises an event with a value, connections before listeners, and logs what one throws before
 * going on to the next.
 */
using System;
using System.Reflection;
using Platform.Core;

namespace Platform.Interface;

/// <inheritdoc/>
public class Signal<T> : SignalBase<Action<T>>
{
    public void Raise(T value)
    {
        for (var i = 0; i < Connections.Count; i++)
        {
            var connection = Connections[i];
            try { connection.Bind(Find)?.Invoke(value); }
            catch (Exception e) { Report(e, connection); }
        }
        foreach (var listener in Listeners)
        {
            try { listener(value); }
            catch (Exception e) { Report(e, listener); }
        }
    }

    static Action<T>? Find(Component target, string name)
    {
        // A method with one parameter wins over one without. If its types match exactly it is
        // bound directly, otherwise called by reflection, its result ignored and its exceptions
        // left unwrapped for Report.
        if (MethodTable.Find(target.GetType(), name, 1) is { } full)
            return full.ReturnType == typeof(void) && full.GetParameters()[0].ParameterType == typeof(T)
                ? full.CreateDelegate<Action<T>>(target)
                : value => full.Invoke(target, BindingFlags.DoNotWrapExceptions, null, [value], null);
        if (MethodTable.Find(target.GetType(), name, 0) is null) return Missing(target, name);
        var bare = MethodTable.Action(target, name);
        // The method takes nothing, so the value is dropped.
        return _ => bare();
    }
}
