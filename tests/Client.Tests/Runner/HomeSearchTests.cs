/*
 * Plays whole evenings against real servers on loopback ports, to check by which name the client
 * knows a home server: the address where it was first met, with -2 or -3 behind it if another
 * server has that name. Start runs a server whose key lies in a folder of its own, so the same
 * name means the same server at whatever port. Play is one session of the player and returns the
 * name that resulted. His notes stay on disk between sessions, so the order of the Play calls is
 * part of each test.
 */
using CustomEventSystem;
using HomeServer;

namespace Client.Tests.Runner;

public sealed class HomeSearchTests : IDisposable
{
    readonly TempFolder folder = new();
    readonly string folderBefore = App.DataFolder;
    /// <summary>
    /// Addresses that the system has chosen so far. Start accepts none twice, or a server that is
    /// meant to have moved might be back at its old place.
    /// </summary>
    readonly HashSet<string> chosen = [];
    /// <summary>As which he was told to come, had his name been refused.</summary>
    List<string> hints = [];

    public void Dispose()
    {
        App.DataFolder = folderBefore;
        folder.Dispose();
    }

    [Fact]
    public void Who_names_an_older_address_once_is_known_by_it_from_then_on()
    {
        string first, second;
        // The address is assigned while the expected value is worked out, so it is set before Play
        // uses it.
        using (var server = Start()) Assert.Equal(first = At(server), Play(first));
        using (var server = Start())
        {
            // Without a hint he is known by the new address. Once he names the old one he is known
            // by that, also when he names nothing later, until he names the other.
            second = At(server);
            // So he is somebody new there, and finds both again.
            foreach (var (was, known) in ((string?, string)[])[(null, second), (first, first), (null, first), (first, first), (second, second), (null, second), (first, first)])
                Assert.Equal(known, Play(second, was));
        }
        // At a third address, naming the first is enough, and the second call shows that it was
        // remembered.
        using (var server = Start()) Assert.Equal((first, first), (Play(At(server), first), Play(At(server))));
    }

    /// <param name="evenings">Which servers are at the places a, b and c; then the player's ways: where he goes, what he says that it was, and by which name he is known.</param>
    [Theory]
    // Another one takes over the address, and each moves on.
    [InlineData("F..: a=a", "HF.: a=a-2 b?a=a a=a-2 b=a", "H.F: c?a=a a=a-2 c=a", "F.H: a=a c?a=a-2 a=a c=a-2", ".FH: b=a c=a-2", "HF.: b=a a=a-2")]
    // They change places, and back again.
    [InlineData("FG.: a=a b=b", "GF.: a?b=b b?a=a a=b b=a", "FG.: b=b a=a", "GF.: a=b b=a", "G.F: c?a=a a=b")]
    [InlineData("FGH: a=a b=b c=c", "HFG: a?c=c b?a=a c?b=b", "GHF: a?b=b b?c=c c?a=a", "HFG: a=c b=a c=b", "FGH: a=a b=b c=c")]
    // He was there under two names.
    [InlineData("F..: a=a", ".F.: b=b", "F..: a?b=b a=b", "..F: c?a=a c?b=b c?a=a c=a")]
    // He has taken another's server for his friend's.
    [InlineData("F..: a=a", "H..: a?a=a a=a", "HF.: b?a=a a=a b=a a=a")]
    public void Each_server_knows_the_player_by_one_name_wherever_it_is(params string[] evenings)
    {
        // Take "HF.: a=a-2 b?a=a" after an evening "F..: a=a". H now stands at place a, F at b,
        // nobody at c. He goes to a and is known by a's address with -2, as the plain one is F's.
        // Then he goes to b, says that it was a, and is known by a's address.
        var places = new string[3];
        // These servers only find three free ports and are gone again at once. Nobody plays on
        // them, so the player knows none of the places yet.
        for (var i = 0; i < places.Length; i++)
            using (var server = Start()) places[i] = At(server);
        // The letter picks the address and the rest stays: "a-2" becomes the first address
        // followed by "-2".
        string Named(string name) => places[name[0] - 'a'] + name[1..];
        foreach (var evening in evenings)
        {
            // Pairs the three places with the first three characters. The letter is also the
            // server's folder, so F has the same key on each evening, and ToList starts all of
            // them before the first way is gone.
            var servers = places.Zip(evening).Where(static server => server.Second != '.').Select(server => Start($"{server.Second}", server.First)).ToList();
            // Five characters come before the ways: three places, a colon and a blank.
            foreach (var way in evening[5..].Split(' '))
            {
                var (go, known) = (way.Split('=')[0].Split('?'), way.Split('=')[1]);
                // Evening and way stand on both sides only so that a failure tells where it
                // happened.
                Assert.Equal((evening, way, Named(known)), (evening, way, Play(Named(go[0]), go.Length > 1 ? Named(go[1]) : null)));
            }
            // They must be gone before the next evening, which takes the same ports.
            foreach (var server in servers) server.Dispose();
        }
    }

