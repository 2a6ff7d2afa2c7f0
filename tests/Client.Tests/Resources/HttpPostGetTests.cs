/*
 * Runs the HTTP manager against a real listener on the loopback address, with a temporary folder
 * as its disk cache. The constructor parses two configuration tables before it takes the manager's
 * instance, then lays down three pictures whose width equals their name, so that a width tells
 * which picture arrived. Fetch lets frames run until the callback has delivered, and server.Asked
 * shows which requests really left the client. Whatever is missing there must have come from
 * memory or disk.
 */
using System.IO;
using System.Linq;
using System.Text;
using ServerShared;

namespace Client.Tests;

public sealed class HttpPostGetTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();
    readonly PictureServer server = new();
    readonly Logged log = new();
    readonly HttpPostGetManager http;

    public HttpPostGetTests()
    {
        // This token is the second half of what gets signed: uid "7" followed by "secret" gives
        // the text whose MD5 the signature test expects.
        DataListManager.Inst.Parse("", """<idspace id="SpaceConfig"><row id="1" token="secret"/></idspace>""");
        // Two pictures fit into memory and stay there for 60 seconds. The clock steps and the
        // third picture in the tests are chosen to pass just these limits.
        DataListManager.Inst.Parse("", """<idspace id="GameConfig"><row id="1" name="PlayerPhotoSaveCount" default="2"/><row id="2" name="PlayerPhotoSaveTime" default="60"/></idspace>""");
        http = HttpPostGetManager.Inst;
        foreach (var i in (int[])[1, 2, 3]) server.Files[$"{i}"] = Picture(i);
    }

    public void Dispose()
    {
        LocalClock.Release();
        log.Dispose();
        server.Dispose();
        world.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void A_picture_comes_from_the_server_then_from_memory_and_after_the_sweep_from_disk()
    {
        LocalClock.Hold(new(2030, 1, 1));
        var first = Fetch("1");
        Assert.Equal(server.Files["1"], File.ReadAllBytes(FileOf("1")));
        Assert.Same(first, Fetch("1"));
        // A picture exactly 60 seconds old survives the sweep. At 121 it is 61 seconds past even
        // its last fetch, so it has to go whichever fetch its age counts from.
        LocalClock.Hold(new DateTime(2030, 1, 1).AddSeconds(60));
        http.ClearTextureDic();
        Assert.Same(first, Fetch("1"));
        LocalClock.Hold(new DateTime(2030, 1, 1).AddSeconds(121));
        http.ClearTextureDic();
        // A new object with the old width, while the server was asked only once: the bytes can
        // only have come from the file.
        Assert.Equal((false, 1), (ReferenceEquals(first, Fetch("1")), Fetch("1")!.Width));
        Assert.Equal(["1"], server.Asked);
    }

    [Fact]
    public void A_full_table_takes_no_more_and_an_old_file_is_fetched_anew()
    {
        Texture? first = Fetch("1"), second = Fetch("2"), third = Fetch("3");
        // The table holds two, so the third picture is a new object each time, read from its file
        // and not asked for again.
        Assert.Equal((true, true, false), (Fetch("1") == first, Fetch("2") == second, Fetch("3") == third));
        // The file is now 100 seconds old and the next fetch allows 99, so the server is asked
        // although memory still holds this picture. Fetches with -1 take a file of any age.
        File.SetLastWriteTimeUtc(FileOf("1"), DateTime.UtcNow.AddSeconds(-100));
        server.Files["1"] = Picture(4);
        Assert.Equal(4, Fetch("1", 99)!.Width);
        // The file is fresh again, so memory answers with the object of the first fetch and no
        // fifth request goes out.
        Assert.Same(first, Fetch("1", 99));
        Assert.Equal(["1", "2", "3", "1"], server.Asked);
    }

    [Fact]
    public void A_broken_file_is_fetched_anew()
    {
        // Text lies where the cached picture would be. It must be found undecodable and be
        // overwritten with the server's bytes.
        folder.Write("1", "no picture");
        Assert.Equal(1, Fetch("1")!.Width);
        Assert.Equal(server.Files["1"], File.ReadAllBytes(FileOf("1")));
    }

    /// <summary>
    /// The first three fail by what the server gives: a 404, a page, a picture 4097 wide. The
    /// others fail by their name, which would lead out of the folder, into a subfolder or to a
    /// drive.
    /// </summary>
    [Theory]
    [InlineData("missing")]
    [InlineData("text")]
    [InlineData("huge")]
    [InlineData("../1")]
    [InlineData("a/1")]
    [InlineData("C:1")]
    public void What_is_no_picture_or_has_no_plain_name_is_neither_shown_nor_kept(string name)
    {
        server.Files["text"] = "<html>"u8.ToArray();
        server.Files["huge"] = Picture(4097);
        http.DownloadImageOrLoadCache(server.Url + name, "", folder.Path, name, _ => Assert.Fail("there is nothing to show"), -1);
        Frames.Until(() => log.Faults.Count > 0);
        // Goes on after the first fault, so that a second one, a late callback or a leftover file
        // would still show.
        Frames.Run(.2f);
        Assert.Single(log.Faults);
        Assert.Empty(Directory.GetFileSystemEntries(folder.Path));
    }

    [Fact]
    public void A_text_comes_whole_or_its_failure_is_told_once()
    {
        server.Files["list"] = Encoding.UTF8.GetBytes("服务器");
        List<string> told = [];
        // The empty and the null address must fail without a request, which is why the server
        // counts two for four calls.
        foreach (var url in (string?[])[server.Url + "list", server.Url + "missing", "", null])
        {
            var before = told.Count;
            http.SendRequestAsync(url, told.Add, () => told.Add("failed"));
            Frames.Until(() => told.Count > before);
        }
        Assert.Equal(["服务器", "failed", "failed", "failed"], told);
        Assert.Equal(2, server.Asked.Count);
    }

    [Fact]
    public void Uploads_and_signed_files_prove_who_asks_and_no_log_tells_the_secret()
    {
        // MD5 of "7secret".
        const string signature = "d273f89e1279054a5c7f2fc40044cd99";
        string? answer = null, file = null;
        server.Files["up"] = """{"code":3,"message":"x"}"""u8.ToArray();
        // With no file to send, neither the callback nor a request may come; Single() further down
        // proves the latter.
        http.SendPostWithUrlUidPath(server.Url + "up", "7", folder.Path + "/missing", _ => Assert.Fail("nothing was sent"));
        folder.Write("mine", "bytes of mine");
        http.SendPostWithUrlUidPath(server.Url + "up", "7", FileOf("mine"), text => answer = text);
        Frames.Until(() => answer != null);
        // Only the first text has a code to read. An empty text, the word null and a page all
        // count as 0.
        Assert.Equal([3, 0, 0, 0], new[] { answer!, "", "null", "<html>" }.Select(http.ParseJsonString));
        Assert.Equal((true, true), (server.Asked.Single().Contains("bytes of mine"), server.Asked.Single().Contains(signature)));
        http.SendGetWithUrlUidSaveWithPathName(server.Url + "up", "7", folder.Path, "answer", path => file = path);
        Frames.Until(() => file != null);
        Assert.Equal((FileOf("answer"), answer), (file, File.ReadAllText(file!)));
        Assert.Equal($"up/?uid=7&token={signature}", server.Asked.Last());
        http.KTSendPost(server.Url + "up", """{"password":"secret"}""");
        // The upload, the signed GET and this post make three. Waiting for the last lets its log
        // lines, if there are any, be looked at too.
        Frames.Until(() => server.Asked.Count == 3);
        Assert.DoesNotContain(log.Lines, static line => line.Contains("secret") || line.Contains(signature));
    }

    /// <summary>
    /// One row of pixels at four bytes each, all zero: nothing but the width tells one picture from
    /// another.
    /// </summary>
    static byte[] Picture(int width) => TextureFile.ToPng(new byte[width * 4], width, 1, premultiplied: false);

    string FileOf(string name) => $"{folder.Path}/{name}";

    /// <summary>
    /// Only for pictures that do arrive, as it waits for a texture and not for a failure.
    /// </summary>
    Texture? Fetch(string name, int seconds = -1)
    {
        Texture? got = null;
        http.DownloadImageOrLoadCache(server.Url + name, "", folder.Path, name, texture => got = texture, seconds);
        Frames.Until(() => got != null);
        return got;
    }
}
