/*
 * Runs the home server inside the test process and speaks to it over loopback HTTP and the game's
 * own messages. The upload tests start a TestHome, bring players into town, and send forms built
 * by Form and signed by Sign, then check through game messages, page requests and the files folder
 * what the server kept. Others drive WebServer, FolderPages, FileStore or Door directly. The
 * joining tests put servers on temporary folders with HomeThread, call HomeVisit.Begin, and
 * compare keys, addresses and ownership to see whose server was reached. Servers must end before
 * their folder is deleted, so the deletion stands last, after the using blocks that hold them.
 */
using System.Net;
using System.Net.Http;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using System.Threading;
using System.Threading.Tasks;
using Helpers;
using Microsoft.AspNetCore.Http;

namespace HomeServer.Tests;

public class WebTests
{
    [Fact]
    public void Battles_and_pictures_come_and_go_by_name()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        // Battles are numbered from the newest: 1 is the last one uploaded, and a number with no
        // battle behind it gives an empty name.
        string Battle(int number) => anna.Wait<MSG_CG_GET_CROSS_VIDEO, MSG_ZGC_GET_CROSS_VIDEO>(new() { VedioId = number }).VideoName;
        Assert.Equal("", Battle(1));
        // With uploads 0 to 21 and room for 20, uploads 0 and 1 drop out. Number 20 is then
        // names[2], the oldest left, and number 21 finds nothing.
        var names = Enumerable.Range(0, 22).Select(i => Upload(home, anna, "upGameVideoUrl", "battle " + i)).ToList();
        Assert.Equal([names[21], names[20], names[2], ""], [Battle(1), Battle(2), Battle(20), Battle(21)]);
        Assert.Equal("battle 21", home.Get($"battles?filePath={names[21]}&videoType=1"));
        // A battle that drops out must take its file along, not just its entry.
        Assert.Equal(20, Directory.GetFiles(Path.Combine(home.Data, "files")).Length);

