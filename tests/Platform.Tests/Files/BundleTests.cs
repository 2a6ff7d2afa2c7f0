/*
 * Tests how assets get from disk into the game, from bundles that BundleWriter packs and from
 * loose files through Resources. The test class points App.ContentFolder at a temporary folder and
 * resets FrameLoop, so no test meets the assets of another. Synchronous loads answer at once;
 * asynchronous ones may need frames, which Frames.Until runs. Assets are shared until they are
 * released, so many checks compare identity rather than content.
 */
using System;
using System.IO;
using System.Text;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Graphics;

namespace Platform.Tests.Files;

public sealed class BundleTests : IDisposable
{
    readonly TempFolder folder = new();

    public BundleTests()
    {
        FrameLoop.Reset();
        App.ContentFolder = folder.Path;
    }

    public void Dispose()
    {
        // Some systems delete no open file.
        FrameLoop.Reset();
        folder.Dispose();
    }

    static byte[] Utf8(string text) => Encoding.UTF8.GetBytes(text);

    [Fact]
    public void Assets_come_out_by_their_last_segment_with_or_without_extension()
    {
        var file = Path.Combine(folder.Path, "a.ab");
        // The last argument puts 37 bytes in front of the bundle. Opening it without that offset
        // gives null, opening it with 37 finds the content.
        BundleWriter.Write(file,
        [
            ("Scripts/UI$Panel$Panel_Login.bytes", Utf8("login")), ("Scripts/PBLua$login.pb", [1, 0, 255]),
            ("Hero/Body.template", Utf8("object Body\n")), ("Maps/City.scene", Utf8("object Ground\n")),
        ], new byte[37]);
        using Logged log = new();
        Assert.Null(Bundle.Open(file));
        var bundle = Bundle.Open(file, 37)!;
        Assert.Equal("login", bundle.Load<TextAsset>("UI$Panel$Panel_Login.bytes")!.Text);
        Assert.Equal("login", bundle.Load<TextAsset>("UI$Panel$Panel_Login")!.Text);
        Assert.Equal([1, 0, 255], ((TextAsset)bundle.Load("PBLua$login.pb")!).Bytes);
        // Both spellings lead to one shared object, not to two copies.
        Assert.Same(bundle.Load("PBLua$login"), bundle.Load("PBLua$login.pb"));
        Assert.Equal(["Maps/City.scene"], bundle.ScenePaths);
        var body = (SceneObject)bundle.Load("Body")!;
        bundle.Close(false);
        // Close(false) leaves loaded objects alive, while the bundle itself counts as gone and
        // loads nothing more.
        Assert.True(body && !bundle && bundle.Load("Body") is null);
        Assert.Single(log.Lines);
    }

    [Fact]
    public void A_shader_and_what_it_includes_come_from_open_bundles()
    {
        var file = Path.Combine(folder.Path, "shader.ab");
        BundleWriter.Write(file, [("Shaders/Wave.shader", Utf8("@shader Wave\n@include Water/Foam\n@pass Main\n")), ("Shaders/Water/Foam.glsl", Utf8("uniform float _Foam;"))]);
        Assert.Null(Shader.Find("Wave"));
        Bundle.Open(file);
        // The uniform stands in Foam.glsl alone, so Reads can find it only if the include was
        // resolved within the bundle.
        Assert.True(Shader.Find("Wave")!.Reads("_Foam"));
    }

    [Fact]
    public void A_cut_or_missing_file_is_none_and_named_in_the_log()
    {
        var file = Path.Combine(folder.Path, "cut.ab");
        BundleWriter.Write(file, [("a.txt", new byte[100])]);
        // One missing byte at the end is enough to make the whole file invalid.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^1]);
        using Logged log = new();
        Assert.Null(Bundle.Open(file));
        Assert.Null(Bundle.Open(Path.Combine(folder.Path, "none.ab")));
        Assert.All(log.Lines, line => Assert.Contains(".ab: ", line));
    }

    [Fact]
    public void Dependencies_are_transitive_and_come_before_what_needs_them()
    {
        BundleManifest manifest = new("a: b, c\nb: d\nc: d, a\nd:\n");
        // a needs b, b needs d, so d comes first and then b. c follows, as its d is already
        // listed. It also names a, which closes a circle; that must neither loop nor put a into
        // its own list.
        Assert.Equal(["d", "b", "c"], manifest.AllDependencies("a"));
        Assert.Empty(manifest.AllDependencies("unknown"));
    }

