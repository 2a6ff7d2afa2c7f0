namespace Platform.Interface;

using System;

/// <inheritdoc/>
public sealed class Signal<T> : SignalBase<Action<T>>
{
    public void Raise(T value)
    {
        if (Connections.Count > 0) CallConnections([value]);
        foreach (Action<T> listener in Listeners)
        {
            try { listener(value); }
            catch (Exception e) { Report(e, listener); }
        }
    }
}
