/*
 * Checks the content checker, which reads a content folder and returns its faults as lines of
 * text. One test wants none in the game's own content. The others write a few broken files into a
 * temporary folder, or copy the game's tables there and spoil one, and look for the line that must
 * result. Lines are compared whole where the checker words them itself, and only by their
 * beginning where the rest is left open.
 */
using System;
using System.IO;
using System.Linq;
using Helpers;
using Runner;

namespace Client.Tests.Runner;

public sealed class ContentCheckTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, true);

    /// <summary>
    /// Reads the real content, so a change to a table, script or template can break it without any
    /// change to code. The test that spoils copied tables builds on it: what is found there comes
    /// from the one replacement.
    /// </summary>
    [Fact]
    public void Nothing_is_wrong_with_the_games_own_content() => Assert.Empty(ContentCheck.Run(Repository.Content));

    [Fact]
    public void Faults_are_named_with_their_place()
    {
        // Both tables are mapped, but the checker has a description only for CueSheet. Secret must
        // be reported for that, not passed over.
        Write("XML/Client/XmlMapping.xml", "<idspace id='XmlMapping'><t id='1' name='CueSheet' path='XML/Client/CueSheet'/><t id='2' name='Secret' path='XML/Client/Secret'/></idspace>");
        Write("XML/Client/CueSheet.xml", "<idspace id='CueSheet'><t id='7' name='UI' Type='loud'/></idspace>");
        // The leftover of a merge is on the third line, and that is the number in brackets. It
        // must be named as such, not just as text in the wrong place.
        Write("XML/Client/Merged.xml", "<idspace id='Merged'>\n<t id='1'/>\n>>>>>>> theirs\n</idspace>");
        Write("XML/Client/Open.xml", "<idspace id='Open'>\n<t id='1'\n</idspace>");
        Write("Lua/Main.lua", "local a = 1\nlocal b = = 2");
        Write("UI/Sign.template", "object Sign\n  NoSuchThing\n");
        var faults = ContentCheck.Run(folder);
        Assert.Contains("Secret: nothing describes this table", faults);
        Assert.Contains("CueSheet 7 Type: \"loud\" is no integer", faults);
        Assert.Contains("XML/Client/Merged.xml(3): \">>>>>>> theirs\" stands between the rows", faults);
        // For the three syntax errors only the place is compared. Scripts give it as ":2:", tables
        // and templates as "(2)".
        Assert.Contains(faults, fault => fault.StartsWith("XML/Client/Open.xml(3): ", StringComparison.Ordinal));
        Assert.Contains(faults, fault => fault.StartsWith("Lua/Main.lua:2: ", StringComparison.Ordinal));
        Assert.Contains(faults, fault => fault.StartsWith("UI/Sign.template(2): ", StringComparison.Ordinal));
    }

    // Each takes away what others ask for.
    [Theory]
    [InlineData("Monster_Text", "<row id=\"1604\"", "Monster 1604 id: \"1604\" has no row in Monster_Text")]
    [InlineData("Task_Text", "<row id=\"6\"", "Task 6 id: \"6\" has no row in Task_Text")]
    [InlineData("Text_Dungeons", "<row name=\"about9103\"", "Task 6 Param: \"9103\" has no row \"about9103\" in Text_Dungeons")]
    [InlineData("DungeonReward", "<row id=\"9102\"", "Task 4 Param: \"9102\" has no row in DungeonReward")]
    [InlineData("GuideBattleHero", "DungeonId=\"9106\"", "Dungeon 9106 id: \"9106\" has no heroes in GuideBattleHero", "DungeonId=\"9105\"")]
    [InlineData("GuideBattleHero", "311:5:2:3000", "GuideBattleHero 11 SoulRing", "311:5:4:3000")]
    [InlineData("Skill", "SoulRingPos=\"3\"", "Skill 6131 SoulRingPos: \"4\" is no place for a ring: there are 3", "SoulRingPos=\"4\"")]
    [InlineData("SkillClientEffect", "<row id=\"6111\"", "SkillClientEffect 6111 Effect: \"shield\" never ends", "<row id=\"6111\" Effect=\"shield\"")]
    [InlineData("Animation", "effect=\"birth\"", "Animation", "effect=\"stun\"")]
    [InlineData("HeroCard", "Skills=\"5001|", "HeroCard 1001 Skills", "Skills=\"5102|5103|7111|7121|5001|")]
    [InlineData("SkillClientEffect", "Anim=\"skill1\"", "SkillClientEffect 5102 Anim: \"leap\" is no movement", "Anim=\"leap\"")]
    [InlineData("Text_Feature", "name=\"cards\"", "Feature cards name: \"cards\" has no row \"cards\" in Text_Feature", "name=\"card\"")]
    [InlineData("TriggerInMonster", "\"7:218\"", "TriggerInMonster 19 HandlerParam_2: \"7:999\" is not in Buff", "\"7:999\"")]
    [InlineData("TriggerInHero", "HandlerParam_1=\"203\"", "TriggerInHero 11 HandlerParam_1: \"999\" is not in Buff", "HandlerParam_1=\"999\"")]
    public void What_screens_ask_for_is_missed(string table, string text, string fault, string instead = "<row ")
    {
        // Copies all tables, because the checks follow references from one to another. Scripts and
        // templates stay behind; faults that come of this do no harm, as only the expected one is
        // looked for.
        foreach (var file in Directory.GetFiles(Path.Combine(Repository.Content, "XML"), "*.xml", SearchOption.AllDirectories)) Write(Path.GetRelativePath(Repository.Content, file), File.ReadAllText(file));
        var path = $"XML/Client/{table}.xml";
        // By default the found text shrinks to "<row ", so the row with id 1604 stays well-formed
        // but loses its id, and whoever refers to it finds nothing. If the text no longer stands
        // in the table, nothing is spoiled and the test fails below.
        Write(path, File.ReadAllText(Path.Combine(folder, path)).Replace(text, instead));
        Assert.Contains(ContentCheck.Run(folder), one => one.StartsWith(fault, StringComparison.Ordinal));
    }

    [Fact]
    public void Numbers_of_messages_are_those_of_the_program()
    {
        // An empty mapping keeps tables out of this test.
        Write("XML/Client/XmlMapping.xml", "<idspace id='XmlMapping'/>");
        // Holds one name that the program does not have and none of those it has, so it must count
        // as outdated.
        Write("Lua/Net/MessageIds.lua", "return { MSG_OLD = 1 }");
        // Two names exist nowhere in the program and have to be reported. The one in the comment
        // must not be, nor MSG_ZGC_MIX_SKILL, which exists.
        Write("Lua/Main.lua", "Ask('MSG_CG_LOGON', {}) -- MSG_CG_OLD\nreturn { MSG_ZGC_MIX_SKILL = 1, MSG_ZGC_MIX_SPELL = 2 }");
        var faults = ContentCheck.Run(folder);
        Assert.Contains("Lua/Net/MessageIds.lua: is older than the messages; run tools/Messages", faults);
        // The last word of each line is the name. Comparing the full list also proves that nothing
        // else was reported.
        Assert.Equal(["MSG_CG_LOGON", "MSG_ZGC_MIX_SPELL"], faults.Where(fault => fault.StartsWith("Lua/Main.lua: there is no message ", StringComparison.Ordinal)).Select(fault => fault.Split(' ')[^1]));
    }

    [Fact]
    public void A_table_that_cannot_be_read_hides_no_other_fault()
    {
        Write("XML/Client/XmlMapping.xml", """
            <idspace id='XmlMapping'><t id='1' name='Text_Inn' path='XML/Client/Text_Inn' localization='true'/><t id='2' name='Text_Bar' path='XML/Client/Text_Bar' localization='true'/>
            <t id='3' name='Text_Pub' path='XML/Client/Text_Pub' localization='true'/><t id='4' name='Text_Den' path='XML/Client/Text_Den' localization='true'/></idspace>
            """);
        // Each table has a fault of its own: Inn an id that is no number, Bar a quote left open in
        // the English file, Pub a key that stands twice, Den a key that the English lacks. The
        // first two cannot be read properly, and the others must be found all the same.
        foreach (var (name, text, english) in new[]
        {
            ("Inn", "<row id='1' text='茶'/>\n<row id='x2' text='汤'/>", "<row id='1' text='tea'/>"), ("Bar", "<row name='a' text='茶'/>", "\n<row name='a text='tea'/>"),
            ("Pub", "<row name='a' text='茶'/>", "<row name='a' text='tea'/><row name='a' text='soup'/>"), ("Den", "<row name='a' text='茶'/>", "<row name='b' text='tea'/>"),
        })
        {
            // The English version lies under XML/l10n_EN_gen at the same path as the first.
            Write($"XML/Client/Text_{name}.xml", $"<idspace id='Text_{name}'>{text}</idspace>");
            Write($"XML/l10n_EN_gen/Client/Text_{name}.xml", $"<idspace id='Text_{name}'>{english}</idspace>");
        }
        var faults = ContentCheck.Run(folder);
        Assert.Contains("XML/Client/Text_Inn.xml(2): the id \"x2\" is no whole number", faults);
        Assert.Contains(faults, fault => fault.StartsWith("XML/l10n_EN_gen/Client/Text_Bar.xml(2): ", StringComparison.Ordinal));
        Assert.Contains("Text_Pub in English a: stands there twice", faults);
        Assert.Contains("Text_Den a: has no English", faults);
        // The four faults must be found by a complete run, not by one that gave up on the way.
        Assert.DoesNotContain(faults, fault => fault.Contains("not all could be looked at"));
    }

    [Fact]
    public void Words_have_keys_and_the_same_places_in_English()
    {
        Write("XML/Client/XmlMapping.xml", "<idspace id='XmlMapping'><t id='1' name='Text_Inn' path='XML/Client/Text_Inn' localization='true'/></idspace>");
        // Each row breaks one rule in the English file below: tea loses its {number}, soup is
        // missing and bed keeps a Chinese character.
        Write("XML/Client/Text_Inn.xml", "<idspace id='Text_Inn'><row name='tea' text='{number} 杯茶'/><row name='soup' text='汤'/><row name='bed' text='床'/></idspace>");
        Write("XML/l10n_EN_gen/Client/Text_Inn.xml", "<idspace id='Text_Inn'><row name='tea' text='some tea'/><row name='bed' text='a 床'/></idspace>");
        // Inn.beer has no row and must be reported. 'Inn.be' is only the beginning of a key put
        // together by the script, and Inn.wine stands in a comment, so neither may be.
        Write("Lua/Main.lua", "local a = { 'Inn.tea', 'Inn.beer', 'Inn.be' .. 'd', '一杯茶' } -- 'Inn.wine'");
        Write("UI/Panel_Inn.template", "object Panel_Inn\n  Label\n    Text: 客栈\n");
        var faults = ContentCheck.Run(folder);
        foreach (var expected in (string[])
        [
            "Text_Inn tea: the English has other placeholders", "Text_Inn soup: has no English", "Text_Inn bed: is not all English", "Lua/Main.lua: there is no text Inn.beer",
            "Lua/Main.lua: '一杯茶' is written into the script", "UI/Panel_Inn.template: \"客栈\" is written into the template",
        ]) Assert.Contains(expected, faults);
        Assert.DoesNotContain(faults, fault => fault.Contains("wine") || fault.EndsWith("Inn.be", StringComparison.Ordinal));
    }

    /// <summary>
    /// Replaces a file that is already there, which the spoiled copies rely on.
    /// </summary>
    void Write(string file, string text)
    {
        var path = Path.Combine(folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