    [Fact]
    public void Built_in_assets_stay_inside_their_folder_and_load_once()
    {
        folder.Write("XML/Local/Res.xml", "<a/>");
        folder.Write("XML/Local/More/B.csv", "b");
        var asset = Resources.Load<TextAsset>("XML/Local/Res")!;
        Assert.Same(asset, Resources.Load<TextAsset>("XML/Local/Res"));
        // A path with ".." is refused, even though this one would lead back to an existing file.
        Assert.Null(Resources.Load<TextAsset>("XML/../XML/Local/Res"));
        Assert.Null(Resources.Load<TextAsset>("XML/Local/Nothing"));
        // LoadAll goes into subfolders as well: B lies in More.
        Assert.Equal(["B", "Res"], Resources.LoadAll("XML/Local", typeof(TextAsset)).ConvertAll(a => a.Name));
        Resources.ReleaseUnused();
        // ReleaseUnused keeps this asset. Release drops it, so the last load makes a new object.
        Assert.Same(asset, Resources.Load<TextAsset>("XML/Local/Res"));
        Resources.Release(asset);
        Assert.NotSame(asset, Resources.Load<TextAsset>("XML/Local/Res"));
    }

    [Fact]
    public void An_asynchronous_load_ends_in_a_later_frame()
    {
        folder.Write("A.txt", "a");
        var request = Resources.LoadAsync("A", typeof(TextAsset));
        Assert.False(request.Done);
        Frames.Until(() => request.Done);
        Assert.Equal("a", ((TextAsset)request.Result!).Text);
        // A is loaded by now, so a second request is done without another frame.
        Assert.True(Resources.LoadAsync("A", typeof(TextAsset)).Done);
        Assert.Null(Resources.LoadAsync("B", typeof(TextAsset)).Result);
    }

    [Fact]
    public void What_was_prepared_is_handed_out_once_and_read_anew_after_its_release()
    {
        folder.Write("A.txt", "a");
        Resources.Prepare("A", typeof(TextAsset));
        // B doesn't exist. Preparing it throws nothing; the later load simply gives null.
        Resources.Prepare("B", typeof(TextAsset));
        var asset = Resources.Load<TextAsset>("A")!;
        Assert.Equal("a", asset.Text);
        Assert.Same(asset, Resources.Load<TextAsset>("A"));
        Assert.Null(Resources.Load<TextAsset>("B"));
        folder.Write("A.txt", "new");
        Resources.Release(asset);
        // After the release the file is read again, and neither the prepared text nor the old
        // asset is used.
        Assert.Equal("new", Resources.Load<TextAsset>("A")!.Text);
    }

    /// <summary>
    /// Carries the number of the thread that unpacked it and notes the thread that constructed it,
    /// so a test can tell the two steps apart.
    /// </summary>
    sealed class Slow(int preparedOn) : EngineObject
    {
        public int PreparedOn => preparedOn;
        public int MadeOn { get; } = Environment.CurrentManagedThreadId;
    }

    [Fact]
    public void What_takes_long_is_unpacked_beside_the_game_and_made_on_its_thread()
    {
        // The first function unpacks and returns its thread as an object; the second makes the
        // asset from that result. Registering the extension lets both folders and bundles find
        // .slow files.
        AssetKinds.Add<Slow, object>(static _ => Environment.CurrentManagedThreadId, static (_, thread) => new((int)thread), null, ".slow");
        folder.Write("A.slow", "");
        folder.Write("B.slow", "");
        var request = Resources.LoadAsync("A", typeof(Slow));
        Frames.Until(() => request.Done);
        var (a, b) = ((Slow)request.Result!, Resources.Load<Slow>("B")!);
        // B was loaded synchronously, so both of its steps ran on this thread. A was made here
        // too, but unpacked on another one.
        Assert.Equal((b.MadeOn, b.MadeOn), (a.MadeOn, b.PreparedOn));
        Assert.NotEqual(a.MadeOn, a.PreparedOn);

        BundleWriter.Write(folder.Path + "/x.ab", [("C.slow", []), ("D.txt", [])]);
        var bundle = Bundle.Open(folder.Path + "/x.ab")!;
        // A text needs no long unpacking, so even an asynchronous load from a bundle is done at
        // once.
        Assert.True(bundle.LoadAsync("D", typeof(TextAsset)).Done);
        request = bundle.LoadAsync("C", typeof(Slow));
        Frames.Until(() => request.Done);
        Assert.NotEqual(b.MadeOn, ((Slow)request.Result!).PreparedOn);
        Assert.Same(request.Result, bundle.LoadAsync("C", typeof(Slow)).Result);
    }
}
