/*
 * Packs the content into bundles and checks that the client can live on them: that a resource
 * loads with the bundles it names, that names don't clash, and that updates survive being killed
 * and fetch only what changed. Pack.Make fills the pack folder, and the tests either move its
 * output to where the client looks or serve it over a local WebServer. App's folders are static,
 * so they are remembered before a test and put back after it.
 */
using System.Collections.Concurrent;
using System.IO;
using System.Linq;
using System.Text.Json;
using Helpers;
using HomeServer;
using HotFix;
using Packer;
using Runner;

namespace Client.Tests;

public sealed class PackTests : IDisposable
{
    readonly (string Streaming, string Data) before = (App.StreamingFolder, App.DataFolder);
    readonly TempFolder folder = new();
    readonly PackFolder pack;

    public PackTests() => pack = new(folder.Path + "/pack");

    public void Dispose()
    {
        // The world is cleared before its folder is deleted, and the old paths come back last.
        new EmptyWorld().Dispose();
        folder.Dispose();
        (App.StreamingFolder, App.DataFolder) = before;
    }

    [Fact]
    public void Every_resource_needs_only_the_bundles_that_it_names()
    {
        Pack.Make(EmptyWorld.Content, folder.Path + "/pack");
        using EmptyWorld world = new();
        // Only fonts stay with the program.
        folder.Write("content/XML/Local/none.txt", "");
        // The content folder now holds no more than the fonts and one empty text, so other
        // resources have to come from bundles. The write above has also made the folder that this
        // move needs.
        Directory.Move(pack.Start + "/Fonts", folder.Path + "/content/Fonts");
        (App.ContentFolder, App.StreamingFolder, App.DataFolder) = (folder.Path + "/content", folder.Path, folder.Path + "/data");
        AssetsUtil.Init();
        // Takes the place of a download: what the server would offer lies where fetched files
        // belong. Single fails if the pack holds more than one such folder.
        Directory.Move(Directory.GetDirectories(pack.Server).Single(), folder.Path + "/LocalRes");
        Setup.Prepare(fromBundles: true);
        var unload = new SceneObject("HotFix").Add<AssetBundleUnload>();
        using Logged log = new();
        ResManager.Inst.InitResData();
        ResManager.Inst.LoadBaseAssetBundle();
        var all = DataListManager.Inst.GetDataList("AllResource")!.AllData.Values.Select(static row => (row.Name, Bundle: row.GetString("bundlePath"))).ToList();
        // Without this an empty table would pass, as the loops below would have nothing to check.
        Assert.True(all.Count > 300);
        foreach (var bundle in all.GroupBy(static row => row.Bundle))
        {
            foreach (var (name, _) in bundle) Assert.True(AssetBundleManager.ResLoad(name), $"{name} in {bundle.Key} can't be loaded");
            // Clears the bundles away between the groups, so that a missing dependency can't hide
            // behind a bundle that an earlier group has loaded.
            for (var i = 0; i < 9; i++) unload.Check();
            unload.Unload();
        }
        foreach (var (name, thing) in DataListManager.Inst.GetDataList("Thing")!.AllData.Select(static row => (row.Value.Name, row.Value.GetString("picture"))))
            Assert.True(ResManager.Inst.ResLoad<Sprite>(thing), $"{name} has no picture {thing}");
        Assert.Empty(log.Faults);
        // Takes the client out of bundle mode again, which would otherwise stay on for later
        // tests.
        Setup.Prepare();
    }

