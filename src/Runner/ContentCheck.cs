/*
 * Checks one content folder and returns the faults as lines. Run points the global log sinks and
 * the content folder at this check, goes through the steps in a fixed order and puts the globals
 * back at the end. Raw XML comes first; the tables are loaded next, because the looks at tables
 * and triggers work on what is loaded. The steps share one list of faults, which the log sinks
 * fill too. Try turns an exception in a step into a line, so that the steps after it still run.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using Checks;
using DataProperty;
using Logger;
using Message.IdGenerator;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using ServerModels;
using ServerShared;
using ZoneServerLib;

namespace Runner;

/// <summary>Looks over a content folder: tables, triggers, scripts, templates and words.</summary>
public sealed partial class ContentCheck(string folder)
{
    const string Mapping = "XML/Client/XmlMapping.xml";

    /// <summary>
    /// Filled by the steps and by the log sinks that Run sets. Run hands it out without repeats.
    /// </summary>
    readonly List<string> faults = [];

    /// <returns>One line a fault, with file or table, row and column.</returns>
    public static List<string> Run(string folder)
    {
        ContentCheck check = new(folder);
        // Kept before Setup.Prepare and the swaps below, so that the finally block can give back
        // what the caller had.
        var (sink, errorSink, engineSink, content) = (PlatformLog.Sink, PlatformLog.ErrorSink, EngineLog.Sink, App.ContentFolder);
        // Templates name layers that only the client knows.
        Setup.Prepare();
        (PlatformLog.Sink, PlatformLog.ErrorSink) = (check.faults.Add, null);
        App.ContentFolder = folder;
        try
        {
            // Tables and caches of a folder used earlier must not answer for this one.
            DataListManager.Inst.Clear();
            LibraryCaches.Reset();
            // Reads the files as plain XML before they are loaded, so the cause of a failed load
            // already stands above the line that Try adds.
            check.LookAtRows();
            check.Try("tables", () => Tables.Load(folder));
            check.Try("tables", check.LookAtTables);
            check.Try("triggers", check.LookAtTriggers);
            check.Try("scripts", () => check.faults.AddRange(ScriptFaults.Find(folder)));
            check.LookAtMessageIds();
            check.Try("templates", check.LookAtTemplates);
            check.Try("words", new TextCheck(folder, check.Files, check.faults.Add).Run);
        }
        finally
        {
            (PlatformLog.Sink, PlatformLog.ErrorSink, EngineLog.Sink, App.ContentFolder) = (sink, errorSink, engineSink, content);
            // LookAtTriggers sets a host of its own and builds caches from this folder; neither
            // should outlast the check.
            ZoneHost.Inst = new HeadlessHost();
            LibraryCaches.Reset();
        }
        return [.. check.faults.Distinct()];
    }

    // What is wrong in a table can keep the game from reading others; the rest is looked at all the same.
    void Try(string what, Action look)
    {
        try
        {
            look();
        }
        catch (Exception error)
        {
            faults.Add($"{what}: not all could be looked at, as something above is wrong ({error.Message})");
        }
    }

    // The game passes over words between two rows, and over the row that they once were; a wrong id costs it the whole table.
    void LookAtRows()
    {
        if (!File.Exists(Path.Combine(folder, Mapping))) faults.Add($"{Mapping} is missing: without it there are no tables");
        foreach (var file in Files("*.xml"))
            try
            {
                // Without SetLineInfo the nodes would have no line numbers.
                var table = XDocument.Load(Path.Combine(folder, file), LoadOptions.SetLineInfo).Root!;
                // Looks at direct children, so text inside a row isn't reported. Blank text
                // between rows is dropped by the loader and doesn't turn up here.
                foreach (var text in table.Nodes().OfType<XText>())
                {
                    var line = ((IXmlLineInfo)text).LineNumber + text.Value.TakeWhile(char.IsWhiteSpace).Count(c => c == '\n');
                    faults.Add($"{file}({line}): \"{text.Value.Trim()}\" stands between the rows");
                }
                // Rows without an id are passed over. "-5" is accepted; "1.0", " 5" and a number
                // too large for an int are not.
                foreach (var id in table.Elements().Select(row => row.Attribute("id")).OfType<XAttribute>())
                    if (!int.TryParse(id.Value, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _))
                        faults.Add($"{file}({((IXmlLineInfo)id).LineNumber}): the id \"{id.Value}\" is no whole number");
            }
            catch (XmlException error)
            {
                faults.Add($"{file}({error.LineNumber}): {error.Message}");
            }
    }

    void LookAtTables()
    {
        Assembly[] homes = [typeof(TableRules).Assembly, typeof(Tables).Assembly];
        // The rules are found by reflection, so a new subclass in either assembly takes part by
        // itself. It must be concrete and have a public constructor without parameters; else
        // CreateInstance throws and the table rules yield one line from Try.
        faults.AddRange(TableCheck.Complaints(homes.SelectMany(home => home.GetTypes())
            .Where(type => type.IsSubclassOf(typeof(TableRules))).Select(type => (TableRules)Activator.CreateInstance(type)!)));
    }

    void LookAtMessageIds()
    {
        var file = Path.Combine(folder, MessageNames.File);
        var known = MessageNames.Script();
        // Line endings are evened out first, so a file that was checked out with other ones
        // doesn't count as old.
        if (File.Exists(file) && File.ReadAllText(file).ReplaceLineEndings("\n") != known) faults.Add($"{MessageNames.File}: is older than the messages; run tools/Messages");
        var names = MessageName().Matches(known).Select(match => match.Value).ToHashSet();
        // Comments are cut out first, so a name that stands only in a comment is no fault. The
        // file of names itself is left out, as it is compared as a whole above.
        foreach (var script in Files("*.lua").Except([MessageNames.File]))
            foreach (Match name in MessageName().Matches(TextCheck.WithoutComments(File.ReadAllText(Path.Combine(folder, script)))))
                if (!names.Contains(name.Value)) faults.Add($"{script}: there is no message {name.Value}");
    }

    void LookAtTriggers()
    {
        // Without both tables there is no map or hero to build, and the step ends without a line
        // of its own. A table that is there but empty makes First throw, which Try reports.
        if (DataListManager.Inst.GetDataList("Dungeon")?.AllData.Keys is not { } dungeons || DataListManager.Inst.GetDataList("HeroCard")?.AllData.Keys is not { } heroes) return;
        Tables.InitBattleLibraries();
        ZoneHost.Inst = new HeadlessHost();
        using DungeonMap map = new(dungeons.First(), 1);
        PlayerChar player = new(1);
        player.SetCurrentMap(map);
        Hero hero = new(player, new HeroInfo { Id = heroes.First() });
        hero.SetCurrentMap(map);
        hero.InitTrigger();
        faults.AddRange(TriggerCheck.Run(map, hero));
    }

    void LookAtTemplates()
    {
        Screen.Window = new NullWindow();
        Setup.NameLayers();
        foreach (var file in Files("*.template"))
        {
            // Set anew for each file, so that a warning that doesn't name its template gets the
            // name put in front. Run puts the old sink back.
            EngineLog.Sink = (level, text) =>
            {
                if (level >= LogLevel.Warning) faults.Add(text.Contains(file, StringComparison.Ordinal) ? text : $"{file}: {text}");
            };
            // Loading is the check, and the result isn't used. The path goes in without its
            // ending: "a/b.template" is loaded as "a/b".
            Resources.Load<SceneObject>(file[..^".template".Length]);
        }
    }

    /// <summary>
    /// Relative paths with "/" in ordinal order, so the faults read the same and in the same order
    /// on different systems.
    /// </summary>
    IEnumerable<string> Files(string pattern) =>
        Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories).Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/')).Order(StringComparer.Ordinal);

    // Behind "^" stands a pattern for several.
    [GeneratedRegex(@"(?<!\^)\bMSG_[A-Z]+_\w+")]
    private static partial Regex MessageName();
}
