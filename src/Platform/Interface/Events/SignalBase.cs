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

    private protected static void Report(Exception e, Delegate? listener = null) =>
        EngineLog.Error($"listener {listener?.Method.DeclaringType?.Name}.{listener?.Method.Name}: {e}");

    private protected void CallConnections(object?[] arguments)
    {
        foreach (var connection in Connections)
        {
            if (!connection.Target.Exists()) continue;
            var type = connection.Target.GetType();
            var method = MethodTable.Find(type, connection.Method, arguments.Length) ?? MethodTable.Find(type, connection.Method, 0);
            if (method is null)
            {
                EngineLog.Error($"{connection.Target.Object.Path}: {type.Name} has no method {connection.Method} to connect to");
                continue;
            }
            try { method.Invoke(connection.Target, System.Reflection.BindingFlags.DoNotWrapExceptions, null, method.GetParameters().Length == 0 ? null : arguments, null); }
            catch (Exception e) { EngineLog.Error($"{connection.Target.Object.Path}: {type.Name}.{connection.Method}: {e}"); }
        }
    }
}
