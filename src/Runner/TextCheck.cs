/*
 * Checks the texts of a content folder and hands each finding to a callback as one line; nothing
 * is returned or changed. Run compares the loaded tables with their English files, then searches
 * scripts, templates and scenes for keys that lead nowhere and for words written in directly, and
 * last looks for characters that no font can draw. The regular expressions at the end decide what
 * counts as a key or as words, and the group numbers used in the methods depend on them.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using DataProperty;
using SkiaSharp;

namespace Runner;

/// <summary>Looks over the words of a content folder: keys, translations, characters. The tables must be loaded.</summary>
/// <param name="files">Those that match a pattern, relative to the folder.</param>
sealed partial class TextCheck(string folder, Func<string, IEnumerable<string>> files, Action<string> report)
{
    public void Run()
    {
        // Without an XmlMapping table no languages are compared, but the other checks still run.
        var texts = DataListManager.Inst.GetDataList("XmlMapping")?.AllData.Values.Where(row => row.GetBoolean("localization"));
        foreach (var row in texts ?? []) CompareLanguages(row.Name, row.GetString("path"));
        foreach (var file in files("*.lua"))
        {
            LookForKeys(file, QuotedKey());
            foreach (Match words in QuotedWords().Matches(Read(file))) report($"{file}: {words.Value} is written into the script");
        }
        foreach (var file in files("*.template").Concat(files("*.scene")))
        {
            LookForKeys(file, TemplateKey());
            // Others are parts, and whoever uses them brings the words.
            if (Path.GetFileName(file).Split('_')[0] is "Panel" or "Item") LookForWords(file);
        }
        LookForCharacters();
    }

    void CompareLanguages(string table, string path)
    {
        // A path of XML/Hero leads to XML/l10n_EN_gen/Hero.xml below the folder.
        var file = Path.Combine(folder, path.Replace("XML/", "XML/l10n_EN_gen/") + ".xml");
        if (!File.Exists(file))
        {
            report($"{table}: has no English");
            return;
        }
        // A manager of its own keeps the English rows apart from the loaded ones in Inst, which
        // are needed for the comparison and for the keys later.
        DataListManager english = new();
        try
        {
            english.Parse(file, null);
        }
        catch (Exception error) when (error is InvalidDataException or FormatException)
        {
            // Its line is named already.
            return;
        }
        var translated = ByName($"{table} in English", english.GetDataList(table));
        foreach (var (name, row) in ByName(table, DataListManager.Inst.GetDataList(table)))
        {
            if (!translated.TryGetValue(name, out var other))
            {
                report($"{table} {name}: has no English");
                continue;
            }
            row.Foreach((column, text) =>
            {
                var translation = other.GetString(column);
                // A text that is the same in both languages passes, even with Chinese signs. One
                // that was changed but still holds a single such sign is reported.
                if (translation != text && Sign().IsMatch(translation)) report($"{table} {name}: is not all English");
                // Compared as sets, so order and repetition don't matter: "{a} hits {b}" agrees
                // with "{b} is hit by {a}".
                if (!Placeholders(text ?? "").SetEquals(Placeholders(translation))) report($"{table} {name}: the English has other placeholders");
            });
        }
    }

    /// <summary>
    /// Of two rows with the same name the first is kept and the second reported.
    /// </summary>
    Dictionary<string, Data> ByName(string table, DataList? rows)
    {
        Dictionary<string, Data> named = [];
        if (rows == null) return named;
        foreach (var row in rows.AllData.Values)
            if (!named.TryAdd(NameOf(row), row)) report($"{table} {NameOf(row)}: stands there twice");
        return named;
    }

    /// <summary>Only names of tables with words make a key; what ends with a dot or goes on behind it is the beginning of several.</summary>
    void LookForKeys(string file, Regex pattern)
    {
        foreach (Match match in pattern.Matches(Read(file)))
        {
            // In a script, 'Hero.Title' is whole and needs a row of just that name, while
            // 'Hero.Title_' .. id has the third group and needs only some row that begins with
            // Title_.
            var (table, name, isWhole) = (Words.Prefix + match.Groups[1].Value, match.Groups[2].Value, !match.Groups[3].Success);
            // Quoted text with a dot need not be a key, so an unknown table is passed over without
            // a report.
            if (DataListManager.Inst.GetData("XmlMapping", table) == null || DataListManager.Inst.GetDataList(table) is not { } rows) continue;
            if (isWhole ? rows.AllData.Values.All(row => row.Name != name) : !rows.AllData.Values.Any(row => row.Name.StartsWith(name, StringComparison.Ordinal)))
                report($"{file}: there is no text {match.Groups[1].Value}.{name}");
        }
    }

    /// <summary>One sign alone is a seal, and stays as it is in every language.</summary>
    void LookForWords(string file)
    {
        // Each part is judged by itself: a TextKey excuses only the words of its own object, and
        // just the first match in a part is reported.
        foreach (var part in File.ReadAllText(Path.Combine(folder, file)).Split("object "))
            if (!part.Contains("TextKey") && WrittenWords().Match(part) is { Success: true } words) report($"{file}: \"{words.Groups[1].Value}\" is written into the template");
    }

    /// <summary>
    /// A character passes if at least one of the fonts has a glyph for it. Without fonts there is
    /// nothing to compare with, and the check ends early instead of reporting every character.
    /// </summary>
    void LookForCharacters()
    {
        var place = Path.Combine(folder, "Fonts");
        if (!Directory.Exists(place)) return;
        SKTypeface[] fonts = [.. Directory.GetFiles(place).Where(file => Path.GetExtension(file) is ".ttf" or ".otf").Select(file => SKTypeface.FromFile(file))];
        if (fonts.Length == 0) return;
        // Shared by all files, so a missing character is reported once, for the first file that
        // has it.
        HashSet<Rune> known = [];
        foreach (var file in files("*.xml").Concat(files("*.template")))
            foreach (var rune in File.ReadAllText(Path.Combine(folder, file)).EnumerateRunes())
                if (rune.Value > ' ' && known.Add(rune) && !Array.Exists(fonts, font => font.GetGlyph(rune.Value) != 0)) report($"{file}: no font has the character {rune}");
        foreach (var font in fonts) font.Dispose();
    }

    /// <summary>
    /// Cuts from the first two hyphens to the end of the line, wherever they stand. The line breaks
    /// stay.
    /// </summary>
    internal static string WithoutComments(string script) => Comment().Replace(script, "");

    string Read(string file) => WithoutComments(File.ReadAllText(Path.Combine(folder, file)));

    /// <summary>
    /// Rows without a name go by their number, so they can still be matched between the languages.
    /// </summary>
    static string NameOf(Data row) => string.IsNullOrEmpty(row.Name) ? row.ID.ToString(System.Globalization.CultureInfo.InvariantCulture) : row.Name;
    static HashSet<string> Placeholders(string text) => [.. Placeholder().Matches(text).Select(match => match.Value)];

    [GeneratedRegex(@"\{\w+\}")]
    private static partial Regex Placeholder();
    [GeneratedRegex(@"\p{IsCJKUnifiedIdeographs}")]
    private static partial Regex Sign();
    [GeneratedRegex(@"--.*")]
    private static partial Regex Comment();
    [GeneratedRegex(@"'([A-Z]\w*)\.(\w*)'(\s*\.\.)?")]
    private static partial Regex QuotedKey();
    /// <summary>
    /// Needs a Chinese sign with another one or a space right behind it, so a quoted single sign
    /// doesn't match.
    /// </summary>
    [GeneratedRegex(@"'[^'\n]*\p{IsCJKUnifiedIdeographs}[\p{IsCJKUnifiedIdeographs} ][^'\n]*'")]
    private static partial Regex QuotedWords();
    /// <summary>
    /// The third group matches only a NUL character, so a key in ordinary template text counts as
    /// whole.
    /// </summary>
    [GeneratedRegex(@"\bKey: ([A-Z]\w*)\.(\w+)(\0)?")]
    private static partial Regex TemplateKey();
    [GeneratedRegex(@"\bText: ""?([^\n""]*\p{IsCJKUnifiedIdeographs}{2}[^\n""]*)")]
    private static partial Regex WrittenWords();
}
