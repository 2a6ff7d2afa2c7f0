/*
 * Checks how Versions decides what to download, keep and delete, and how it reads and writes its
 * record of downloaded files. Words and List turn short texts such as "a1 b2" into files and XML
 * lists. CompareVersions takes the shipped, the offered and the local list and leaves its results
 * in static state, which the tests read back along with the Assets folder and the record on disk.
 * Pack gives each test an empty disk.
 */
using System.Linq;
using HotFix;

namespace Bundles.Tests;

public sealed class VersionTests : IDisposable
{
    readonly Pack pack = new();

    /// <summary>
    /// Worked out at each use, because the folder changes with each new Pack.
    /// </summary>
    static string Assets => AssetsUtil.GetLocalResPath() + "Assets/";
    static string? Record => AssetsUtil.ReadPersistResRes(AssetsUtil.LocalResXml);

    public void Dispose() => pack.Dispose();

    // Each word is an id and its digest, "a1" for instance.
    [Theory]
    [InlineData("a1 b1", "a1 b1", null, "", "")]
    [InlineData("a1 b1", "b2 c1 a1", null, "b2 c1", "")]
    [InlineData("a1 b1", "a1 b2 c1", "b2 c0", "c1", "b2")]
    [InlineData("a1 b1", "a1 b1", "a0 b1", "", "")]
    [InlineData("a1", "a1", "a1 z1", "", "")]
    [InlineData(null, "a1 b1", "a1", "", "a1")]
    public void What_is_new_is_loaded_and_what_is_obsolete_deleted(string? shipped, string offered, string? local, string load, string keep)
    {
        // The file's text is its word, so reading it later tells which version survived. In the
        // third case a is shipped as offered, b2 is already local and stays, and c0 is deleted
        // while c1 is to be loaded. In the last case there is no shipped list, and b1 is not
        // loaded although it is offered.
        foreach (var word in Words(local)) AssetsUtil.WriteFile(Assets + word[0], word);
        Versions.CompareVersions(List(shipped), List(offered), List(local));
        // The expected order is that of the offered list: "b2 c1 a1" gives "b2 c1".
        Assert.Equal(Words(load), Versions.GetDownloadList()!.Select(static entry => entry.ID + entry.Md5));
        Assert.Equal(Words(keep), Versions.GetLocalResVersion()!.Values.Select(static entry => entry.ID + entry.Md5));
        // The folder may be missing if there were no local files. GetFiles promises no order,
        // hence the sorting.
        Assert.Equal(Words(keep), Directory.Exists(Assets) ? Directory.GetFiles(Assets).Order().Select(File.ReadAllText) : []);
        // A record exists exactly when something is kept.
        Assert.Equal(keep == "", Record == null);
        Assert.Equal(keep != "", Versions.IsDownloadBundle(keep == "" ? "a" : keep[..1]));
        Versions.ValidateDownloadBundle();
        Assert.Empty(pack.Log.Faults);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("<html>Welcome to our hotel</html>")]
    [InlineData("""<idspace id="Res" Version="1"><class name="b" """)]
    [InlineData("""<idspace id="ServerList"><row id="1" /></idspace>""")]
    public void A_text_that_is_no_whole_list_costs_no_download(string? offered)
    {
        // An offered text read as an empty list would make this file obsolete and delete it, as
        // the comparison does with z above.
        AssetsUtil.WriteFile(Assets + "a", "a1");
        Versions.CompareVersions(List("a0"), offered, List("a1"));
        Assert.True(File.Exists(Assets + "a") && Versions.IsDownloadBundle("a") && Versions.GetDownloadList()!.Count == 0);
    }

    [Fact]
    public void Ids_that_lead_out_of_the_folder_are_passed_over()
    {
        var list = Versions.ParserResVersionList("""
            <idspace id="Res"><class name="../x" Md5="1" /><class name="/x" /><class name="C:x" /><class Md5="1" /><class name="ui/a" Md5="1" Size="x" /><class name="ui/a" Md5="2" /></idspace>
            """)!;
        // Five of the six entries are passed over: three paths that lead outside, one without a
        // name and the second ui/a. The first ui/a wins, and its unreadable size becomes 0.
        Assert.Equal([("ui/a", "1", 0)], list.Values.Select(static entry => (entry.ID, entry.Md5, entry.Size)));
        Assert.Equal(5, pack.Log.Faults.Count);
    }

    [Fact]
    public void A_file_that_is_not_what_was_recorded_counts_as_none_whatever_its_date()
    {
        var old = AssetsUtil.GetMd5("old"u8.ToArray());
        foreach (var id in (string[])["a", "b"]) AssetsUtil.WriteFile(Assets + id, "old");
        // "gone" has a digest but no file on disk.
        Versions.localResVersion = new() { ["a"] = new() { ID = "a", Md5 = old }, ["b"] = new() { ID = "b", Md5 = old }, ["gone"] = new() { ID = "gone", Md5 = old } };
        Versions.WriteLocalRes();
        AssetsUtil.WriteFile(Assets + "b", "new");
        // The new text is as long as the old one and now has a date before the record's, so
        // neither length nor date gives the change away. The digest has to.
        File.SetLastWriteTimeUtc(Assets + "b", DateTime.UnixEpoch);
        Assert.Equal(["a"], Versions.ParserResVersionList(Versions.ReadLocalRes())!.Keys);
    }

    [Fact]
    public void A_whole_file_is_there_although_no_record_says_so()
    {
        foreach (var id in (string[])["a", "b"]) AssetsUtil.WriteFile(Assets + id, "whole");
        var offered = $"""<idspace id="Res"><class name="a" Md5="{AssetsUtil.GetMd5("whole"u8.ToArray())}" /><class name="b" Md5="B1" /></idspace>""";
        // The shipped list is empty, not null, since without one nothing would be put up for
        // download. With no local list, a is recognized by the digest of its file.
        Versions.CompareVersions(List(""), offered, null);
        Assert.Equal(["b"], Versions.GetDownloadList()!.Select(static entry => entry.ID));
        Assert.True(Versions.IsDownloadBundle("a") && !Versions.IsDownloadBundle("b"));
        Assert.Equal(["a"], Versions.ParserResVersionList(Record)!.Keys);
    }

    [Fact]
    public void The_record_reads_back_and_a_disk_that_refuses_it_costs_a_line()
    {
        Versions.localResVersion = new() { ["a"] = new() { ID = "a", Md5 = "A1", Size = 7 } };
        Versions.WriteLocalRes();
        Assert.Equal("<idspace id=\"DownloadRes\">\n\t<class name=\"a\" Md5=\"A1\" />\n</idspace>\n", Record);
        // The record leaves out the size, so 7 comes back as 0.
        Assert.Equal(0, Versions.ParserResVersionList(Record)!["a"].Size);
        // Removes the record file, since a folder of the same name can't be created while it
        // exists. That folder then makes the write fail, which must end in one logged line and no
        // exception.
        AssetsUtil.CleanDownResOnQuit();
        Directory.CreateDirectory(AssetsUtil.GetLocalResPath() + AssetsUtil.LocalResXml);
        Versions.WriteLocalRes();
        Assert.Single(pack.Log.Faults);
    }

    static string[] Words(string? text) => (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Null stays null and means no list at all, while "" becomes a list without entries.
    /// </summary>
    static string? List(string? words) => words == null ? null
        : $"<idspace id=\"Res\" Version=\"1\">{string.Concat(Words(words).Select(static word => $"<class name=\"{word[0]}\" Md5=\"{word[1]}\" Size=\"1\" />"))}</idspace>\n";
}
