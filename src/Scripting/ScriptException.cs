using System;

namespace Scripting;

/// <summary>An error inside a script. The message is one line that begins with script and line; the call stack stands apart.</summary>
public sealed class ScriptException(string message, string trace = "", Exception? cause = null) : Exception(message, cause)
{
    public string Trace { get; } = trace;

    // Of the script that failed first, if another one was waiting for it.
    string AllCalls => InnerException is ScriptException inner ? $"{inner.AllCalls}\n{Trace}" : Trace;

    /// <summary>The script ran on and on. No script further out may catch this.</summary>
    public bool IsStop { get; init; }

    /// <summary>The program's own call stack says nothing about a script.</summary>
    public override string ToString() => $"{Message}\n{AllCalls}".TrimEnd();
}
