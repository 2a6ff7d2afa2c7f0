using System;
using System.Collections.Generic;
using Platform.Core;
using Platform.Devices;

namespace Platform.Interface;

/// <summary>Something that happens to a control. Listeners are called in the order in which they were added.</summary>
/// <remarks>A listener may add and remove others: the change counts from the next time on.</remarks>
public abstract class SignalBase<TListener> where TListener : Delegate
{
    // Never changed in place, so a walk over it stays whole.
    private protected TListener[] Listeners = [];

    /// <summary>Made by the template, called first; Clear leaves them alone.</summary>
    [Stored] public List<Connection> Connections { get; } = [];

    public void Add(TListener listener) => Listeners = [.. Listeners, listener];

    public void Remove(TListener listener)
    {
        var at = Array.IndexOf(Listeners, listener);
        if (at >= 0) Listeners = [.. Listeners.AsSpan(0, at), .. Listeners.AsSpan(at + 1)];
    }

    /// <summary>Removes what was added at run time.</summary>
    public void Clear() => Listeners = [];

    private protected static void Report(Exception e, Delegate listener) =>
        EngineLog.Error($"listener {listener.Method.DeclaringType?.Name}.{listener.Method.Name}: {e}");

    private protected static void Report(Exception e, Connection connection) =>
        EngineLog.Error($"{connection.Target!.Object.Path}: {connection.Target.GetType().Name}.{connection.Method}: {e}");

    private protected static TListener? Missing(Component target, string method)
    {
        EngineLog.Error($"{target.Object.Path}: {target.GetType().Name} has no method {method} to connect to");
        return null;
    }
}
