/*
 * Checks login, payment reports and account secrets without a real platform service. Service
 * stands in for DRUSSDK.Current: it notes what it is asked in Told, and Say sends an answer back
 * by message, after which Frames.Run lets the game act on it. The tests of local accounts put a
 * plain DRUSSDK there instead and read the secret through Login. Data folder, service and server
 * address are static, so the constructor sets them anew for each test, with a temporary folder for
 * the account files.
 */
using System.IO;
using CustomEventSystem;
using Message.Client.Protocol.CBarrack;
using static Client.Tests.Ui.Desk;

namespace Client.Tests;

public sealed class AccountTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();
    readonly Logged log = new();
    readonly Service service = new();

    public AccountTests()
    {
        App.DataFolder = folder.Path;
        DRUSSDK.Current = service;
        PlayedServer.Address = "";
    }

    public void Dispose()
    {
        log.Dispose();
        world.Dispose();
        folder.Dispose();
    }

    sealed class Service : DRUSSDK
    {
        public int Channel;
        public List<string> Told { get; } = [];

        public override int getChannelId() => Channel;
        public override void sdkRealName() => Told.Add("age");
        public override void recordUserRole(string json) => Told.Add(json);
        public override void pay(string json) => Told.Add(json);
        /// <summary>
        /// Reaches the game by the method's name, on the object of DrusSDKUtil.
        /// </summary>
        public void Say(string text) => Objects.Send(DrusSDKUtil.Inst.Object, "OnSDKActionResult", text);
    }

    /// <summary>
    /// The list is returned empty and fills as events arrive, so this has to be called before
    /// whatever should raise them.
    /// </summary>
    static List<object?> Heard(string name)
    {
        List<object?> heard = [];
        EventManager.AddListener(name, heard.Add);
        return heard;
    }

    [Fact]
    public void A_start_with_a_channel_waits_for_the_service_and_goes_on_once()
    {
        service.Channel = 7;
        var starts = 0;
        SDKUtil.Inst.SDKInit(() => starts++);
        service.Say("""{"code":1}""");
        Frames.Run(.1f);
        // A code other than 0 leaves the game waiting: the callback hasn't run.
        Assert.Equal((0, false), (starts, SDKUtil.Inst.IsInitSDK));
        service.Say("""{"code":0}""");
        // A repeated success must not start the game a second time.
        service.Say("""{"code":0}""");
        Frames.Run(.1f);
        Assert.Equal((1, true, "7"), (starts, SDKUtil.Inst.IsInitSDK, SDKUtil.Inst.CurChannelID));

        service.Channel = 0;
    }

    [Theory]
    [InlineData(0, "123")]
    [InlineData(5, "123$abc")]
    [InlineData(6, "123")]
    [InlineData(9, "123")]
    public void Who_logs_in_bears_the_name_of_his_channel(int channel, string expected)
    {
        // Channel 5 has a name, which is added after a $; 6 has a row with an empty name, and 9
        // has no row. Both of those, like 0, leave the user id as it is.
        Table("Channel", "name=\"5\" channel=\"abc\" isCanLogin=\"true\"", "name=\"6\" channel=\"\"");
        service.Channel = channel;
        StoredSettings.Set("SDKLogEnable", 1);
        SDKUtil.Inst.SDKInit(static () => { });
        var heard = Heard("ON_SDK_LOGIN_SUCCESS");
        // The token holds an escaped quote. Hiding it in the log only up to the first quote would
        // leave "iet" behind, which is what the check on the log looks for.
        service.Say("""{"code":10,"UserId":"123","Token":"qu\"iet","ChannelID":"2437"}""");
        service.Say("""{"code":50,"Age":17}""");
        Frames.Run(.1f);
        Assert.Equal([expected], heard);
        Assert.Equal((expected, true, "qu\"iet", true, true), (PLAYER.accountName, SDKUtil.Inst.IsLogin, SDKUtil.Inst.Token, SDKUtil.Inst.IsUnderAge, SDKUtil.Inst.IsChannel(2437)));
        Assert.Equal((channel is 5 or 6, channel == 5), (SDKUtil.Inst.IsChannelWithTable(), SDKUtil.Inst.IsCanLogin()));
        Assert.Equal(["age"], service.Told);
        Assert.DoesNotContain(log.Lines, line => line.Contains("iet"));
        // Shows that the answers were logged at all; otherwise the check before it would prove
        // nothing.
        Assert.Contains(log.Lines, line => line.StartsWith("[DrusSDKUtil]"));
    }

    /// <summary>
    /// Covers empty and cut-off text, JSON that is no object, a missing code and values of the
    /// wrong type. Each must give a single fault, change no state and keep the token out of the
    /// log, even where the text breaks off inside it.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"code\":10,\"UserId\":\"7\",\"Token\":\"quiet")]
    [InlineData("no json")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("{\"Age\":17}")]
    [InlineData("{\"code\":\"0\"}")]
    [InlineData("{\"code\":10,\"UserId\":7,\"Token\":\"quiet\"}")]
    [InlineData("{\"code\":50,\"Age\":\"old\"}")]
    public void An_answer_that_is_none_costs_one_line(string answer)
    {
        StoredSettings.Set("SDKLogEnable", 1);
        SDKUtil.Inst.SDKInit(static () => { });
        DrusSDKUtil.Inst.OnSDKActionResult(answer);
        Assert.Single(log.Faults);
        Assert.DoesNotContain(log.Lines, line => line.Contains("quiet"));
        Assert.Equal((false, false, false), (SDKUtil.Inst.IsInitSDK, SDKUtil.Inst.IsLogin, SDKUtil.Inst.IsUnderAge));
    }

    [Fact]
    public void The_service_hears_of_payments_and_roles_only_when_there_are_any()
    {
        SDKUtil.Inst.PayForProduct("gold", "much gold", "3", "6", "i", "a", "60", 8);
        SDKUtil.Inst.SdkRecordUserRole("1", "5");
        // With no player neither call reaches the service, and the two together log one fault.
        Assert.Empty(service.Told);
        Assert.Single(log.Faults);
        PLAYER.CurrentActorInfo = new ActorInfo { id = 3, uid = 4, name = "Lin", level = 9 };
        SDKUtil.Inst.SdkRecordUserRole("1", "5");
        // A player whose actor is not in the scene yet is passed over silently: the count of
        // faults hasn't grown.
        Assert.Single(log.Faults);
        // The key has to be the id of the player's info, 3.
        CharacterManager.Inst.ActorList[3] = new SceneObject("Lin").Add<PCActor>();
        SDKUtil.Inst.SdkRecordUserRole("1", "5");
        Assert.Equal("----------    ServerManager.Instance.curServerItem.name == null    ----------", log.Faults[^1]);
        ServerManager.Instance.curServerItem = new(2, "ip", 1) { name = "East", payNotifyUrl = "http://pay" };
        ServerManager.Instance.SetServerTime(1_000_000);
        SDKUtil.Inst.SdkRecordUserRole("1", "5");
        SDKUtil.Inst.PayForProduct("gold", "much gold", "3", "6", "i", "a", "60", 8);
        // Cleared before the assertion, so that a failure there doesn't leave this player in
        // static state.
        PLAYER.CurrentActorInfo = null!;
        // In the order of the calls, role before payment. Numbers go out as text, and the server
        // time set above appears as the time.
        Assert.Equal(
        [
            """{"type":"1","diamond":"5","time":"1000000","roleId":"4","roleName":"Lin","level":"9","serverId":"2","serverName":"East"}""",
            """{"productName":"gold","rechargeId":"3","money":"6","iosProductId":"i","diamond":"60","vip":"","payNotifyUrl":"http://pay","productDesc":"much gold","chanelProductIdAndroid":"a","roleId":"4","roleName":"Lin","level":"9","serverId":"2","serverName":"East","extension":"8","channelId":""}""",
        ], service.Told);
    }

    [Theory]
    [InlineData("3", SDKChannelCategoryEnum.YYB, "yyb")]
    [InlineData("5", (SDKChannelCategoryEnum)5, "")]
    [InlineData("abc", SDKChannelCategoryEnum.HF, "hf")]
    [InlineData("", SDKChannelCategoryEnum.HF, "hf")]
    public void A_category_is_a_number(string text, SDKChannelCategoryEnum category, string abbreviation)
    {
        // A known value beforehand shows that text which is no number leaves the category alone. A
        // number without a name, such as 5, is taken but has no abbreviation.
        SDKUtil.Inst.SetSDKChannelCategory(SDKChannelCategoryEnum.HF);
        SDKUtil.Inst.SetSDKChannelCategory(text);
        Assert.Equal((category, abbreviation), (SDKUtil.Inst.CurChannelCategory, SDKUtil.Inst.CurChannelCategoryAbbr));
    }

    [Fact]
    public void A_desktop_knows_its_player_by_a_secret_that_is_never_overwritten()
    {
        DRUSSDK.Current = new();
        SDKUtil.Inst.SDKInit(static () => { });
        var tips = Heard("FLOATING_TIPS");
        // Nobody has given a name yet, so the login fails with a tip.
        SDKUtil.Inst.SdkLogin();
        Frames.Run(.1f);
        Assert.Equal(["sdk_login_failed"], tips);

        CFG.lastLoginedID = "Lin";
        StoredSettings.Set("LocalAccountSecret", "0123456789ABCDEF0123456789ABCDEF");
        var file = Path.Combine(folder.Path, "account");
        Assert.Equal("0123456789ABCDEF0123456789ABCDEF", Login());
        // The secret has moved: it is in the file now and gone from the settings.
        Assert.Equal(("0123456789ABCDEF0123456789ABCDEF", false), (File.ReadAllText(file), StoredSettings.Has("LocalAccountSecret")));
        // Only the owner may read or write it. Windows has no such modes, and asking for them
        // there throws.
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));

        File.WriteAllText(file, "\0\0\0");
        var secret = Login();
        // A file that holds no usable secret is set aside as .broken1 with its content, and a new
        // secret of 64 characters takes its place. The second login must return that same one.
        Assert.Equal((64, secret, "\0\0\0"), (secret.Length, Login(), File.ReadAllText(file + ".broken1")));

        File.Delete(file);
        // A folder below an ordinary file can't be made, so the secret can't be stored and the
        // login has to fail.
        App.DataFolder = Path.Combine(folder.Write("taken", ""), "x");
        tips.Clear();
        _ = Login();
        Assert.Equal(["sdk_login_failed"], tips);
    }

    [Fact]
    public void Each_server_hears_a_secret_that_tells_nothing_of_the_others()
    {
        DRUSSDK.Current = new();
        SDKUtil.Inst.SDKInit(static () => { });
        string At(string? server)
        {
            // The address comes first, because the last name is kept separately for home and
            // elsewhere.
            PlayedServer.Address = server;
            CFG.lastLoginedID = "Lin";
            return Login();
        }
        string home = At(""), friend = At("friend:27180"), stranger = At("friend:27181"), unnamed = At(null);
        Assert.Equal(File.ReadAllText(Path.Combine(folder.Path, "account")), home);
        Assert.Equal(4, new HashSet<string> { home, friend, stranger, unnamed }.Count);
        // Going back to a server gives the same secret again.
        Assert.Equal((home, friend), (At(""), At("friend:27180")));

        // Whoever has the secret for home can't make the others from it.
        File.Delete(Path.Combine(folder.Path, "account-elsewhere"));
        // The other servers' secrets depend on this second file: once it is gone the friend's
        // changes, while the one for home stays.
        Assert.NotEqual(friend, At("friend:27180"));
        Assert.Equal(home, At(""));
    }

    [Theory]
    [InlineData(false, "")]
    [InlineData(true, "Lin")]
    public void A_name_elsewhere_leaves_the_one_at_home_alone(bool wasElsewhere, string first)
    {
        CFG.lastLoginedID = "Lin";
        // The file's mere presence, even empty, decides whether the name from home is offered
        // elsewhere at first.
        if (wasElsewhere) File.WriteAllText(Path.Combine(folder.Path, "account-elsewhere"), "");
        PlayedServer.Address = "192.0.2.7:27180";
        Assert.Equal(first, CFG.lastLoginedID);
        CFG.lastLoginedID = "Guest";
        Assert.Equal("Guest", CFG.lastLoginedID);
        PlayedServer.Address = "";
        Assert.Equal("Lin", CFG.lastLoginedID);
    }

    [Fact]
    public void The_players_own_secret_never_leaves_this_machine()
    {
        DRUSSDK.Current = new();
        SDKUtil.Inst.SDKInit(static () => { });
        CFG.lastLoginedID = "Lin";
        List<string> told = [];
        // Catches each login request in place of a connection and keeps its token.
        NetProtocol protocol = new() { Gate = (_, record) => told.Add(((MSG_CB_USER_LOGIN)record).Token) };
        NET.mProtocol = protocol;
        void Ask(string server)
        {
            protocol.IP = server;
            NET.GAME_REQ.ReqLogin(null);
        }
        // Without an account nothing takes its place.
        Ask("127.0.0.1");
        var own = Login();
        foreach (var server in new[] { "127.0.0.1", "::ffff:127.0.0.1", "192.0.2.7", "127.0.0.1.example" }) Ask(server);
        // The first entry is from before the login, when the token was empty. Of the four servers
        // asked afterwards only the two forms of the loopback address get a request; a host name
        // that merely begins like one gets none.
        Assert.Equal(["", own, own], told);
        PlayedServer.Address = "friend:27180";
        CFG.lastLoginedID = "Lin";
        var other = Login();
        Ask("192.0.2.7");
        // A secret made for another server may go out to a remote address, unlike the player's
        // own.
        Assert.Equal(other, told[^1]);
    }

    static string Login()
    {
        SDKUtil.Inst.SdkLogin();
        // The login's result is read only after some frames have run.
        Frames.Run(.1f);
        return SDKUtil.Inst.Token;
    }
}
