using System.IO;
using System.Linq;
using System.Text;
using System.Text.Json.Nodes;
using CustomEventSystem;
using HotFix;

namespace Client.Tests;

public sealed class UpdateTests : IDisposable
{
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
        Local("SignKey", "abcdefghijk");
        Local("Res", """<idspace id="Res" Version="1"></idspace>""");
        foreach (var (table, row) in new[] { ("ChannelAddress", "channelAddress"), ("ClientAddress", "routeAddress") })
            Local(table, $"""<idspace id="{table}"><row id="1" name="{row}" value="{server.Url}{(table == "ChannelAddress" ? "channel" : "")}"/></idspace>""");
        AssetsUtil.Init();
        JsonObject channels = new() { ["time"] = "1", ["key"] = "", ["7"] = "2" };
        channels["key"] = ChannelSignature.Of(channels);
        Serve("channel", channels.ToJsonString());
        Serve("route.txt", $$"""{"resAddr":"{{server.Url}}","resAddr2":"","serverListAddr":"{{server.Url}}","serverListAddr2":"","log":"0"}""");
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
        Start();
        Assert.Single(server.Asked, "Assets_5/x");
        // Somebody deleted the file but not its record.
        File.Delete(Bundle);
        Start();
        Assert.True(File.Exists(Bundle));
        Assert.Empty(log.Faults);
    }

    [Theory]
    [InlineData("channel", """{"time":"1","key":"","7":"2"}""", "ChannelCfgValidError")]
    [InlineData("channel", "<html>hotel</html>", "DownloadChannelError")]
    [InlineData("route.txt", "<html>hotel</html>", "DownloadRouteError")]
    [InlineData("route.txt", """{"resAddr":"a","resAddr":"b"}""", "DownloadRouteError")]
    [InlineData("route.txt", """{"resAddr":"a","log":"\ud800"}""", "DownloadRouteError")]
    [InlineData("Res.xml", """<idspace id="Res" Version="6"><class name""", "DownloadResXMLError")]
    [InlineData("Assets_5/x", "changed on its way", "DownloadFileError")]
    [InlineData("ServerList.xml", """<idspace id="GameConfig"><row id="1"/></idspace>""", "DownloadServerListError")]
    public void A_wrong_answer_is_told_and_costs_nothing(string file, string answer, string question)
    {
        var right = server.Files[file];
        if (file != "Assets_5/x") Start();
        states.Clear();
        Serve(file, answer);
        update.StartSystem(panel);
        Frames.Until(() => IsAsking, .02f);
        Assert.Equal(panel.GetHotfixTipsStr(question), Question);
        Assert.Equal(file != "Assets_5/x", File.Exists(Bundle));
        Assert.DoesNotContain(UpdateResState.PRELOAD_RES, states);
        server.Files[file] = right;
        panel.OnConfirmClick();
        Frames.Until(() => states.Contains(UpdateResState.PRELOAD_RES), .02f);
        Assert.True(File.Exists(Bundle) && !IsAsking);
    }

    void Start()
    {
        states.Clear();
        update.StartSystem(panel);
        Frames.Until(() => states.Contains(UpdateResState.PRELOAD_RES), .02f);
    }

    void Serve(string path, string text) => server.Files[path] = Encoding.UTF8.GetBytes(text);
    void Local(string name, string text) => folder.Write($"content/XML/Local/{name}.xml", text);
}
