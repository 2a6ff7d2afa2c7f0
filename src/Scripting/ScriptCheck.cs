using System.Collections.Generic;
using System.Text;
using System.Text.RegularExpressions;

namespace Scripting;

/// <summary>Finds faults in a script without running it: its syntax, and members that the program's classes do not have.</summary>
public static partial class ScriptCheck
{
    /// <summary>One line a fault, with script and line.</summary>
    public static List<string> Run(LuaState state, string name, byte[] text)
    {
        var faults = new List<string>();
        try
        {
            state.Compile(text, "@" + name).Dispose();
        }
        catch (ScriptException e)
        {
            faults.Add(e.Message);
            return faults;
        }

        var line = 1;
        var code = Encoding.UTF8.GetString(text);
        var own = new HashSet<string>();
        foreach (Match match in Tokens().Matches(code))
        {
            if (match.Groups["local"].Success) own.Add(match.Groups["local"].Value);
            else if (match.Groups["class"].Success && state.HasClass(match.Groups["class"].Value) && !own.Contains(match.Groups["class"].Value)
                && !state.HasMember(match.Groups["class"].Value, match.Groups["member"].Value))
                faults.Add($"{name}:{line}: {match.Groups["class"].Value} has no member '{match.Groups["member"].Value}'");
            foreach (var letter in match.ValueSpan)
                if (letter == '\n') line++;
        }
        return faults;
    }

    // Comments and texts are matched first, so that nothing inside them counts as code.
    [GeneratedRegex("""
        --\[(?<c>=*)\[.*?\]\k<c>\] | --[^\n]* | \[(?<t>=*)\[.*?\]\k<t>\]
        | "(\\.|[^"\\])*" | '(\\.|[^'\\])*' | \n
        | \blocal\s+(?:function\s+)?(?<local>\w+)
        | (?<![\w.:])(?<class>[A-Za-z_]\w*)\s*[.:]\s*(?<member>[A-Za-z_]\w*)
        """, RegexOptions.Singleline | RegexOptions.IgnorePatternWhitespace | RegexOptions.ExplicitCapture)]
    private static partial Regex Tokens();
}
