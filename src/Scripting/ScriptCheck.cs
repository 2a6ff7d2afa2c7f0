/*
 * Checks a group of scripts in two passes. Run compiles each one for its syntax and cuts those
 * that pass into tokens with one regular expression, whose named groups tell locals, globals,
 * fields, aliases and plain uses apart. Once the globals and fields of all these are gathered,
 * Check goes through each script again, and FaultOf compares its names with the state and with the
 * two sets. A null from FaultOf means no fault.
 */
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
    /// <summary>
    /// A group inside a repeated list has several captures, and its Value is only the last: "local
    /// a, b" must give both names.
    /// </summary>
    sealed record Script(string Name, MatchCollection Tokens)
    {
        public IEnumerable<string> Names(string group) => Tokens.SelectMany(token => token.Groups[group].Captures).Select(capture => capture.Value);
    }

    /// <summary>
    /// self and _ENV aren't reserved words, but Lua supplies them itself, so they must not be
    /// reported as undefined.
    /// </summary>
    static readonly HashSet<string> keywords =
    [
        "and", "break", "do", "else", "elseif", "end", "false", "for", "function", "goto", "if", "in", "local", "nil", "not", "or", "repeat",
        "return", "then", "true", "until", "while", "_ENV", "self",
    ];

    /// <summary>One line a fault, with script and line. Scripts that use each other's globals are checked together.
    /// With a state that has no classes, only the syntax counts.</summary>
    public static List<string> Run(LuaState state, IReadOnlyDictionary<string, byte[]> scripts)
    {
        var faults = new List<string>();
        var code = new List<Script>();
        foreach (var (name, text) in scripts)
        {
            try
            {
                state.Compile(text, "@" + name).Dispose();
                code.Add(new(name, Tokens().Matches(Encoding.UTF8.GetString(text))));
            }
            catch (ScriptException e)
            {
                faults.Add(e.Message);
            }
        }
        if (!state.HasClasses) return faults;
        var globals = code.SelectMany(script => script.Names("global")).ToHashSet();
        // Spaces and colons are evened out: "function Foo:bar" is kept as Foo.bar, the form in
        // which FaultOf asks.
        var fields = code.SelectMany(script => script.Names("field")).Select(field => string.Join('.', Parts(field))).ToHashSet();
        foreach (var script in code) faults.AddRange(Check(state, script, globals, fields));
        return faults;
    }

    static IEnumerable<string> Check(LuaState state, Script script, HashSet<string> globals, HashSet<string> fields)
    {
        // Scopes aren't followed: a name declared local anywhere counts as local in the whole
        // script. The count of 1 asked for below also keeps the alias keys unique, as ToDictionary
        // throws on a repeated one.
        var locals = script.Names("local").CountBy(name => name).ToDictionary();
        // A local that only ever stands for a class, as in "local Up = Vector3".
        var aliases = script.Tokens.Where(token => token.Groups["alias"].Success && locals[token.Groups["local"].Value] == 1)
            .ToDictionary(token => token.Groups["local"].Value, token => Parts(token.Groups["alias"].Value));
        var line = 1;
        foreach (Match token in script.Tokens)
        {
            foreach (var group in new[] { "use", "field", "alias" })
            {
                if (!token.Groups[group].Success) continue;
                var path = Parts(token.Groups[group].Value);
                // With "local Up = Vector3", Up.zero becomes Vector3.zero. This comes before the
                // test for locals, since Up is one itself and would be skipped.
                if (aliases.TryGetValue(path[0], out var real)) path = [.. real, .. path[1..]];
                if (keywords.Contains(path[0]) || locals.ContainsKey(path[0])) continue;
                if (FaultOf(state, path, globals, fields) is { } fault) yield return $"{script.Name}:{line}: {fault}";
            }
            // Counted after the check, so a fault names the line on which its token begins; a
            // comment over three lines then adds 2.
            line += token.ValueSpan.Count('\n');
        }
    }

    /// <summary>
    /// What the state objects to comes first, then the value of the path's first part decides. A
    /// table is only asked for the second part: Foo.bar.baz looks for bar in Foo.
    /// </summary>
    static string? FaultOf(LuaState state, string[] path, HashSet<string> globals, HashSet<string> fields)
    {
        if (state.FaultOf(path) is { } fault) return fault;
        switch (state.Get<object>(path[0]))
        {
            case null: return globals.Contains(path[0]) ? null : $"nothing defines '{path[0]}'";
            case LuaTable table when path.Length > 1 && table.Get<object>("__type") == null && table.Get<object>(path[1]) == null:
                return fields.Contains($"{path[0]}.{path[1]}") ? null : $"{path[0]} has no member '{path[1]}'";
            default: return null;
        }
    }

    static string[] Parts(string path) => Spaces().Replace(path, "").Split('.', ':');

    // Comments and texts are matched first, so that nothing inside them counts as code.
    [GeneratedRegex("""
        --\[(?<c>=*)\[.*?\]\k<c>\] | --[^\n]* | \[(?<t>=*)\[.*?\]\k<t>\]
        | "(\\.|[^"\\])*" | '(\\.|[^'\\])*' | \n | \bgoto\s+\w+ | ::\s*\w+\s*::
        | \blocal\s+function\s+(?<local>\w+)\s*\(\s*((?<local>\w+)(\s*,\s*(?<local>\w+))*)?
        | \blocal\s+(?<local>\w+)\s*=\s*(?<alias>[A-Za-z_]\w*(\.\w+)*)(?=[\ \t\r]*(;|\n|--|\z))
        | \b(local|for)\s+(?<local>\w+)(\s*<\w+>)?(\s*,\s*(?<local>\w+)(\s*<\w+>)?)*
        | \bfunction\b\s*((?<global>\w+)(?=\s*\()|(?<field>\w+([.:]\w+)+))?\s*\(\s*((?<local>\w+)(\s*,\s*(?<local>\w+))*)?
        | (?<![\w.:])(?<global>[A-Za-z_]\w*)\s*=(?!=)
        | (?<![\w.:])(?<field>[A-Za-z_]\w*(\s*\.\s*[A-Za-z_]\w*)+)\s*=(?!=)
        | (?<![\w:]|(?<!\.)\.)(?<use>[A-Za-z_]\w*(\s*[.:]\s*[A-Za-z_]\w*)*)
        """, RegexOptions.Singleline | RegexOptions.IgnorePatternWhitespace | RegexOptions.ExplicitCapture)]
    private static partial Regex Tokens();

    [GeneratedRegex(@"\s")]
    private static partial Regex Spaces();
}