    [Fact]
    public void Whose_name_is_refused_reads_only_of_servers_that_this_one_may_be()
    {
        string first, second;
        using (var server = Start())
        using (var other = Start("other"))
            (first, second) = (Play(At(server)), Play(At(other)));
        using var moved = Start();
        Assert.Equal(At(moved), Play(At(moved)));
        // Only the first name is offered, as its server has this key. The other server has a
        // different one and cannot have moved here.
        Assert.Equal([first], hints);
        // A stranger at the other server's address: that name is taken, hence the -2, and it is
        // the only one offered, since it was last met right here.
        using var heir = Start("heir", second);
        Assert.Equal(second + "-2", Play(second));
        Assert.Equal([second], hints);
    }

    [Fact]
    public void Only_who_names_its_last_address_tells_his_secret_to_a_server_that_has_lost_its_key()
    {
        string first, second;
        using (var server = Start()) Play(first = At(server));
        // The friend keeps the name first, but its last address is now second. The steps below
        // depend on this difference.
        using (var server = Start()) Play(second = At(server), first);
        using (Start("heir", second))
        {
            // He claims the name first, but the heir has another key and the name is not the
            // address he goes to. So he is turned away, and without a claim he simply gets a new
            // name.
            Assert.Throws<IOException>(() => Play(second, first));
            Assert.Equal(second, Play(second));
        }
        using (Start("other", first)) Assert.Equal(first + "-2", Play(first));
        // The server comes back with a new key. Unasked, it is a stranger and gets -3. As first-2
        // was last met at this very address, his word is enough to keep that name.
        File.Delete($"{folder.Path}/other/gate-key.pem");
        using (Start("other", first)) Assert.Equal((first + "-3", first + "-2"), (Play(first), Play(first, first + "-2")));
    }

    [Fact]
    public void Nobody_who_proves_nothing_is_taken_for_a_server_that_has_proved_its_key()
    {
        using var server = Start();
        using var heir = Start("heir");
        string first;
        // The first meeting is with a version that cannot sign. It must close before the heir's
        // takes the same port.
        using (var older = Older(server, 0)) Play(first = $"127.0.0.1:{older.Port}");
        // Here the same server signs, so from now on the name belongs to a proven key.
        Assert.Equal(first, Play(At(server), first));
        // This one proves nothing, so it must not get the proven name even at the same address.
        using (Older(heir, new Uri($"http://{first}").Port)) Assert.Equal(first + "-2", Play(first));
        Assert.Equal(first, Play(At(server), first));
    }

    [Fact]
    public void What_older_versions_noted_still_counts()
    {
        using var server = Start();
        var here = At(server);
        // Set by hand, because the notes below are written before the first Play.
        App.DataFolder = folder.Path + "/own";
        // Both were his names for it, and the place of one was forgotten when he named the other.
        foreach (var name in new[] { here, "friend:27180" })
        {
            StoredSettings.Set("LoginUserID_RZ " + name, "Lin");
            // Both names get the key of the running server, so both fit. Only the second also has
            // its place noted, and it wins until he names the other.
            StoredSettings.Set("ServerKey " + name, Ask(here).PublicKey);
        }
        StoredSettings.Set("ServerPlace friend:27180", here);
        Assert.Equal(("friend:27180", here, here), (Play(here), Play(here, here), Play(here)));
    }

