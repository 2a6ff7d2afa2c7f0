using System;
using Platform.Core;
using Platform.Devices;

namespace Platform.Files;

/// <summary>Something that is being read. Ends on the main thread, at the start of a frame.</summary>
public sealed class AssetRequest<T> : IOperation where T : class
{
    Action<T?>? completed;

    public bool Done { get; private set; }
    public float Progress => Done ? 1 : 0;
    public T? Result { get; private set; }

    /// <summary>Called at once if it is done already.</summary>
    public void Then(Action<T?> call)
    {
        if (Done) call(Result);
        else completed += call;
    }

    internal void Finish(T? result)
    {
        (Result, Done) = (result, true);
        foreach (var call in Delegate.EnumerateInvocationList(completed))
        {
            try { call(result); }
            catch (Exception e) { EngineLog.Error($"{call.Method.DeclaringType?.Name}.{call.Method.Name}: {e}"); }
        }
        completed = null;
    }
}
