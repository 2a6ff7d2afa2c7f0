using System;

namespace Platform.Core;

/// <summary>A call that a template makes when a signal is raised: the method takes the signal's value or nothing.</summary>
public sealed class Connection
{
    public Component? Target;
    public string Method = "";

    // By name each call would cost garbage.
    (Component? Target, string Method, Delegate? Call) bound = (null, "", null);

    /// <returns>None while the target is gone, or without such a method.</returns>
    internal TListener? Bind<TListener>(Func<Component, string, TListener?> find) where TListener : Delegate
    {
        if (!Target.Exists()) return null;
        if (!ReferenceEquals(bound.Target, Target) || bound.Method != Method) bound = (Target, Method, find(Target, Method));
        return (TListener?)bound.Call;
    }
}