    [Fact]
    public void A_server_that_proves_nothing_is_known_by_the_players_word_and_one_that_fails_to_is_asked_again()
    {
        string first;
        using (var server = Start()) Play(first = At(server));
        using var moved = Start();
        var invitation = Ask(At(moved));
        // Read anew at each request, so changing it below changes the answers of the running
        // server.
        var status = 500;
        // Stands at the old address and passes on the pages of the moved server, all but the
        // signature.
        using (new WebServer(false, new Uri($"http://{first}").Port, request => request.Path.StartsWithSegments("/Signature") ? WebReply.Text("", status: status) : WebReply.Text(invitation.Get(request.Path).Result ?? "")).Start())
        {
            // A 500 is a failure and not an answer: the search breaks off and he is given no name.
            Assert.Throws<IOException>(() => Play(first));
            status = 404;
            // A 404 means a server that cannot sign. First it is a stranger with -2, then his word
            // makes it first, and that lasts.
            Assert.Equal((first + "-2", first, first), (Play(first), Play(first, first), Play(first)));
        }
        Assert.Equal(first, Play(At(moved), first));
    }

    [Fact]
    public void Who_looks_elsewhere_for_a_server_that_is_still_there_reads_where()
    {
        using var server = Start();
        Play(At(server));
        var invitation = Ask(At(server));
        // Passes on the pages of a server that still answers at its own address. He must be told
        // that address instead of being let in here.
        using var other = new WebServer(false, 0, request => WebReply.Text(invitation.Get(request.Path).Result ?? "")).Start();
        Assert.Equal("StillThereError " + At(server), Play($"127.0.0.1:{other.Port}", At(server)));
    }

    [Fact]
    public void Whoever_logs_in_anew_asks_first_whether_another_has_taken_the_address()
    {
        using EmptyWorld evening = new();
        App.DataFolder = folder.Path + "/own";
        string here;
        // At a port of its choice: only then its login is beside it, also when it comes back.
        using (var first = Start()) here = At(first);
        var friend = Start("friend", here);
        using HomeSearch search = new(here, null, null);
        search.Tell();
        var login = Ask(here).Login;
        // Asks anew at each call. Friend, heir and friend again take turns at the same address,
        // and only the friend may count as home.
        bool IsStill() => PlayedServer.IsHomeAt!(login.Host, login.Port).Result;
        Assert.True(IsStill());
        friend.Dispose();
        using (Start("heir", here)) Assert.False(IsStill());
        using (Start("friend", here)) Assert.True(IsStill());
        // Its pages may be back while somebody else has its login's port.
        using var other = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, login.Port);
        other.Start();
        // The right server is back, but its login port is held by someone else, so the answer must
        // still be no.
        using (Start("friend", here)) Assert.False(IsStill());
    }

    /// <summary>
    /// Without an address the system chooses the port; otherwise the server must get the given one,
    /// which has to be free.
    /// </summary>
    HomeThread Start(string name = "friend", string? address = null)
    {
        HomeThread server = new(new(EmptyWorld.Content, $"{folder.Path}/{name}") { Port = address == null ? 0 : new Uri($"http://{address}").Port });
        if (address != null) Assert.Equal(address, At(server));
        // The system may choose the port that the last one has just left.
        else if (!chosen.Add(At(server)))
        {
            // Gives up a port that was used before and tries again with another.
            server.Dispose();
            return Start(name);
        }
        return server;
    }

    /// <summary>The same server, as one that doesn't sign yet.</summary>
    static WebServer Older(HomeThread server, int port)
    {
        // The pages are fetched from the living server at each request, so that server has to
        // outlive this one.
        var invitation = Ask(At(server));
        return new WebServer(false, port, request => request.Path.StartsWithSegments("/Signature") ? WebReply.NotFound : WebReply.Text(invitation.Get(request.Path).Result ?? "")).Start();
    }

    static Invitation Ask(string address) => Invitation.Ask(address).Result!;

    static string At(HomeThread server) => $"127.0.0.1:{server.Home.Port}";

    /// <returns>By which name he was known in the world, or what he read instead.</returns>
    string Play(string address, string? was = null)
    {
        using EmptyWorld evening = new();
        // One folder for all sessions of a test, so each call finds what the earlier ones noted.
        App.DataFolder = folder.Path + "/own";
        using HomeSearch search = new(address, was, null);
        try
        {
            search.Tell();
        }
        catch (StillThereException)
        {
            // The message and the place are read from Launcher, so the test sees what the player
            // would read.
            return $"{Launcher.HomeFault} {Launcher.HomePlace}";
        }
        // Read before he enters the world, so it shows what was known up to then, without the name
        // of this session.
        hints = CFG.GetServersOf("Lin");
        CFG.lastLoginedID = "Lin";
        // Ends the session as a real login would. If Tell throws, this is never reached.
        EventManager.Dispatch(EventConst.ON_ENTER_WORLD);
        return PlayedServer.Address!;
    }
}
