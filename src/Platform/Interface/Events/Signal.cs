/*
 * Raises an event without a value: the template's connections first, then the listeners, each in
 * its own try so that one failure doesn't stop the others.
 */
using System;
using Platform.Core;

namespace Platform.Interface;

/// <inheritdoc/>
public class Signal : SignalBase<Action>
{
    public void Raise()
    {
        for (var i = 0; i < Connections.Count; i++)
        {
            var connection = Connections[i];
            try { connection.Bind(Find)?.Invoke(); }
            catch (Exception e) { Report(e, connection); }
        }
        foreach (var listener in Listeners)
        {
            try { listener(); }
            catch (Exception e) { Report(e, listener); }
        }
    }

    /// <summary>
    /// A method without parameters is required; a missing one is logged and gives null, which Raise
    /// passes over.
    /// </summary>
    static Action? Find(Component target, string method) =>
        MethodTable.Find(target.GetType(), method, 0) is null ? Missing(target, method) : MethodTable.Action(target, method);
}