        // The content holds a blank line and two dashes, as the edges between form parts do, so it
        // comes back whole only if the form is cut at its full boundary.
        var picture = Upload(home, anna, "upPhotoUrl", "face\r\n\r\n--of Anna");
        Assert.Equal("face\r\n\r\n--of Anna", home.Get("pictures/" + picture));
        Assert.Equal("face\r\n\r\n--of Anna", home.Get($"pictures/{picture}/?uid={anna.Uid}&token={Sign(anna, anna.Uid)}"));
        int Show(TestClient client) => client.Wait<MSG_CG_UPLOAD_PHOTO, MSG_ZGC_UPLOAD_PHOTO>(new() { PhotoName = picture }).Result;
        // Ben asks first and is refused, because the picture is Anna's. After her own call
        // succeeds he finds it in her list.
        Assert.Equal([(int)ErrorCode.NotExist, 1], [Show(ben), Show(anna)]);
        Assert.Equal([picture], ben.Wait<MSG_CG_PHOTO_LIST, MSG_ZGC_PHOTO_LIST>(new() { OwnerUid = anna.Uid }).PhotoList);
        int Remove(TestClient client) => client.Wait<MSG_CG_REMOVE_PHOTO, MSG_ZGC_REMOVE_PHOTO>(new() { PhotoName = picture }).Result;
        // The list is worked out from left to right: Ben can't remove it, Anna can, and her second
        // try finds it gone.
        Assert.Equal([(int)ErrorCode.NotExist, 1, (int)ErrorCode.NotExist], [Remove(ben), Remove(anna), Remove(anna)]);
        Assert.Throws<AggregateException>(() => home.Get("pictures/" + picture));
    }

    [Fact]
    public void Nobody_uploads_for_others_or_too_much_or_reads_what_is_no_upload()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        // A made-up token fails, and so does one hashed correctly from Anna's secret but for uid
        // 4711: the token has to fit the player whose uid stands in the form.
        Assert.Equal(403, home.Post("pictures", Form(anna.Uid, "guessed", "x")).Status);
        Assert.Equal(403, home.Post("pictures", Form(4711, Sign(anna, 4711), "x")).Status);
        Assert.Equal(400, home.Post("pictures", Form(anna.Uid, Sign(anna, anna.Uid), "")).Status);
        Assert.Equal(400, home.Post("pictures", new StringContent("no form")).Status);
        // StringContent brings its own Content-Type, which has to go first; the new one is added
        // without validation so that the client sends the 9999-character boundary as it stands.
        var wide = new StringContent("");
        wide.Headers.Remove("Content-Type");
        wide.Headers.TryAddWithoutValidation("Content-Type", "multipart/form-data; boundary=" + new string('b', 9999));
        Assert.Equal(400, home.Post("pictures", wide).Status);
        // A token field of 1,048,576 characters counts as a bad form, hence 400 and not the 403 of
        // a wrong token.
        Assert.Equal(400, home.Post("pictures", Form(anna.Uid, new string('x', 1 << 20), "x")).Status);
        // 17 << 20 is 17,825,792 bytes, which is over what the server takes for one upload, even
        // with a right signature.
        Assert.Equal(413, home.Post("battles", Form(anna.Uid, Sign(anna, anna.Uid), new string('x', 17 << 20))).Status);
        // The encoded slashes try to climb out of the uploads to the database, a system file and
        // the gate's key. The last path names no battle at all.
        foreach (var path in new[] { "pictures/..%2Fhome.db", "pictures/%2Fetc%2Fpasswd", "battles?filePath=../gate-key.pem", "gate-key.pem", "battles" })
            Assert.Throws<AggregateException>(() => home.Get(path));
    }

    [Theory]
    [InlineData("friends.example", "friends.example")]
    [InlineData("203.0.113.7", "203.0.113.7")]
    [InlineData("xn--bcher-kva.example", "xn--bcher-kva.example")]
    // What leads nowhere, or to the friend's own machine, is no name.
    [InlineData("localhost", "127.0.0.1")]
    [InlineData("[::1]", "127.0.0.1")]
    public void A_friend_from_outside_stays_with_the_host_by_which_he_came_also_when_it_starts_anew(string host, string named)
    {
        using var home = new TestHome();
        // Both tables must carry the same name: the server list as an IP and the page addresses as
        // a URL.
        var tables = home.Get("ServerList.xml", host) + home.Get("UrlConfig.xml", host);
        Assert.Contains($"IP=\"{named}\"", tables);
        Assert.Contains($"\"http://{named}:", tables);
        // The server id from the list is what the friend hands over at login after the restart,
        // and it is his one link to the host by which he came.
        var server = int.Parse(Regex.Match(tables, "ServerId=\"(\\d+)\"").Groups[1].Value);
        home.Restart();
        using (TestClient friend = new(home.Invite(), "Anna", server: server))
        {
            // If the host was usable, the ticket leaves the gate's address empty; for localhost
            // and [::1] it names 127.0.0.1. In both cases the client must then reach the gate.
            Assert.Equal(host == named ? "" : named, friend.Ticket.GateIp);
            friend.ToGate();
        }
        // Older games know no gate without an address.
        using (TestClient neighbour = new(home.Invite(), "Ben")) Assert.Equal("127.0.0.1", neighbour.Ticket.GateIp);
    }

    [Fact]
    public void Only_who_plays_a_character_uploads_for_it()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        int Post(string from = "127.0.0.1") => home.Post("faces", Form(anna.Uid, Sign(anna, anna.Uid), "a face"), from).Status;
        // The signature is right both times; the second is refused because Anna plays from
        // 127.0.0.1.
        Assert.Equal([200, 403], [Post(), Post("127.0.0.2")]);
        // It can be taken back, too.
        Assert.Equal("a face", home.Get($"faces/{anna.Uid}"));
        int Show(bool isShown) => anna.Wait<MSG_CG_SHOW_FACEJPG, MSG_ZGC_SHOW_FACEJPG>(new() { ShowFaceJpg = isShown }).Result;
        // Showing works while the face is there. Hiding it deletes the file, hiding it again still
        // answers 1, and showing it afterwards finds nothing.
        Assert.Equal([1, 1, 1, (int)ErrorCode.NotExist], [Show(true), Show(false), Show(false), Show(true)]);
        Assert.Empty(Directory.GetFiles(Path.Combine(home.Data, "files")));
        // The signature stays the same throughout. It stops counting when Anna's connection is cut
        // and counts again once she has resumed.
        home.Cut(anna);
        Assert.Equal(403, Post());
        Assert.Equal(1, anna.Resume());
        Assert.Equal(200, Post());
    }

    [Fact]
    public void One_address_fills_no_disk_with_files_or_names_and_who_is_known_still_comes()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        // Makes one new account with one character and leaves again, so that the guests are not
        // online together.
        int Create(int i)
        {
            using var guest = home.Client("Guest" + i);
            guest.Login();
            return guest.Create("Guest" + i).Result;
        }
        // Together with Anna these make 256 names from one address. The next new one is refused,
        // while Guest0, who is known already, still gets in.
        for (var i = 0; i < 255; i++) Assert.Equal((int)ErrorCode.Success, Create(i));
        using (home.InTown("Guest0")) Assert.Equal((int)ErrorCode.Fail, Create(255));
        // Anna has uploaded nothing yet and is still turned away with 507, so new names and files
        // draw on the same allowance. A day later both are possible again.
        Assert.Equal(507, Post());
        home.PassDay();
        Assert.Equal(200, Post());
        using (home.InTown("Guest255")) { }

        int Post() => home.Post("faces", Form(anna.Uid, Sign(anna, anna.Uid), "a face")).Status;
    }

    [Fact]
    public void One_address_has_few_files_under_way()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        int Post(string from = "127.0.0.1") => home.Post("faces", Form(anna.Uid, Sign(anna, anna.Uid), "a face"), from).Status;
        List<TcpClient> slow = [];
        Patience.Until(() => Post() == 429, () =>
        {
            // Who is too slow is sent away, so they come anew each time.
            slow.ForEach(one => one.Dispose());
            slow = [.. Enumerable.Range(0, 4).Select(_ => new TcpClient("127.0.0.1", new Uri(home.Address).Port))];
            // The head promises 16 MiB, but after the first boundary nothing follows, so the four
            // uploads stay under way and hold their places.
            foreach (var one in slow) one.Client.Send(Encoding.ASCII.GetBytes($"POST /faces HTTP/1.1\r\nHost: x\r\nContent-Type: multipart/form-data; boundary=b\r\nContent-Length: {16 << 20}\r\n\r\n--b\r\n"));
        });
        // The 403 is the usual answer to an address from which Anna doesn't play. A 429 here would
        // mean that one address's slow uploads block another's.
        Assert.Equal(403, Post("127.0.0.2"));
        slow.ForEach(one => one.Dispose());
        // The server may notice the closed connections a little later, so this waits until a place
        // is free.
        Patience.Until(() => Post() == 200, static () => { });
    }

    [Fact]
    public async Task What_fails_writes_few_and_short_lines()
    {
        var lines = new List<string>();
        // The sink is static and shared by the whole process, so it is kept here and put back once
        // the server has ended.
        var sink = Logger.PlatformLog.ErrorSink;
        Logger.PlatformLog.ErrorSink = text =>
        {
            // The server may log from several threads at once, and List is not made for that.
            lock (lines) lines.Add(text);
        };
        // The line break in the message, the %0A in the path and the 9999 letters would each spoil
        // the log if they were written as they come.
        using (var server = new WebServer(false, 0, request => throw new IOException("full\n" + request.Path + new string('x', 9999))).Start())
        using (var web = new HttpClient())
            for (var i = 0; i < 30; i++) await web.GetAsync($"http://127.0.0.1:{server.Port}/{i}%0A", TestContext.Current.CancellationToken);
        Logger.PlatformLog.ErrorSink = sink;
        // Other code in the process may log meanwhile; the word from the exception picks out this
        // server's lines.
        var own = lines.FindAll(line => line.Contains("full"));
        // 30 failed requests may leave 10 lines, so a guest can't fill the log by repeating one.
        Assert.Equal(10, own.Count);
        Assert.All(own, line => Assert.True(line.Length <= 200 && !line.Contains('\n')));
    }

    /// <summary>
    /// A null text means that the answer must not be 200. Besides the ways out of the folder, this
    /// covers a zero character and a directory, which has no content to give.
    /// </summary>
    [Theory]
    [InlineData("Res.xml", "list")]
    [InlineData("Assets_1/Sound/UI.acb", "cues")]
    [InlineData("../secret", null)]
    [InlineData("Assets_1/..%2F..%2Fsecret", null)]
    [InlineData("%2Fetc%2Fpasswd", null)]
    [InlineData("x%00", null)]
    [InlineData("Assets_1", null)]
    public void A_pack_is_given_out_and_nothing_beside_it(string path, string? text)
    {
        var folder = Directory.CreateTempSubdirectory("pack").FullName;
        Directory.CreateDirectory(folder + "/pack/Assets_1/Sound");
        // The secret lies right beside the pack, so a path that climbs one level would really find
        // it.
        foreach (var (file, content) in new[] { ("pack/Res.xml", "list"), ("pack/Assets_1/Sound/UI.acb", "cues"), ("secret", "secret") }) File.WriteAllText(Path.Combine(folder, file), content);
        var pages = new FolderPages(folder + "/pack");
        using (var server = new WebServer(false, 0, pages.Answer).Start())
        using (var web = new TcpClient("127.0.0.1", server.Port))
        {
            // As it stands: other clients make a path plain before they ask.
            web.GetStream().Write(Encoding.ASCII.GetBytes($"GET /{path} HTTP/1.1\r\nHost: here\r\nConnection: close\r\n\r\n"));
            // ReadToEnd returns because the request asks the server to close the connection. The
            // first blank line parts head from body.
            var reply = new StreamReader(web.GetStream()).ReadToEnd().Split("\r\n\r\n", 2);
            Assert.Equal(text, reply[0].Contains(" 200 ") ? reply[1] : null);
        }
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Silent_guests_keep_nobody_out()
    {
        using var home = new TestHome();
        var port = new Uri(home.Address).Port;
        // Three ways to stall: saying nothing, stopping within the first line, and stopping within
        // an upload. 40 of each make 120 connections, which stay open while Anna logs in.
        var guests = new[] { "", "GET / HT", "POST /pictures HTTP/1.1\r\nHost: here\r\nContent-Type: multipart/form-data; boundary=x\r\nContent-Length: 9999\r\n\r\n--x" }
            .SelectMany(text => Enumerable.Repeat(text, 40)).Select(text =>
            {
                var guest = new TcpClient("127.0.0.1", port);
                guest.GetStream().Write(Encoding.ASCII.GetBytes(text));
                return guest;
            }).ToList();
        using var anna = home.InTown("Anna");
        guests.ForEach(guest => guest.Dispose());
    }

    [Fact]
    public async Task No_file_is_too_large_for_memory()
    {
        // 3,221,225,472 bytes is more than an int can count and more than one byte array can hold,
        // so a server that read the file whole would fail.
        const long size = 3L << 30;
        var folder = Directory.CreateTempSubdirectory("large").FullName;
        // Setting the length makes the file large without writing its content.
        using (var file = File.Create(folder + "/film")) file.SetLength(size);
        // The client returns as soon as the head is there; otherwise it would try to gather the 3
        // GiB itself.
        using (var server = new WebServer(false, 0, new FolderPages(folder).Answer).Start())
        using (var web = new HttpClient())
        using (var reply = await web.GetAsync($"http://127.0.0.1:{server.Port}/film", HttpCompletionOption.ResponseHeadersRead, TestContext.Current.CancellationToken))
            Assert.Equal((200, size), ((int)reply.StatusCode, reply.Content.Headers.ContentLength));
        Directory.Delete(folder, true);
    }

    [Fact]
    public void An_upload_that_fails_leaves_nothing()
    {
        var folder = Directory.CreateTempSubdirectory("files").FullName;
        var database = new Database(folder + "/home.db", _ => { });
        var files = new FileStore(database, folder + "/files");
        // HalfFile gives 5000 bytes and then throws, so a partly written file is there to be
        // cleared away.
        Assert.Throws<IOException>(() => files.Write(1, new HalfFile()));
        // The server ends while the file is on its way.
        var late = files.Write(1, new MemoryStream(new byte[5000]));
        database.Dispose();
        // The file is complete but not yet entered in the database. Keep can't enter it any more
        // and has to delete it as it fails; the check below covers this file and the half one.
        Assert.Throws<InvalidOperationException>(() => files.Keep(FileKind.Battle, 1, late));
        Assert.Empty(Directory.GetFiles(folder + "/files"));
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task A_game_joins_the_server_that_runs_here_or_starts_its_own()
    {
        var folder = Directory.CreateTempSubdirectory("visit").FullName;
        HomeOptions Options(string name, int port) => new(TestHome.Content, Path.Combine(folder, name)) { Port = port };
        // Whoever names an address wants that server, so if nobody answers there the visit fails
        // and starts none of its own.
        await Assert.ThrowsAsync<IOException>(() => HomeVisit.Begin(Options("a", 0), "127.0.0.1:1"));
        using (var first = new HomeThread(Options("a", 0) with { IsShared = true }))
        {
            // Here the port is only in the options. A home server answers there, so the game joins
            // it and never makes folder b.
            using var guest = await HomeVisit.Begin(Options("b", first.Home.Port));
            Assert.False(Directory.Exists(Path.Combine(folder, "b")));
            // The folder has its server; two would overwrite each other.
            Assert.Throws<IOException>(() => new Home(Options("a", 0)));
            // Something answers at this port, but not as a home server, so the visit starts its
            // own with a key of its own.
            using var stranger = new WebServer(false, 0, _ => WebReply.Text("something else")).Start();
            using var own = await HomeVisit.Begin(Options("b", stranger.Port));
            Assert.NotEqual(guest.Invitation.PublicKey, own.Invitation.PublicKey);
            using var anna = TestClient.InTown(own.Invitation, "Anna");

            var port = first.Home.Port;
            // An empty address stands for the player's own home; a joined server is called by its
            // address.
            Assert.Equal(($"127.0.0.1:{port}", ""), (guest.Address, own.Address));
            // Whoever has the same folder is at home there, however he wrote it.
            foreach (var written in new[] { $"127.0.0.1:{port}", $"127.1:0{port}", $"anna@0x7f000001:{port}" })
                Assert.Equal(("", $"127.0.0.1:{port}"), (await AddressOf(written, "a"), await AddressOf(written, "c")));
            // A name is put in small letters but not turned into a number.
            Assert.Equal($"localhost:{port}", await AddressOf($"LocalHost:{port}", "c"));

            async Task<string> AddressOf(string written, string home)
            {
                using var visit = await HomeVisit.Begin(Options(home, 0), written);
                return visit.Address;
            }
        }
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task The_secret_for_home_goes_to_nobody_who_only_has_the_public_key_and_the_port()
    {
        var folder = Directory.CreateTempSubdirectory("visit").FullName;
        HomeOptions options = new(TestHome.Content, folder) { Port = 0 };
        HomeVisit second;
        using (var home = new HomeThread(options))
        {
            second = await HomeVisit.Begin(options);
            var (host, port) = second.Invitation.Login;
            // The right port proves itself; the next one up must not pass for home.
            Assert.True(await second.IsHomeAt(host, port));
            Assert.False(await second.IsHomeAt(host, port + 1));
        }
        var known = second.Invitation;
        // The first server has ended, and this one takes its port and repeats what anyone could
        // have read there: the mark, the public key and the tables. The slice turns a path such as
        // /UrlConfig.xml into UrlConfig to find the table with that id.
        using var thief = new WebServer(false, new Uri(known.Pages).Port, request => WebReply.Text(request.Path.Value switch
        {
            "/" => HomePages.Mark,
            "/PublicKey" => known.PublicKey,
            var page => known.Tables.FirstOrDefault(table => table.Contains($"\"{page![1..^4]}\"")) ?? "",
        })).Start();
        Assert.Equal(known.Pages, $"http://127.0.0.1:{thief.Port}/");
        // The public answers all match, so this is false only if home has to prove something more.
        Assert.False(await second.IsHomeAt(known.Login.Host, known.Login.Port));
        // The player may still join it when he names it, but it counts as a foreign server: the
        // address is not empty.
        using var visit = await HomeVisit.Begin(options, $"127.0.0.1:{thief.Port}");
        Assert.Equal($"127.0.0.1:{thief.Port}", visit.Address);
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task Home_is_at_one_address_of_this_machine_and_whoever_answers_at_another_is_a_stranger()
    {
        var folder = Directory.CreateTempSubdirectory("visit").FullName;
        // Being open, the server also answers at 127.0.0.2. Even there, with the same folder, it
        // is taken for a stranger, while localhost counts as 127.0.0.1.
        HomeOptions options = new(TestHome.Content, folder) { Port = 0, IsOpen = true };
        using (var home = new HomeThread(options))
            foreach (var (host, address) in new[] { ("127.0.0.1", ""), ("localhost", ""), ("127.0.0.2", $"127.0.0.2:{home.Home.Port}") })
            {
                using var visit = await HomeVisit.Begin(options, $"{host}:{home.Home.Port}");
                Assert.Equal(address, visit.Address);
            }
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task Who_names_an_older_address_is_let_in_only_where_that_server_is_now()
    {
        var folder = Directory.CreateTempSubdirectory("visit").FullName;
        HomeOptions Options(string name, int port = 0) => new(TestHome.Content, Path.Combine(folder, name)) { Port = port };
        FormerServer known, unnoted;
        using (var before = new HomeThread(Options("friend")))
        {
            var invitation = (await Invitation.Ask($"127.0.0.1:{before.Home.Port}"))!;
            // Two notes of the same old address, one with the server's public key and one without.
            known = new($"127.0.0.1:{before.Home.Port}", [], [invitation.PublicKey]);
            unnoted = known with { PublicKeys = [] };
            // It is still there, and whoever passes its answers on isn't it.
            using var relay = new WebServer(false, 0, request => WebReply.Text(invitation.Get(request.Path).Result ?? "")).Start();
            Assert.Equal((false, false), (await IsKnown(relay.Port, known), await IsKnown(relay.Port, unnoted)));
        }
        using var friend = new HomeThread(Options("friend"));
        using var other = new HomeThread(Options("other"));
        // Without a note the player's word counts.
        Assert.Equal((true, false, true), (await IsKnown(friend.Home.Port, known), await IsKnown(other.Home.Port, known), await IsKnown(friend.Home.Port, unnoted)));
        var older = new Uri($"http://{known.Place}").Port;
        using (new HomeThread(Options("heir", older)))
            Assert.Equal((true, false, false), (await IsKnown(friend.Home.Port, known), await IsKnown(friend.Home.Port, unnoted), await IsKnown(older, known)));
        Directory.Delete(folder, true);

        // Begin refuses with an IOException, which becomes false here; other exceptions still fail
        // the test.
        async Task<bool> IsKnown(int port, FormerServer former)
        {
            try
            {
                // One more digit makes another port.
                using var visit = await HomeVisit.Begin(Options("own"), $"127.0.0.1:{port}", former: [former], said: $"127.0.0.1:{port}7");
                return true;
            }
            catch (IOException)
            {
                return false;
            }
        }
    }

    [Fact]
    public async Task Games_that_start_in_the_same_instant_share_one_server()
    {
        var folder = Directory.CreateTempSubdirectory("visit").FullName;
        // Port 0 gives them no common port to look at, so they can find one another only through
        // the folder. The patience lets the slower ones wait for the one that starts.
        HomeOptions options = new(TestHome.Content, folder) { Port = 0, Patience = TimeSpan.FromMinutes(5) };
        var visits = await Task.WhenAll(Enumerable.Range(0, 3).Select(_ => Task.Run(() => HomeVisit.Begin(options))));
        Assert.Single(visits, visit => visit.IsOwn);
        Assert.Single(visits.Select(visit => visit.Invitation.Pages).Distinct());
        foreach (var visit in visits) visit.Dispose();
        Directory.Delete(folder, true);
    }

    [Theory]
    [InlineData(false)]
    // One that runs alone is its keeper's to start again.
    [InlineData(true)]
    public async Task A_game_whose_server_ends_with_another_window_goes_on_with_its_own(bool isAlone)
    {
        var folder = Directory.CreateTempSubdirectory("visit").FullName;
        HomeOptions options = new(TestHome.Content, Path.Combine(folder, "own")) { Port = 0 };
        HomeVisit second;
        TestClient anna;
        using (var first = new HomeThread(options with { IsShared = isAlone }))
        {
            second = await HomeVisit.Begin(options);
            anna = TestClient.InTown(second.Invitation, "Anna");
            Assert.True(await IsThere(second));
        }
        // Somebody else, who lets all come, is quicker.
        using (new HomeThread(new(TestHome.Content, Path.Combine(folder, "other")) { Port = new Uri(second.Invitation.Pages).Port, IsShared = true }))
        {
            // The port answers again, but as another home, so the visit must notice that its
            // server has ended. It counts as borrowed only if that server belonged to another
            // game's window.
            Assert.Equal((false, true, !isAlone), (await IsThere(second), second.HasEnded, second.IsBorrowed));
            // The stranger holds the port, yet the game gets its own server on the old folder.
            using var third = await HomeVisit.Begin(options, isAtHome: true);
            Assert.True(third.IsOwn && await IsThere(third));
            using var again = new TestClient(third.Invitation, "Anna");
            // Anna's session began on the ended server and goes on here, because both servers work
            // on the same folder. That is why she is disposed of only afterwards.
            Assert.Equal((int)ErrorCode.Success, again.GoOn(anna));
        }
        anna.Dispose();
        Directory.Delete(folder, true);

        static Task<bool> IsThere(HomeVisit visit) => visit.IsHomeAt(visit.Invitation.Login.Host, visit.Invitation.Login.Port);
    }

    [Fact]
    public async Task Who_leaves_does_not_wait_for_a_program_that_has_the_data_open()
    {
        var folder = Directory.CreateTempSubdirectory("held").FullName;
        using (new Database(Path.Combine(folder, "home.db"), _ => { }))
        {
            using CancellationTokenSource leaving = new();
            leaving.Cancel();
            // With a day's patience the test would hang if the wait for the data did not heed the
            // cancelled token. Giving up shows as an IOException, like other failed visits.
            await Assert.ThrowsAsync<IOException>(() => HomeVisit.Begin(new(TestHome.Content, folder) { Port = 0, Patience = TimeSpan.FromDays(1), Leaving = leaving.Token }));
        }
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// The default port is left out of the line, another one is added after a colon, and without an
    /// address the host is told that there is no network.
    /// </summary>
    [Theory]
    [InlineData("192.168.1.7", HomeOptions.DefaultPort, "    ./play --server 192.168.1.7\n")]
    [InlineData("192.168.1.7", 27183, "    ./play --server 192.168.1.7:27183\n")]
    [InlineData(null, 27183, "no network")]
    public void A_host_reads_what_his_friends_type(string? address, int port, string line) =>
        Assert.Contains(line, ServerRun.Invite(address == null ? null : IPAddress.Parse(address), port).ReplaceLineEndings("\n"));

    [Fact]
    public void A_server_whose_port_is_taken_has_the_same_other_one_each_time()
    {
        using var taken = Door.Bind(false, 0);
        var port = ((IPEndPoint)taken.LocalEndPoint!).Port;
        // The socket is closed on return, so the port is free again for the second call. A random
        // choice would most likely differ between the two.
        int Next()
        {
            using var socket = Door.Bind(false, port);
            return ((IPEndPoint)socket.LocalEndPoint!).Port;
        }
        Assert.Equal(Next(), Next());
    }

    [Fact]
    public async Task Another_players_game_is_left_alone_and_ones_own_is_found_wherever_it_runs()
    {
        var folder = Directory.CreateTempSubdirectory("visit").FullName;
        HomeOptions Options(string name, int port) => new(TestHome.Content, Path.Combine(folder, name)) { Port = port };
        using (var others = await HomeVisit.Begin(Options("a", 0)))
        {
            var taken = new Uri(others.Invitation.Pages).Port;
            // At this port the game finds a server with another folder, leaves it alone and starts
            // its own elsewhere. The second game with folder b has to find that one, though it
            // isn't at the port in the options.
            using var first = await HomeVisit.Begin(Options("b", taken));
            using var second = await HomeVisit.Begin(Options("b", taken));
            Assert.Equal((true, false), (first.IsOwn, second.IsOwn));
            Assert.Equal(first.Invitation.PublicKey, second.Invitation.PublicKey);
            Assert.NotEqual(others.Invitation.PublicKey, first.Invitation.PublicKey);
        }
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// One page per row is answered wrongly: a table with another id, broken XML, an empty table,
    /// odd charsets, and a redirect to a local file. The first row's empty path matches no request,
    /// so it shows that the plain answers alone are enough to be joined.
    /// </summary>
    [Theory]
    [InlineData("", "", true)]
    [InlineData("/SpaceConfig.xml", "<idspace id='UIMapping'><row id='1' name='Panel_Login' path='elsewhere'/></idspace>", false)]
    [InlineData("/UrlConfig.xml", "<idspace id='UrlConfig'><row", false)]
    [InlineData("/ServerList.xml", "", false)]
    [InlineData("/", "home server 1", false, "text/plain; charset=nonsense")]
    [InlineData("/", "home server 1", false, "text/plain; charset=utf-7")]
    [InlineData("/PublicKey", "", false, "text/plain", "file:///etc/hosts")]
    public async Task A_server_is_joined_only_for_the_tables_that_it_was_asked_for(string path, string text, bool isHome, string type = "text/plain", string? elsewhere = null)
    {
        WebReply Answer(HttpRequest request)
        {
            var asked = request.Path.Value!;
            // Pages not under test get the least that passes: the mark for the root, else a table
            // whose id is the file's name, such as UrlConfig for /UrlConfig.xml.
            if (asked != path) return WebReply.Text(asked == "/" ? HomePages.Mark : $"<idspace id='{Path.GetFileNameWithoutExtension(asked)}'><row id='1'/></idspace>");
            if (elsewhere != null) request.HttpContext.Response.Headers.Location = elsewhere;
            return new(elsewhere == null ? 200 : 302, type, new MemoryStream(Encoding.UTF8.GetBytes(text)));
        }
        using var server = new WebServer(false, 0, Answer).Start();
        Assert.Equal(isHome, await Invitation.Ask($"127.0.0.1:{server.Port}") != null);
    }

    /// <summary>As if the disk were full after the first bytes.</summary>
    sealed class HalfFile : MemoryStream
    {
        public override void CopyTo(Stream destination, int bufferSize)
        {
            // The flush pushes the bytes out before the failure, so the file really has content
            // when the exception comes.
            destination.Write(new byte[5000]);
            destination.Flush();
            throw new IOException("full");
        }
    }

    /// <summary>
    /// Uploads as the game does, to the address in the table that the client was given, and returns
    /// the name under which the server keeps the file. Fails the test unless the status is 200 and
    /// the code in the answer is 1.
    /// </summary>
    static string Upload(TestHome home, TestClient anna, string column, string content)
    {
        var address = anna.Row("UrlConfig").GetString(column);
        // Post takes a path without its leading slash, so the host and that slash are cut off.
        var (status, text) = home.Post(new Uri(address).AbsolutePath[1..], Form(anna.Uid, Sign(anna, anna.Uid), content));
        var answer = JsonDocument.Parse(text).RootElement;
        Assert.Equal((200, 1), (status, answer.GetProperty("code").GetInt32()));
        return answer.GetProperty("message").GetString()!;
    }

    /// <summary>
    /// The hash covers the uid in digits followed directly by the token from the player's
    /// SpaceConfig table: uid 12 and token ab give the MD5 of 12ab, in small hex letters. The uid
    /// is a parameter so that a test can sign for somebody else.
    /// </summary>
    static string Sign(TestClient anna, int uid) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(uid + anna.Row("SpaceConfig").GetString("token"))));

    /// <summary>
    /// Checks nothing, so that tests can send wrong uids, tokens and empty files. The file name is
    /// the same for battles, pictures and faces; the kind follows from the path posted to.
    /// </summary>
    static MultipartFormDataContent Form(int uid, string token, string content) => new()
    {
        { new StringContent(uid.ToString()), "uid" }, { new StringContent(token), "token" }, { new ByteArrayContent(Encoding.UTF8.GetBytes(content)), "file", "face.png" },
    };
}
