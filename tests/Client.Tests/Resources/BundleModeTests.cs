/*
 * Runs the resource loading in bundle mode against small bundles written for each test. The
 * constructor sets the folders, ships the bundles and starts ResManager; the tests then load
 * tables, objects and scenes. Some exist in a bundle and others just in the content folder, so the
 * value or name that comes back tells where it was found.
 */
using System.IO;
using System.Linq;
using System.Text;
using HotFix;

namespace Client.Tests;

public sealed class BundleModeTests : IDisposable
{
    readonly (string Program, string Streaming, string Data) before = (App.ProgramFolder, App.StreamingFolder, App.DataFolder);
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();

    /// <summary>
    /// The order matters: folders first, since Ship asks AssetsUtil for its paths, then the
    /// bundles, and InitResData last, when there is something to read.
    /// </summary>
    public BundleModeTests()
    {
        (App.ProgramFolder, App.StreamingFolder, App.DataFolder, App.ContentFolder) = ("program", folder.Path + "/streaming", folder.Path + "/data", folder.Path + "/content");
        AssetsUtil.Init();
        CFG.assetBundleMode = true;
        new SceneObject("HotFix").Add<AssetBundleUnload>();
        Ship("Assets", ("AssetBundleManifest.manifest", "xml/client_xml.ab:\n"));
        // AllResource leads from a resource to its bundle, and XmlMapping from a table's name to
        // its resource. BuiltIn is in the mapping but not in AllResource, so it has to come from
        // the content folder.
        Ship("xml/client_xml", ("AllResource.xml", Table("AllResource", "bundlePath", ("XML/Client/XmlMapping", "xml/client_xml.ab"), ("XML/Client/Shipped", "xml/client_xml.ab"), ("Hero/Body", "hero.ab"), ("Zone/town", "hero.ab"))),
            ("XML/Client/XmlMapping.xml", Table("XmlMapping", "path", ("Shipped", "XML/Client/Shipped"), ("BuiltIn", "XML/Local/BuiltIn"))), ("XML/Client/Shipped.xml", Table("Shipped", "text", ("word", "青玉"))));
        // These two are shipped without any files in them.
        foreach (var name in (string[])["xml/server_xml", "csv/client_csv"]) Ship(name);
        Ship("hero", ("Hero/Body.template", "object Body"), ("Zone/town.scene", "object Ground"));
        folder.Write("content/XML/Local/BuiltIn.xml", Table("BuiltIn", "text", ("word", "白玉")));
        folder.Write("content/Hero/Old.template", "object Old");
        ResManager.Inst.InitResData();
    }

    public void Dispose()
    {
        // The mode is static like the folders and would otherwise carry over into the next test.
        CFG.assetBundleMode = false;
        world.Dispose();
        folder.Dispose();
        (App.ProgramFolder, App.StreamingFolder, App.DataFolder) = before;
    }

    [Fact]
    public void Tables_read_the_same_from_a_bundle_and_from_the_program()
    {
        Assert.Equal(["青玉", "白玉"], new[] { "Shipped", "BuiltIn" }.Select(static table => DataListManager.Inst.GetData(table, "word")?.GetString("text")));
        Assert.Null(DataListManager.Inst.GetDataList("Nowhere"));
    }

    [Fact]
    public void What_no_bundle_has_comes_from_the_program()
    {
        var body = ResManager.Inst.ResLoad<SceneObject>("Hero/Body")!;
        Assert.Equal(("Body", "Old"), (body.Name, ResManager.Inst.ResLoad<SceneObject>("Hero/Old")!.Name));
        // A second load gives the same object, not another copy.
        Assert.Same(body, ResManager.Inst.ResLoad<SceneObject>("Hero/Body"));
        List<string?> got = [];
        foreach (var path in (string[])["Hero/Body", "Hero/Old", "Hero/None"]) ResManager.Inst.ResLoadAsync(path, typeof(SceneObject), loaded => got.Add(loaded.OrNull()?.Name));
        // No frame runs in between, so the callbacks have come by the time the calls return, in
        // the order asked. A missing resource still calls back, with null.
        Assert.Equal(["Body", "Old", null], got);
        // A scene that is found gives its path with the ending, an unknown one an empty text.
        Assert.Equal(("Zone/town.scene", ""), (ResManager.Inst.ResLoadScene("Zone/town"), ResManager.Inst.ResLoadScene("Zone/none")));
        Assert.Equal(2, ResManager.Inst.ResLoadAll("hero.ab").Length);
    }

    // Tables are mixed in their bundles.
    static void Ship(string bundle, params (string Path, string Text)[] files)
    {
        var path = AssetPath.Resolve(AssetsUtil.GetAssetBundlePath(bundle + ".ab"));
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // A slash in the bundle's name marks it as one of tables, whose bytes are mixed; hero and
        // Assets are written plain.
        BundleWriter.Write(path, [.. files.Select(file => (file.Path, bundle.Contains('/') ? AssetsUtil.MixBytes(Encoding.UTF8.GetBytes(file.Text))! : Encoding.UTF8.GetBytes(file.Text)))], new byte[AssetsUtil.ABOffset]);
    }

    /// <summary>
    /// Rows are numbered from 1. Names and values go in unescaped, so they must not contain quotes,
    /// ampersands or angle brackets.
    /// </summary>
    static string Table(string id, string column, params (string Name, string Value)[] rows) =>
        $"<idspace id=\"{id}\">{string.Concat(rows.Select((row, i) => $"<row id=\"{i + 1}\" name=\"{row.Name}\" {column}=\"{row.Value}\"/>"))}</idspace>";
}
