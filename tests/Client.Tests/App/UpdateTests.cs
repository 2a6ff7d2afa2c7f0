/*
 * Runs the update of the resources against a local server that gives right, wrong or missing
 * answers. The constructor writes the client's own tables, serves a complete update to version 5
 * with one bundle x, and gathers the states that the update reports. StartSystem begins an update,
 * and the tests step frames until it reaches PRELOAD_RES or the panel asks a question. After a
 * failure they put the answer right and confirm, because each question must lead on to a working
 * second try.
 */
using System.IO;
using System.Linq;
using System.Text;
using System.Text.Json.Nodes;
using CustomEventSystem;
using HotFix;

namespace Client.Tests;

public sealed class UpdateTests : IDisposable
{
    /// <summary>
    /// Remembered before the constructor body sets another folder, and put back in Dispose.
    /// </summary>
    readonly string data = App.DataFolder;
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();
    readonly PictureServer server = new();
    readonly Logged log = new();
    readonly List<UpdateResState> states = [];
    readonly Panel_UpdateRes panel;
    readonly UpdateAssetBundle update;

    public UpdateTests()
    {
        panel = Objects.Copy(Platform.Files.Resources.Load<SceneObject>("ABLoading/Panel_UpdateRes")!).Get<Panel_UpdateRes>()!;
        (App.DataFolder, App.ContentFolder) = (folder.Path + "/data", folder.Path + "/content");
        // The client's own tables must lie there before AssetsUtil.Init. The channels are served
        // only after it, as they are signed with the key that AssetsUtil then holds.
        Local("SignKey", "abcdefghijk");
        Local("Res", """<idspace id="Res" Version="1"></idspace>""");
        foreach (var (table, row) in new[] { ("ChannelAddress", "channelAddress"), ("ClientAddress", "routeAddress") })
            Local(table, $"""<idspace id="{table}"><row id="1" name="{row}" value="{server.Url}{(table == "ChannelAddress" ? "channel" : "")}"/></idspace>""");
        AssetsUtil.Init();
        Serve("channel", Channels(AssetsUtil.textSignKey));
        ServeRoute(server.Url, "");
        // Version 5 is newer than the local 1, so an update is due. Hash and size must fit the
        // bytes served below: "bytes of x" has 10.
        Serve("Res.xml", $"""<idspace id="Res" Version="5"><class name="x" Md5="{AssetsUtil.GetMd5("bytes of x"u8.ToArray())}" Size="10" /></idspace>""");
        Serve("Assets_5/x", "bytes of x");
        Serve("ServerList.xml", """<idspace id="ServerList"><row id="1" name="one"/></idspace>""");
        EventManager.AddListener("SET_UPDATE_RES_STATE", state => states.Add((UpdateResState)state!));
        update = new SceneObject("HotFix").Add<UpdateAssetBundle>();
    }

    bool IsAsking => panel.Transform.Find("TipsDetailsNode")!.Object.ActiveSelf;
    string Question => panel.Transform.Find("TipsDetailsNode/TipsBg/TipsDetailText")!.Object.Get<Label>()!.Text;
    static string Bundle => AssetsUtil.GetLocalResPath() + "Assets/x";

    public void Dispose()
    {
        log.Dispose();
        world.Dispose();
        server.Dispose();
        folder.Dispose();
        App.DataFolder = data;
    }

    [Fact]
    public void What_changed_is_fetched_once()
    {
        Start();
        Assert.Equal([UpdateResState.CHECKING_RES, UpdateResState.DOWNLOADING_RES, UpdateResState.UPDATE_SERVER_LIST, UpdateResState.PRELOAD_RES], states);
        Assert.Equal(("bytes of x", "5"), (File.ReadAllText(Bundle), CFG.hotFixVersion));
        // The second start finds x in place, so the server has been asked for it only once in all.
        Start();
        Assert.Single(server.Asked, "Assets_5/x");
        // Somebody deleted the file but not its record.
        File.Delete(Bundle);
        // The file itself is looked for, not only its record, so x is fetched again.
        Start();
        Assert.True(File.Exists(Bundle));
        Assert.Empty(log.Faults);
    }

