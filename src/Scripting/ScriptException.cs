using System;

namespace Scripting;

/// <summary>An error inside a script. The message is one line that begins with script and line; the call stack stands apart.</summary>
public sealed class ScriptException(string message, string trace = "", Exception? cause = null) : Exception(message, cause)
{
    public string Trace { get; } = trace;

    /// <summary>The script ran on and on. No script further out may catch this.</summary>
    public bool IsStop { get; init; }

    /// <summary>The program's own call stack says nothing about a script.</summary>
    public override string ToString() => Trace == "" ? Message : $"{Message}\n{Trace}";
}
