/*
 * Runs GameDownLoader against a small HTTP server on the same machine. Serve answers on a pool
 * thread from the files dictionary and notes each path in asked, while the test's own thread
 * drives the loader through Frames.Until. The loader's callbacks fill told with "done" or the name
 * of an error, and loaded and total with the progress. A test sets out its files, calls Start,
 * steps frames until told or Versions changes, and then looks at the disk and the record.
 */
using System.Collections.Concurrent;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading.Tasks;
using HotFix;

namespace Bundles.Tests;

public sealed class DownloadTests : IDisposable
{
    readonly Pack pack = new();
    readonly HttpListener listener = new();
    readonly string url;
    /// <summary>
    /// Concurrent, like files below, because the server's thread and the test's thread both use it.
    /// </summary>
    readonly ConcurrentQueue<string> asked = [];
    readonly ConcurrentDictionary<string, string> files = [];
    readonly GameDownLoader loader;
    readonly List<string> told = [];
    int loaded, total;

    public DownloadTests()
    {
        using TcpListener probe = new(IPAddress.Loopback, 0);
        // Port 0 lets the system pick a free port. The probe has to let go of it before the HTTP
        // listener can take it.
        probe.Start();
        url = $"http://localhost:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        probe.Stop();
        listener.Prefixes.Add(url);
        listener.Start();
        Task.Run(Serve);
        loader = new SceneObject("HotFix").Add<GameDownLoader>();
        loader.Clear();
        // The version becomes part of the requested path, hence "Assets_7" in the keys of files.
        loader.SetCurResVersion("7");
        loader.FreeDiskSpace = static () => 1;
        // Versions is static, so entries from an earlier test would otherwise count as downloaded
        // here.
        Versions.localResVersion = [];
    }

    public void Dispose()
    {
        pack.Dispose();
        listener.Close();
    }

    async Task Serve()
    {
        while (true)
        {
            HttpListenerContext c;
            // Closing the listener in Dispose makes this wait throw, which is how the endless loop
            // ends.
            try { c = await listener.GetContextAsync(); }
            catch (Exception) { return; }
            // Drops the leading slash, so "/a/Assets_7/x" matches the key "a/Assets_7/x".
            var path = c.Request.RawUrl![1..];
            asked.Enqueue(path);
            // "silent" announces more than it sends.
            var bytes = Encoding.UTF8.GetBytes(files.GetValueOrDefault(path, ""));
            // A path that is not in files gives an empty text and so a 404. A file with an empty
            // text would do the same.
            c.Response.StatusCode = bytes.Length == 0 ? 404 : 200;
            c.Response.ContentLength64 = bytes.Length + (path.EndsWith("silent") ? 1 : 0);
            await c.Response.OutputStream.WriteAsync(bytes);
            await c.Response.OutputStream.FlushAsync();
            // Left open with one byte missing, 4 of 5 for "half", the response keeps the client
            // waiting. "silent2" does not end in "silent" and is served normally.
            if (!path.EndsWith("silent")) c.Response.Close();
        }
    }

    [Fact]
    public void What_arrives_whole_is_kept_and_recorded()
    {
        files["a/Assets_7/x"] = "bytes of x";
        files["a/Assets_7/ui/y"] = "bytes of y";
        files["a/Assets_7/z"] = "changed on its way";
        // The size of the second is wrong, the digest of the third.
        Start("a/", Entry("x", "bytes of x", 10), Entry("ui/y", "bytes of y", 99), Entry("z", "bytes of z", 10));
        // A second queue is refused while the first is still running.
        Assert.False(loader.AddTaskQueue(GameDownLoader.Type.WWW, [], url, null, null, null));
        Frames.Until(() => told.Count > 0);
        // 10 + 99 + 10 = 119: progress adds up the sizes in the list, not the bytes received, and
        // the queue ends as done although z was rejected.
        Assert.Equal(("done", 119, 119), (told.Single(), loaded, total));
        // The digest decides. A wrong size does not keep ui/y out, while z with its wrong digest
        // is neither recorded nor left on disk.
        Assert.Equal(["x", "ui/y"], Versions.ParserResVersionList(AssetsUtil.ReadPersistResRes("DownloadRes.xml"))!.Keys);
        Assert.Equal("bytes of y", File.ReadAllText(AssetsUtil.GetLocalResPath() + "Assets/ui/y"));
        Assert.False(File.Exists(AssetsUtil.GetLocalResPath() + "Assets/z"));
        Assert.Single(pack.Log.Faults);
    }

