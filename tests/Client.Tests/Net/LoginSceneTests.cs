/*
 * Checks what the login scene leaves in the shared state: BarrackManager makes the chosen
 * character the player's, and ChangeServerCtr turns a typed address into the one to connect to.
 * The constructor needs the data folder and the tables in place before it starts the session.
 * Build makes the small object tree the address script works on, and FrameLoop.Step supplies the
 * time by which taps count as quick.
 */
namespace Client.Tests;

public sealed class LoginSceneTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();
    readonly string folderBefore = App.DataFolder;

    public LoginSceneTests()
    {
        App.DataFolder = folder.Path;
        new ContentFolder(EmptyWorld.Content).ServeTables();
        NET.Init();
    }

    public void Dispose()
    {
        // Set back first, so that the setting no longer points at the temporary folder when that
        // is deleted.
        App.DataFolder = folderBefore;
        world.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void The_chosen_character_becomes_the_players_own()
    {
        new SceneObject("Barrack").Add<BarrackManager>().ShowSelfActor(12, 3, 1, 60);
        var info = Assert.IsType<PlayerInfo>(PLAYER.CurrentActorInfo);
        // 12 must arrive in both the player and the actor, and 3 in both the actor and the
        // manager.
        Assert.Equal((12, 12, 3, 3, 60), (PLAYER.uid, info.uid, info.baseId, BarrackManager.curHeroId, info.awakeLevel));
        Assert.Equal((12.81f, -16.03f, 315), (info.cPos.x, info.cPos.y, info.lookAngle));
        Assert.True(info is { isBarrackMode: true, isBattleMode: true, id: 1 });
    }

    /// <summary>
    /// Five taps with pauses of 0.05 span 0.2 seconds from first to last; with 0.3 they span 1.2,
    /// which is too slow.
    /// </summary>
    [Theory]
    [InlineData(4, 0.05f, false)]
    [InlineData(5, 0.05f, true)]
    [InlineData(5, 0.3f, false)]
    public void Five_quick_taps_open_the_address(int taps, float pause, bool opens)
    {
        var (_, panel, area) = Build();
        for (var i = 0; i < taps; i++)
        {
            area.Get<Button>()!.OnClick.Raise();
            FrameLoop.Step(pause);
        }
        // One more second, so that a late opening after too few or too slow taps would be seen.
        for (var i = 0; i < 10; i++) FrameLoop.Step(0.1f);
        Assert.Equal(opens, panel.ActiveSelf);
        Assert.Equal(!opens, area.ActiveSelf);
    }

    [Fact]
    public void A_typed_address_is_used_and_comes_back()
    {
        PlayedServer.Address = "friend:27180";
        var (root, panel, _) = Build();
        root.ShowIp("somewhere", "no port");
        root.ChangeIpClick();
        // A port that is no number changes nothing, so the address is still empty.
        Assert.Equal("", NET.Protocol!.serverInfo!.ip);
        root.ShowIp("somewhere", "77");
        // Child 3 is the "Change" button; this goes through its listener, while the other steps
        // call the method directly.
        panel.Transform.Child(3).Object.Get<Button>()!.OnClick.Raise();
        Assert.Equal(("somewhere", 77), (NET.Protocol.serverInfo.ip, NET.Protocol.serverInfo.port));
        root.ShowIp("", "");
        root.SetInputText();
        // SetInputText fills the emptied fields from the address in use.
        Assert.Equal(("somewhere", "77"), (Input(1), Input(2)));

        // Nobody there may hear what proves the player elsewhere.
        Assert.Equal("somewhere:77", PlayedServer.Address);
        ServerManager.Instance.GetAllServerList().Add(new(1, "listed", 78));
        root.ShowIp("listed", "78");
        root.ChangeIpClick();
        // A server on the list is not a typed one, so the address from the start of the test
        // returns. ChangeServer below must do the same.
        Assert.Equal("friend:27180", PlayedServer.Address);
        root.ShowIp("somewhere", "77");
        root.ChangeIpClick();
        ServerManager.Instance.ChangeServer(1, "listed", "78");
        Assert.Equal("friend:27180", PlayedServer.Address);

        string Input(int child) => panel.Transform.Child(child).Object.Get<InputField>()!.Text;
    }

    static (ChangeServerCtr, SceneObject Panel, SceneObject Area) Build()
    {
        var root = SceneObject.Create<RectTransform>("Root");
        var panel = SceneObject.Create<RectTransform>("Panel", root.Transform);
        var area = SceneObject.Create<RectTransform>("Area", root.Transform);
        area.Add<Button>();
        // The order matters, as fields and button are reached by index: 1 is Ip, 2 is Port, 3 is
        // Change.
        foreach (var name in new[] { "Back", "Ip", "Port", "Change" }) SceneObject.Create<RectTransform>(name, panel.Transform);
        panel.Transform.Child(1).Object.Add<InputField>();
        panel.Transform.Child(2).Object.Add<InputField>();
        panel.Transform.Child(3).Object.Add<Button>();
        var script = root.Add<ChangeServerCtr>();
        // Hidden at first, so that the tap test can tell an opened panel from an untouched one.
        panel.SetActive(false);
        return (script, panel, area);
    }
}
