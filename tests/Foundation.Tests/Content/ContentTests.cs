using System;
using System.IO;
using System.Linq;
using DataProperty;
using Foundation.Tests.Models;

namespace Foundation.Tests.Content;

public class ContentTests : ModelTestBase
{
    static string Root
    {
        get
        {
            var folder = AppContext.BaseDirectory;
            while (!File.Exists(Path.Combine(folder, "Game.slnx")))
                folder = Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("Game.slnx");
            return Path.Combine(folder, "content");
        }
    }

    [Fact]
    public void Every_table_loads_and_every_cell_and_reference_holds()
    {
        new ContentFolder(Root).ServeTables();
        var names = DataListManager.Inst.GetDataList("XmlMapping")!.AllData.Values.Select(row => row.Name).ToList();
        var missing = names.Where(name => DataListManager.Inst.GetDataList(name) == null).Select(name => name + " does not load");
        var complaints = Columns.All.SelectMany(table => TableCheck.Complaints(table.Key, table.Value));
        var all = missing.Concat(complaints).Concat(Log).ToList();
        Assert.True(all.Count == 0, string.Join('\n', all));
    }

    [Fact]
    public void Every_sound_is_a_cue_of_its_sheet()
    {
        new ContentFolder(Root).ServeTables();
        var sheets = DataListManager.Inst.GetDataList("CueSheet")!;
        var silent = DataListManager.Inst.GetDataList("Sound")!.AllData.Values.Where(sound =>
        {
            var cues = File.ReadLines(Path.Combine(Root, "Sound", sheets.Get(sound.GetInt("CueSheetID"))!.Name + ".acb"));
            return !cues.Any(cue => cue.StartsWith(sound.GetString("path") + ":", StringComparison.Ordinal));
        });
        Assert.Empty(silent.Select(sound => sound.Name));
    }

    [Fact]
    public void Broken_cells_and_references_are_found()
    {
        Load("Domain", "<d id='1' TargetType='1' EventType='1' EventParam='7'/><d id='2' TargetType='x' EventType='0' EventParam='0' Evnt='1'/>");
        Load("Buff", "<b id='8'/>");
        Assert.Equal(
            [
                "Domain 1 EventParam: \"7\" is not in Buff",
                "Domain 2 Evnt: nothing reads this column",
                "Domain 2 TargetType: \"x\" is no integer",
            ],
            TableCheck.Complaints("Domain", Columns.All["Domain"]));
    }

    [Fact]
    public void A_path_never_leaves_the_folder()
    {
        var content = new ContentFolder(Path.Combine(Root, "XML"));
        Assert.NotNull(content.Bytes("Client/Zone"));
        Assert.Null(content.Bytes("../Grid/field"));
        Assert.Null(content.Bytes(Path.Combine(Root, "Grid/field")));
        Assert.Null(content.Bytes("Client/No"));
    }
}