    [Fact]
    public void Files_that_end_alike_come_into_different_bundles()
    {
        // Three pairs: the same name in two effect folders, the same name in two top folders, and
        // a sheet with its picture. The first two must be parted, while the third belongs
        // together.
        string[] files = ["Effect/a/Fire.txt", "Effect/b/Fire.txt", "Scene/x.scene", "Zone/x.scene", "UI/Fire.sheet", "UI/Fire.png"];
        foreach (var file in files) folder.Write("content/" + file, "");
        folder.Write("content/XML/Local/none.txt", "");
        Pack.Make(folder.Path + "/content", folder.Path + "/pack");
        // The serializer passes over fields unless told otherwise, and the manifest would come out
        // empty.
        var made = JsonSerializer.Deserialize<AssetsManifest>(File.ReadAllText(folder.Path + "/pack/Manifest.asset"), new JsonSerializerOptions { IncludeFields = true })!;
        // The manifest keeps folders in a list of their own and an index in each asset; together
        // they give back the path. A path listed twice would throw here.
        var bundles = made.assets.ToDictionary(asset => $"{made.dirs[asset.dir]}/{asset.name}", static asset => asset.bundle);
        Assert.NotEqual(bundles[files[0]], bundles[files[1]]);
        Assert.NotEqual(bundles[files[2]], bundles[files[3]]);
        Assert.Equal(bundles[files[4]], bundles[files[5]]);
    }

    [Fact]
    public void Whoever_is_killed_during_an_update_goes_on_with_it()
    {
        Pack.Make(EmptyWorld.Content, folder.Path + "/pack");
        // Each start is a process of its own that can really be killed, and the fixed seed keeps
        // the choices of the soak the same.
        UpdateSoak soak = new(pack, folder.Path + "/soak", static folder => SoakUpdateCommand.Start(Path.Combine(AppContext.BaseDirectory, "Game.dll"), folder), seed: 3);
        soak.Run(10);
        Assert.Empty(soak.Faults);
        // Without a single kill the run would have proved nothing.
        Assert.NotEqual(0, soak.Killed);
    }

    [Fact]
    public void The_small_program_fetches_the_game_and_then_only_what_changed()
    {
        // Works on a copy, because a picture is changed further down.
        foreach (var file in Directory.EnumerateFiles(EmptyWorld.Content, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(folder.Path, "content", Path.GetRelativePath(EmptyWorld.Content, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        // The server may answer on other threads than the test's, hence the concurrent queue. Only
        // requests for bundles are noted.
        ConcurrentQueue<string> asked = [];
        FolderPages pages = new(pack.Server);
        using var server = new WebServer(false, 0, request =>
        {
            var path = request.Path.Value!;
            if (path.Contains("/Assets_")) asked.Enqueue(path);
            return path == "/ServerList.xml" ? WebReply.Text("") : pages.Answer(request);
        }).Start();

        var first = Start(static _ => { });
        // With an empty data folder each packed file is fetched, and none twice.
        Assert.Equal(first.Files, asked.Count);
        asked.Clear();
        using Logged plain = new();
        Screen.Window = new NullWindow();
        // The same route without bundles gives the faults that the run with bundles may have too.
        using (ClientRun run = new(EmptyWorld.Content, folder.Path + "/plain")) ClientRunTests.Lead(run);
        // The tuple is worked out from left to right, so the count is read after the start.
        // Unchanged content must give an equal pack and no request for a bundle.
        Assert.Equal((first, 0), (Start(ClientRunTests.Lead, plain.Faults), asked.Count));
        var picture = folder.Path + "/content/UIAtlas/camp.png";
        // One more byte at the end makes the picture a different file: the version goes up by one
        // and a single bundle is fetched.
        File.WriteAllBytes(picture, [.. File.ReadAllBytes(picture), 0]);
        Assert.Equal((first.Version + 1, 1), (Start(static _ => { }).Version, asked.Count));

        // What goes wrong without bundles may do so with them.
        Pack Start(Action<ClientRun> play, params IEnumerable<string> faults)
        {
            var made = Pack.Make(folder.Path + "/content", folder.Path + "/pack");
            pack.Tell($"http://127.0.0.1:{server.Port}/", $"http://127.0.0.1:{server.Port}/");
            using Logged log = new();
            Screen.Window = new NullWindow();
            using ClientRun run = new(pack, folder.Path + "/data");
            Patience.Until(static () => Scenes.Active.Name == "Title", () => run.Step(.02f));
            play(run);
            Assert.Equal(faults, log.Faults);
            return made;
        }
    }
}
