using System;

namespace Platform.Interface;

/// <inheritdoc/>
public sealed class Signal : SignalBase<Action>
{
    public void Raise()
    {
        if (Connections.Count > 0) CallConnections([]);
        foreach (var listener in Listeners)
        {
            try { listener(); }
            catch (Exception e) { Report(e, listener); }
        }
    }
}
