/*
 * Checks which server ServerManager picks from a parsed list, what it remembers of an earlier
 * choice, and how it carries the server's time forward. Read feeds a list through DataListManager
 * and then has ServerManager choose from it. The choice is saved through CFG, so the data folder
 * points to a temporary one while a test runs.
 */
using CustomEventSystem;
using ServerShared;

namespace Client.Tests;

public sealed class ServerManagerTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();
    readonly string folderBefore = App.DataFolder;

    public ServerManagerTests() => App.DataFolder = folder.Path;

    public void Dispose()
    {
        App.DataFolder = folderBefore;
        LocalClock.Release();
        world.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void The_last_choice_comes_back_while_it_is_listed()
    {
        var lists = 0;
        EventManager.AddListener(EventConst.ON_UPDATE_SERVER_LIST_XML, _ => lists++);
        NET.Init();
        Read("");
        Assert.Null(ServerManager.Instance.curServerItem);
        Assert.Equal(0, ServerManager.Instance.GetCurServerId());

        // Rows 1 and 2 share the ServerId 7 and differ in address, so an id alone doesn't tell
        // them apart. The name for 7 comes from row 1.
        const string two = "<row id='1' ServerId='7' IP='a' Port='1' ServerName='first'/><row id='2' ServerId='7' IP='b' Port='2'/>";
        const string three = two + "<row id='3' ServerId='9' IP='c' Port='3'/>";
        Read(three);
        // Nothing has been saved yet, and c, the last row, is taken.
        Assert.Equal("c", ServerManager.Instance.curServerItem!.ip);
        Assert.Equal("first", ServerManager.Instance.GetServerNameByID(7));
        Assert.Equal("", ServerManager.Instance.GetServerNameByID(8));

        ServerManager.Instance.ChangeServer(7, "b", "2");
        Assert.Equal(("b", 2), (NET.Protocol!.serverInfo!.ip, NET.Protocol.serverInfo.port));
        ServerManager.Instance.SaveCurServerData();
        Read(three);
        Assert.Equal("b", ServerManager.Instance.curServerItem.ip);
        // The saved choice is b with port 2. With that row now at port 4 nothing matches, and the
        // choice falls back to c.
        Read(three.Replace("Port='2'", "Port='4'"));
        Assert.Equal("c", ServerManager.Instance.curServerItem.ip);
        (CFG.lastLoginedServerIP, CFG.lastLoginedServerPort) = ("a", "1");
        Read(three);
        Assert.Equal("a", ServerManager.Instance.curServerItem.ip);

        ServerManager.Instance.ChangeServer(7, "nowhere", "2");
        // An address that isn't listed leaves no item, yet the id asked for stays readable.
        Assert.Null(ServerManager.Instance.curServerItem);
        Assert.Equal(7, ServerManager.Instance.GetCurServerId());
        // One for each of the five calls of Read; ChangeServer adds none.
        Assert.Equal(5, lists);
    }

    [Fact]
    public void The_servers_clock_goes_on_with_the_devices()
    {
        LocalClock.Hold(new(2030, 1, 1));
        Assert.Equal(LocalClock.Now, ServerManager.Instance.GetServerTime());
        ServerManager.Instance.SetServerTime(1000);
        LocalClock.Hold(new(2030, 1, 1, 0, 1, 30));
        // The held clock moved on by 90 seconds after the server's 1000 was set, hence 1090.
        Assert.Equal(DateTime.UnixEpoch.AddSeconds(1090), ServerManager.Instance.GetServerTime());
    }

    static void Read(string rows)
    {
        DataListManager.Inst.Parse(null, $"<idspace id='ServerList'>{rows}</idspace>");
        ServerManager.Instance.Init();
    }
}
