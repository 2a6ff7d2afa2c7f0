using System.Net.Http;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Threading.Tasks;

namespace HomeServer.Tests;

public class WebTests
{
    [Fact]
    public void Battles_and_pictures_come_and_go_by_name()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        string Battle(int number) => anna.Wait<MSG_CG_GET_CROSS_VIDEO, MSG_ZGC_GET_CROSS_VIDEO>(new() { VedioId = number }).VideoName;
        Assert.Equal("", Battle(1));
        var names = Enumerable.Range(0, 22).Select(i => Upload(home, anna, "upGameVideoUrl", "battle " + i)).ToList();
        Assert.Equal([names[21], names[20], names[2], ""], [Battle(1), Battle(2), Battle(20), Battle(21)]);
        Assert.Equal("battle 21", home.Get($"battles?filePath={names[21]}&videoType=1"));
        Assert.Equal(20, Directory.GetFiles(Path.Combine(home.Data, "files")).Length);

        var picture = Upload(home, anna, "upPhotoUrl", "face\r\n\r\n--of Anna");
        Assert.Equal("face\r\n\r\n--of Anna", home.Get("pictures/" + picture));
        Assert.Equal("face\r\n\r\n--of Anna", home.Get($"pictures/{picture}/?uid={anna.Uid}&token={Sign(anna, anna.Uid)}"));
        int Show(TestClient client) => client.Wait<MSG_CG_UPLOAD_PHOTO, MSG_ZGC_UPLOAD_PHOTO>(new() { PhotoName = picture }).Result;
        Assert.Equal([(int)ErrorCode.NotExist, 1], [Show(ben), Show(anna)]);
        Assert.Equal([picture], ben.Wait<MSG_CG_PHOTO_LIST, MSG_ZGC_PHOTO_LIST>(new() { OwnerUid = anna.Uid }).PhotoList);
        int Remove(TestClient client) => client.Wait<MSG_CG_REMOVE_PHOTO, MSG_ZGC_REMOVE_PHOTO>(new() { PhotoName = picture }).Result;
        Assert.Equal([(int)ErrorCode.NotExist, 1, (int)ErrorCode.NotExist], [Remove(ben), Remove(anna), Remove(anna)]);
        Assert.Throws<AggregateException>(() => home.Get("pictures/" + picture));
    }

    [Fact]
    public void Nobody_uploads_for_others_or_too_much_or_reads_what_is_no_upload()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        Assert.Equal(403, home.Post("pictures", Form(anna.Uid, "guessed", "x")).Status);
        Assert.Equal(403, home.Post("pictures", Form(4711, Sign(anna, 4711), "x")).Status);
        Assert.Equal(400, home.Post("pictures", Form(anna.Uid, Sign(anna, anna.Uid), "")).Status);
        Assert.Equal(400, home.Post("pictures", new StringContent("no form")).Status);
        Assert.Equal(413, home.Post("battles", Form(anna.Uid, Sign(anna, anna.Uid), new string('x', 17 << 20))).Status);
        foreach (var path in new[] { "pictures/..%2Fhome.db", "pictures/%2Fetc%2Fpasswd", "battles?filePath=../gate-key.pem", "gate-key.pem", "battles" })
            Assert.Throws<AggregateException>(() => home.Get(path));
    }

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
        foreach (var (file, content) in new[] { ("pack/Res.xml", "list"), ("pack/Assets_1/Sound/UI.acb", "cues"), ("secret", "secret") }) File.WriteAllText(Path.Combine(folder, file), content);
        var reply = new FolderPages(folder + "/pack").Answer(new("GET", "/" + path, "", new Dictionary<string, string>(), []));
        Assert.Equal(text, reply.Status == 200 ? Encoding.UTF8.GetString(reply.Body) : null);
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task A_game_joins_the_server_that_runs_here_or_starts_its_own()
    {
        var folder = Directory.CreateTempSubdirectory("visit").FullName;
        HomeOptions Options(string name, int port) => new(TestHome.Content, Path.Combine(folder, name)) { Port = port };
        await Assert.ThrowsAsync<IOException>(() => HomeVisit.Begin(Options("a", 0), "127.0.0.1:1"));
        using (var first = new HomeThread(Options("a", 0)))
        {
            using var guest = await HomeVisit.Begin(Options("b", first.Home.Port));
            Assert.False(Directory.Exists(Path.Combine(folder, "b")));
            // The folder has its server; two would overwrite each other.
            Assert.Throws<IOException>(() => new Home(Options("a", 0)));
            using var stranger = new WebServer(false, 0, _ => WebReply.Text("something else")).Start();
            using var own = await HomeVisit.Begin(Options("b", stranger.Port));
            Assert.NotEqual(guest.Invitation.PublicKey, own.Invitation.PublicKey);
            using var anna = TestClient.InTown(own.Invitation, "Anna");
        }
        Directory.Delete(folder, true);
    }

    static string Upload(TestHome home, TestClient anna, string column, string content)
    {
        var address = anna.Row("UrlConfig").GetString(column);
        var (status, text) = home.Post(new Uri(address).AbsolutePath[1..], Form(anna.Uid, Sign(anna, anna.Uid), content));
        var answer = JsonDocument.Parse(text).RootElement;
        Assert.Equal((200, 1), (status, answer.GetProperty("code").GetInt32()));
        return answer.GetProperty("message").GetString()!;
    }

    static string Sign(TestClient anna, int uid) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(uid + anna.Row("SpaceConfig").GetString("token"))));

    static MultipartFormDataContent Form(int uid, string token, string content) => new()
    {
        { new StringContent(uid.ToString()), "uid" }, { new StringContent(token), "token" }, { new ByteArrayContent(Encoding.UTF8.GetBytes(content)), "file", "face.png" },
    };
}
