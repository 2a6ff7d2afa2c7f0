using System;
using System.Text.RegularExpressions;

namespace Scripting;

// What a failure says: one line with script and line, and the call stack apart from it.
public sealed partial class LuaState
{
    Exception? lastFailure;

    ScriptException Explain(string text)
    {
        var split = text.IndexOf("\nstack traceback:", StringComparison.Ordinal);
        // Lines of the base script say nothing to anyone.
        var message = OwnPlace().Replace(split < 0 ? text : text[..split], "");
        var isStop = message.EndsWith(Watchdog.Mark);
        if (isStop) message = $"{Innermost(text)}stopped: {watchdog.Reason}";
        else if (!Place().IsMatch(message)) message = Innermost(text) + message;
        var cause = lastFailure != null && message.EndsWith(Describe(lastFailure), StringComparison.Ordinal) ? lastFailure : null;
        return new ScriptException(message, split < 0 ? "" : text[(split + 1)..], cause) { IsStop = isStop };
    }

    /// <summary>Script and line at the top of a call stack.</summary>
    static string Innermost(string trace)
    {
        foreach (var line in trace.Split("\n\t"))
            if (!line.StartsWith('[') && line.IndexOf(": in ", StringComparison.Ordinal) is > 0 and var end) return line[..end] + ": ";
        return "";
    }

    [GeneratedRegex(@"^\[(base|program)\]:\d+: ")]
    private static partial Regex OwnPlace();

    [GeneratedRegex(@"^[^\n]+?:\d+: ")]
    private static partial Regex Place();

    internal string Describe(Exception e)
    {
        lastFailure = e;
        if (e is ScriptException { IsStop: true }) return e.Message + Watchdog.Mark;
        var message = e is ScriptException or ScriptArgumentException ? e.Message : $"{e.GetType().Name}: {e.Message}";
        return message.Length > 10_000 ? message[..10_000] : message;
    }
}