    [Fact]
    public void What_fails_is_tried_again_also_elsewhere_until_somebody_must_decide()
    {
        Start("a/", Entry("x", "bytes of x", 10));
        // No frame has been stepped since Start, so the backup is known before the loader can act
        // on a failure.
        loader.SetDownloadUrlBackup(url + "b/");
        Frames.Until(() => told.Count > 0);
        Assert.Equal(["DownloadFileError"], told);
        // Nothing is served yet, so each request gets a 404: three tries at the main address,
        // three at the backup, and then one message.
        Assert.Equal(["a/", "a/", "a/", "b/", "b/", "b/"], asked.Select(static path => path[..2]));
        files["a/Assets_7/x"] = "bytes of x";
        loader.RetryTask();
        Frames.Until(() => told.Count > 1);
        Assert.Equal(("done", true), (told[1], Versions.IsDownloadBundle("x")));
    }

    [Fact]
    public void A_silent_line_counts_as_failed_and_the_backup_may_have_it()
    {
        // Shortens the wait for a line that sends nothing more, so that the test takes little
        // time.
        loader.Silence = .05f;
        files["a/Assets_7/silent"] = "half";
        files["b/Assets_7/silent2"] = "whole";
        Start("a/", Entry("silent", "half", 5), Entry("silent2", "whole", 5));
        loader.SetDownloadUrlBackup(url + "b/");
        Frames.Until(() => told.Count > 0);
        // The backup holds silent2 alone. The first entry fails there as well, with a 404.
        Assert.Equal((false, true), (Versions.IsDownloadBundle("silent"), Versions.IsDownloadBundle("silent2")));
    }

    [Fact]
    public void Without_room_or_over_an_open_line_nothing_is_fetched()
    {
        // 2 << 20 is 2097152 bytes, too much for the free space of 1 set in the constructor. The
        // message comes before any frame is stepped.
        Start("a/", Entry("x", "bytes of x", 2 << 20));
        Assert.Equal(["CapacityNotEnough"], told);
        // Clears the stopped queue, so that the next one starts afresh.
        loader.Clear();
        loader.AddTaskQueue(GameDownLoader.Type.WWW, [Entry("x", "", 1)], "http://192.0.2.1/", null, null, told.Add);
        Frames.Until(() => told.Count > 1);
        Assert.Empty(asked);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Quitting_midway_records_what_is_there_unless_all_is_to_be_checked_anew(bool isRepair)
    {
        files["a/Assets_7/x"] = "bytes of x";
        files["a/Assets_7/silent"] = "half";
        Start("a/", Entry("x", "bytes of x", 10), Entry("silent", "half", 5));
        Frames.Until(() => Versions.IsDownloadBundle("x"));
        // The silent entry still holds the queue open, so x is on disk but not yet in the record.
        // Quitting has to write it.
        Assert.Null(AssetsUtil.ReadPersistResRes("DownloadRes.xml"));
        AssetsUtil.IsCleanResOnQuit = isRepair;
        App.End();
        Assert.Equal(isRepair, AssetsUtil.ReadPersistResRes("DownloadRes.xml") == null);
    }

    /// <summary>
    /// Digest and size are given separately, so that a test can make either of them disagree with
    /// what the server sends.
    /// </summary>
    static VersionAssetData Entry(string id, string text, int size) => new() { ID = id, Md5 = AssetsUtil.GetMd5(Encoding.UTF8.GetBytes(text)), Size = size };

    void Start(string root, params VersionAssetData[] entries) =>
        Assert.True(loader.AddTaskQueue(GameDownLoader.Type.WWW, [.. entries], url + root, () => told.Add("done"), (now, all) => (loaded, total) = (now, all), told.Add));
}
