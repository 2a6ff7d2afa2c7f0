/*
 * Checks how AssetBundleManager opens, shares and closes bundles, using real bundle files in a
 * temporary folder. The constructor ships a manifest and a handful of bundles through Pack, then
 * initializes the manager and gives it the table that leads from asset paths to bundles. The tests
 * load by path or by bundle name and ask the cache through IsOpen what is open. Closing is driven
 * by hand through Check and Unload, or by stepping the frame loop, on the AssetBundleUnload
 * component made beside the pack.
 */
using System.Linq;
using HotFix;

namespace Bundles.Tests;

public sealed class CacheTests : IDisposable
{
    /// <summary>
    /// Must stand before the unload field: initializers run in textual order, and the pack's
    /// constructor resets the frame loop in which the component is to live.
    /// </summary>
    readonly Pack pack = new();
    readonly AssetBundleUnload unload = new SceneObject("HotFix").Add<AssetBundleUnload>();

    public CacheTests()
    {
        // Hero and twin need each other, so loading has to cope with a circle. Broken needs a
        // bundle that is not shipped.
        pack.Ship("Assets.ab", ("AssetBundleManifest.manifest", "hero.ab: base.ab, twin.ab\ntwin.ab: hero.ab\nbase.ab:\nlone.ab:\nui/atlas/a.ab:\nbroken.ab: missing.ab\n"));
        pack.Ship("hero.ab", "Hero/Body.txt", "Hero/Body.template", "Maps/City.scene");
        foreach (var name in (string[])["base", "twin", "lone", "ui/atlas/a", "broken"]) pack.Ship(name + ".ab", name + "/File.txt");
        AssetBundleManager.Initialize();
        // Row 2 has no folder, and row 3 differs from the shipped scene in folder and in case. Row
        // 4 names a bundle without a file.
        AssetBundleManager.InitAllResources($"<idspace id=\"AllResource\">{Row(1, "Hero/Body", "hero")}{Row(2, "File", "lone")}{Row(3, "Zone/city", "hero")}{Row(4, "Gone/File", "missing")}</idspace>");

        static string Row(int id, string path, string bundle) => $"<row id=\"{id}\" name=\"{path}\" bundlePath=\"{bundle}.ab\"/>";
    }

    public void Dispose() => pack.Dispose();

    [Fact]
    public void A_path_leads_to_its_bundle_and_all_that_this_needs()
    {
        Assert.Equal("Hero/Body.txt", (AssetBundleManager.ResLoad("Hero/Body", typeof(TextAsset)) as TextAsset)!.Text);
        // Hero brings base and twin along, while lone stays closed. Where keeps the order of the
        // array, so the expected names stand in that order.
        Assert.Equal(["base.ab", "hero.ab", "twin.ab"], new[] { "base.ab", "hero.ab", "twin.ab", "lone.ab" }.Where(IsOpen));
        Assert.Equal(("lone/File.txt", "Maps/City.scene", ""), (((TextAsset)AssetBundleManager.ResLoad("File")!).Text, AssetBundleManager.ResLoadScene("Zone/city"), AssetBundleManager.ResLoadScene("Zone/none")));
        // The first path has no row, the second has a row whose bundle is absent. Both end in
        // null, not in an exception.
        Assert.True(AssetBundleManager.ResLoad("Hero/None") is null && AssetBundleManager.ResLoad("Gone/File") is null);
        Assert.NotNull(AssetBundleManager.LoadBundle("broken.ab"));
    }

    [Fact]
    public void Whoever_waits_for_a_bundle_gets_the_same_one_also_when_another_opens_it_at_once()
    {
        // It counts frames, and many can pass while a file is read.
        unload.SetWork(false);
        List<HotFix.Bundles?> got = [];
        var request = AssetBundleManager.LoadBundleAsync("lone.ab", got.Add);
        Assert.Same(request, AssetBundleManager.LoadBundleAsync("lone.ab", got.Add));
        var now = AssetBundleManager.LoadBundle("lone.ab");
        Frames.Until(() => got.Count == 2);
        // Null instead of a request says that the bundle is already open and there is nothing to
        // wait for.
        Assert.Null(AssetBundleManager.LoadBundleAsync("lone.ab", got.Add));
        Assert.All(got, bundle => Assert.Same(now, bundle));
        Assert.Single(Bundle.All);
        EngineObject? body = null;
        AssetBundleManager.ResLoadAsync("Hero/Body", typeof(SceneObject), loaded => body = loaded);
        Frames.Until(() => body != null);
        Assert.True(body is SceneObject && IsOpen("base.ab"));
        AssetBundleManager.ResLoadAsync("Hero/None", loaded => body = loaded);
        // No frame has passed since the call and body held an object before, so the callback
        // itself must have brought the null at once.
        Assert.Null(body);
    }

    [Fact]
    public void Idle_bundles_are_closed_and_those_that_are_needed_or_shared_later_or_never()
    {
        var file = (TextAsset)AssetBundleManager.ResLoad("File")!;
        AssetBundleManager.LoadBundle("hero.ab");
        // This cache type keeps the bundle open through both rounds of ageing below, though nobody
        // asks for it again.
        AssetBundleManager.LoadBundle("ui/atlas/a.ab")!.SetCacheType(CacheType.DEPENDENCIES);
        Assert.Empty(pack.Log.Faults);
        Age(4);
        // The twin needs the hero as well.
        Assert.Equal([false, true, true, true], new[] { "lone.ab", "hero.ab", "base.ab", "ui/atlas/a.ab" }.Select(IsOpen));
        // The asset was loaded before its bundle closed and must outlive it.
        Assert.Equal("lone/File.txt", file.Text);
        Age(4);
        Assert.Equal([false, false, true], new[] { "hero.ab", "base.ab", "ui/atlas/a.ab" }.Select(IsOpen));
        Assert.NotNull(AssetBundleManager.ResLoad("File"));
    }

    [Fact]
    public void Asking_saves_a_bundle_that_is_about_to_be_closed()
    {
        AssetBundleManager.LoadBundle("lone.ab");
        for (var i = 0; i < 4; i++) unload.Check();
        // Four checks made the bundle ripe for closing. This request comes between them and
        // Unload, and must take it off the list.
        AssetBundleManager.ResLoad("File");
        unload.Unload();
        Assert.True(IsOpen("lone.ab"));
        for (var i = 0; i < 3 * AssetBundleUnload.UNLOAD_BUNDLE_INTERVAL; i++) FrameLoop.Step(.01f);
        Assert.False(IsOpen("lone.ab"));
    }

    static bool IsOpen(string name) => AssetBundleManager.LoadBundleFromCache(name) != null;

    void Age(int rounds)
    {
        for (var i = 0; i < rounds; i++) unload.Check();
        unload.Unload();
    }
}
