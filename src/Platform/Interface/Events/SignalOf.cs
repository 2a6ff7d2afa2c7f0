using System;

namespace Platform.Interface;

/// <inheritdoc/>
public sealed class Signal<T> : SignalBase<Action<T>>
{
    public void Raise(T value)
    {
        if (Connections.Count > 0) CallConnections([value]);
        foreach (var listener in Listeners)
        {
            try { listener(value); }
            catch (Exception e) { Report(e, listener); }
        }
    }
}