    [Theory]
    [InlineData("channel", """{"time":"1","key":"","7":"2"}""", "ChannelCfgValidError")]
    [InlineData("channel", "signed with another key", "ChannelCfgValidError")]
    [InlineData("channel", "another time", "ChannelCfgValidError")]
    [InlineData("channel", "<html>hotel</html>", "DownloadChannelError")]
    [InlineData("route.txt", "<html>hotel</html>", "DownloadRouteError")]
    [InlineData("route.txt", """{"resAddr":"a","resAddr":"b"}""", "DownloadRouteError")]
    [InlineData("route.txt", """{"resAddr":"a","log":"\ud800"}""", "DownloadRouteError")]
    [InlineData("Res.xml", """<idspace id="Res" Version="6"><class name""", "DownloadResXMLError")]
    [InlineData("Res.xml", "<html>hotel</html>", "DownloadResXMLError")]
    [InlineData("Res.xml", """<idspace id="ServerList"><row id="1" name="one"/></idspace>""", "DownloadResXMLError")]
    [InlineData("Res.xml", "a million entries", "DownloadResXMLError")]
    [InlineData("ServerList.xml", "<html>hotel</html>", "DownloadServerListError")]
    [InlineData("ServerList.xml", """<!DOCTYPE a [<!ENTITY x SYSTEM "file:///etc/passwd">]><idspace id="&x;"><row id="1"/></idspace>""", "DownloadServerListError")]
    [InlineData("Assets_5/x", "changed on its way", "DownloadFileError")]
    [InlineData("ServerList.xml", """<idspace id="GameConfig"><row id="1"/></idspace>""", "DownloadServerListError")]
    public void A_wrong_answer_is_told_and_costs_nothing(string file, string answer, string question)
    {
        // Kept for the second half, where the right answer comes back.
        var right = server.Files[file];
        // With x fetched beforehand, the test can show that a wrong list doesn't cost the client
        // what it has. A wrong x itself needs a client without it, or it would not be asked for.
        if (file != "Assets_5/x") Start();
        states.Clear();
        // Three of the answers are only names for texts built here. "another time" turns the time
        // from 1 to 2 after signing, so the signature no longer fits.
        Serve(file, answer switch
        {
            "signed with another key" => Channels("another key"),
            "another time" => Encoding.UTF8.GetString(right).Replace("\"1\"", "\"2\""),
            "a million entries" => $"<idspace id=\"Res\" Version=\"6\">{string.Concat(Enumerable.Repeat("<class name=\"x\" />", 1_000_000))}</idspace>",
            _ => answer,
        });
        update.StartSystem(panel);
        Frames.Until(() => IsAsking, .02f);
        Assert.Equal(panel.GetHotfixTipsStr(question), Question);
        // The old bundle is still there, while a wrong one has not been put in its place.
        Assert.Equal(file != "Assets_5/x", File.Exists(Bundle));
        Assert.DoesNotContain(UpdateResState.PRELOAD_RES, states);
        server.Files[file] = right;
        panel.OnConfirmClick();
        Frames.Until(() => states.Contains(UpdateResState.PRELOAD_RES), .02f);
        Assert.True(File.Exists(Bundle) && !IsAsking);
    }

    [Theory]
    [InlineData("x")]
    [InlineData("y")]
    public void After_a_new_pack_of_the_same_number_another_try_helps(string name)
    {
        // The server packed anew while the old list was on its way.
        if (name == "x") Serve("Assets_5/x", "new bytes");
        else
            server.Files.Remove("Assets_5/x", out _);
        update.StartSystem(panel);
        Frames.Until(() => IsAsking, .02f);
        Assert.Equal(panel.GetHotfixTipsStr("DownloadFileError"), Question);
        // The version is still 5, but the list is a new one. The second try has to fetch it again:
        // with the old list it would look for the old hash, or for x when the server has only y.
        Serve("Res.xml", $"""<idspace id="Res" Version="5"><class name="{name}" Md5="{AssetsUtil.GetMd5("new bytes"u8.ToArray())}" Size="9" /></idspace>""");
        Serve("Assets_5/" + name, "new bytes");
        panel.OnConfirmClick();
        Frames.Until(() => states.Contains(UpdateResState.PRELOAD_RES), .02f);
        Assert.Equal("new bytes", File.ReadAllText(AssetsUtil.GetLocalResPath() + "Assets/" + name));
    }

    [Theory]
    [InlineData("http://127.0.0.1:1/")]
    [InlineData("http://192.0.2.1/")]
    [InlineData("nowhere/")]
    public void Behind_an_address_that_is_dead_or_unsafe_comes_the_second(string first)
    {
        // The last case goes to the running server, to a path where nothing is served; the other
        // two are used as they stand. The good address comes second.
        ServeRoute(first == "nowhere/" ? server.Url + first : first, server.Url);
        Start();
        Assert.True(File.Exists(Bundle) && !IsAsking);
    }

    [Fact]
    public void A_wrong_file_stops_nobody_who_has_another_copy()
    {
        // The client's own list now names x, so it has a copy to fall back on, if an older one.
        Local("Res", """<idspace id="Res" Version="1"><class name="x" Md5="older" Size="10" /></idspace>""");
        // Lets go of the loaded text, so that the list just written is read.
        Platform.Files.Resources.Release(Platform.Files.Resources.Load<TextAsset>("XML/Local/Res"));
        Serve("Assets_5/x", "changed on its way");
        Start();
        // The wrong bytes are neither kept nor recorded as a download, and the player isn't asked.
        Assert.False(File.Exists(Bundle) || IsAsking || Versions.IsDownloadBundle("x"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_full_disk_is_told_and_looked_at_anew(bool isFullFromTheStart)
    {
        // Nothing can take this place.
        Directory.CreateDirectory(Bundle);
        update.StartSystem(panel);
        var isFull = isFullFromTheStart;
        // The update reads isFull anew at each look, so the test can fill and empty the disk later
        // on. 100 is enough for the 10 bytes of x, -1 for nothing.
        update.Object.Get<GameDownLoader>()!.FreeDiskSpace = () => isFull ? -1 : 100;
        // If the disk has room at first, it fills up as soon as x is asked for. The download then
        // fails at the folder in its way, with no space reported.
        Frames.Until(() => IsAsking || (isFull |= server.Asked.Contains("Assets_5/x")), .02f);
        Frames.Until(() => IsAsking, .02f);
        Assert.Equal(panel.GetHotfixTipsStr("CapacityNotEnough"), Question);
        // A disk that is full from the start is noticed before the bundle is asked for.
        Assert.Equal(isFullFromTheStart, !server.Asked.Contains("Assets_5/x"));
        // This try still meets a full disk and has to end in a question. The next one comes after
        // the folder is gone and there is room, and must succeed.
        panel.OnConfirmClick();
        Frames.Until(() => IsAsking, .02f);
        Directory.Delete(Bundle);
        isFull = false;
        panel.OnConfirmClick();
        Frames.Until(() => states.Contains(UpdateResState.PRELOAD_RES), .02f);
        Assert.Equal("bytes of x", File.ReadAllText(Bundle));
    }

    /// <summary>
    /// Signs a channel list with the given key. The signature is taken while "key" is still empty
    /// and then filled in there. It uses the static key of AssetsUtil, which is exchanged for the
    /// moment and put back, so that the client goes on checking with its own.
    /// </summary>
    static string Channels(string key)
    {
        var own = AssetsUtil.textSignKey;
        AssetsUtil.textSignKey = key;
        JsonObject channels = new() { ["time"] = "1", ["key"] = "", ["7"] = "2" };
        channels["key"] = ChannelSignature.Of(channels);
        AssetsUtil.textSignKey = own;
        return channels.ToJsonString();
    }

    void ServeRoute(string first, string second) =>
        Serve("route.txt", $$"""{"resAddr":"{{first}}","resAddr2":"{{second}}","serverListAddr":"{{server.Url}}","serverListAddr2":"","log":"0"}""");

    void Start()
    {
        // A PRELOAD_RES left from an earlier run would end the wait below at once.
        states.Clear();
        update.StartSystem(panel);
        Frames.Until(() => states.Contains(UpdateResState.PRELOAD_RES), .02f);
    }

    void Serve(string path, string text) => server.Files[path] = Encoding.UTF8.GetBytes(text);
    void Local(string name, string text) => folder.Write($"content/XML/Local/{name}.xml", text);
}
