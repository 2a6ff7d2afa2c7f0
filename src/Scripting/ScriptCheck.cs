using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;

namespace Scripting;

/// <summary>Finds faults in scripts without running them: wrong syntax, members that the program's classes do not
/// have, and names that neither the program nor any script defines.</summary>
public static partial class ScriptCheck
{
    /// <summary>One line a fault, with script and line. Scripts that use each other's globals are checked together.
    /// With a state that has no classes, only the syntax counts.</summary>
    public static List<string> Run(LuaState state, IReadOnlyDictionary<string, byte[]> scripts)
    {
        var faults = new List<string>();
        var code = new List<(string Name, MatchCollection Tokens)>();
        foreach (var (name, text) in scripts)
        {
            try
            {
                state.Compile(text, "@" + name).Dispose();
                code.Add((name, Tokens().Matches(Encoding.UTF8.GetString(text))));
            }
            catch (ScriptException e)
            {
                faults.Add(e.Message);
            }
        }
        var globals = code.SelectMany(script => Names(script.Tokens, "global")).ToHashSet();
        foreach (var (name, tokens) in code) faults.AddRange(Check(state, name, tokens, globals));
        return faults;
    }

    static IEnumerable<string> Check(LuaState state, string name, MatchCollection tokens, HashSet<string> globals)
    {
        var own = Names(tokens, "local").Append("self").Append("_ENV").ToHashSet();
        var line = 1;
        foreach (Match token in tokens)
        {
            if (token.Groups["use"] is { Success: true } use)
            {
                var path = Spaces().Replace(use.Value, "").Split('.', ':');
                if (!own.Contains(path[0]) && !globals.Contains(path[0]))
                {
                    var fault = state.HasClasses && state.Get<object>(path[0]) == null ? $"nothing defines '{path[0]}'" : state.FaultOf(path);
                    if (fault != null) yield return $"{name}:{line}: {fault}";
                }
            }
            line += token.ValueSpan.Count('\n');
        }
    }

    static IEnumerable<string> Names(MatchCollection tokens, string group) =>
        tokens.SelectMany(token => token.Groups[group].Captures).Select(capture => capture.Value);

    // Comments and texts are matched first, so that nothing inside them counts as code.
    [GeneratedRegex("""
        --\[(?<c>=*)\[.*?\]\k<c>\] | --[^\n]* | \[(?<t>=*)\[.*?\]\k<t>\]
        | "(\\.|[^"\\])*" | '(\\.|[^'\\])*' | \n
        | \blocal\s+function\s+(?<local>\w+)\s*\(\s*((?<local>\w+)(\s*,\s*(?<local>\w+))*)?
        | \b(local|for)\s+(?<local>\w+)(\s*<\w+>)?(\s*,\s*(?<local>\w+)(\s*<\w+>)?)*
        | \bfunction\b\s*((?<global>\w+)(?=\s*\()|[\w.:]+)?\s*\(\s*((?<local>\w+)(\s*,\s*(?<local>\w+))*)?
        | (?<![\w.:])(?<global>[A-Za-z_]\w*)\s*=(?!=)
        | (?<![\w:]|(?<!\.)\.)(?<use>[A-Za-z_]\w*(\s*[.:]\s*[A-Za-z_]\w*)+)
        """, RegexOptions.Singleline | RegexOptions.IgnorePatternWhitespace | RegexOptions.ExplicitCapture)]
    private static partial Regex Tokens();

    [GeneratedRegex(@"\s")]
    private static partial Regex Spaces();
}
