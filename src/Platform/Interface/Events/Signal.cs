namespace Platform.Interface;

using System;

/// <inheritdoc/>
public sealed class Signal : SignalBase<Action>
{
    public void Raise()
    {
        if (Connections.Count > 0) CallConnections([]);
        foreach (Action listener in Listeners)
        {
            try { listener(); }
            catch (Exception e) { Report(e, listener); }
        }
    }
}
