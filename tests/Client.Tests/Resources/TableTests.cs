/*
 * Checks the two ways in which tables are loaded on a development machine. InitConfigFromLocal
 * takes those beside the program, the English ones before the others, and fills gaps from
 * Bin/Data; PCDebugLoadConfig then lets Bin/Data replace what is there.
 */
namespace Client.Tests;

public sealed class TableTests
{
    [Fact]
    public void Development_tables_fill_the_gaps_or_replace_all()
    {
        using EmptyWorld world = new();
        using TempFolder folder = new();
        var before = App.ProgramFolder;
        // Two folders deep, because Bin/Data is looked for two levels above the program.
        App.ProgramFolder = folder.Path + "/a/b";
        folder.Write("a/b/Resources/XML/l10n_EN_gen/deep/Words.xml", Table("Words", "hello"));
        folder.Write("a/b/Resources/XML/Client/Words.xml", Table("Words", "你好"));
        folder.Write("Bin/Data/XML/Words.xml", Table("Words", "server"));
        // The first line names the table, the second the columns and the third their types; rows
        // follow.
        folder.Write("Bin/Data/CSV/Rows.csv", "id,Rows\nid,name,text\nint,string,string\n1,a,row\n");
        LocalizationUtil.SetLocalizationType(LocalizationType.EN);
        ResManager.Inst.InitConfigFromLocal();
        Assert.Equal(("hello", "row"), (Text("Words"), Text("Rows")));
        ResManager.Inst.PCDebugLoadConfig();
        Assert.Equal("server", Text("Words"));
        // Language and program folder are static, so both are put back for the tests that follow.
        LocalizationUtil.SetLocalizationType(LocalizationType.CN);
        App.ProgramFolder = before;
    }

    static string Table(string name, string text) => $"""<idspace id="{name}"><row id="1" name="a" text="{text}"/></idspace>""";
    static string? Text(string table) => DataListManager.Inst.GetData(table, 1)?.GetString("text");
}
