using System.Net;
using System.Net.Http;
using System.Net.Sockets;
using Helpers;
using Microsoft.Data.Sqlite;

namespace HomeServer.Tests;

/// <summary>A home server of its own for a test, with its folder, its clock and its web pages.</summary>
sealed class TestHome : IDisposable
{
    static readonly HttpClient web = new();
    readonly ManualTime time = new();
    Home home;

    readonly string content;

    /// <param name="offset">Hours by which its clock is ahead of UTC, where it is midnight.</param>
    public TestHome(string? data = null, string? content = null, int offset = 0)
    {
        time.Zone = TimeZoneInfo.CreateCustomTimeZone("here", TimeSpan.FromHours(offset), null, null);
        this.content = content ?? Content;
        Data = data ?? Directory.CreateTempSubdirectory("home").FullName;
        home = Start();
    }

    public static string Content { get; } = Helpers.Repository.Content;

    public string Data { get; }
    public List<string> Log { get; } = [];
    public string Address => $"http://127.0.0.1:{home.Port}/";

    public string Get(string path) => web.GetStringAsync(Address + path).Result;

    /// <param name="host">By which the guest calls this machine.</param>
    /// <param name="from">The guest's own address.</param>
    public string Get(string path, string host, string from = "127.0.0.1")
    {
        using var guest = Guest(from);
        using var request = new HttpRequestMessage(HttpMethod.Get, Address + path);
        request.Headers.TryAddWithoutValidation("Host", host);
        using var reply = guest.Send(request);
        return reply.Content.ReadAsStringAsync().Result;
    }

    /// <param name="from">The guest's own address.</param>
    public (int Status, string Text) Post(string path, HttpContent content, string from = "127.0.0.1")
    {
        using var guest = Guest(from);
        using var reply = guest.PostAsync(Address + path, content).Result;
        return ((int)reply.StatusCode, reply.Content.ReadAsStringAsync().Result);
    }

    public Invitation Invite() => Invitation.Ask($"127.0.0.1:{home.Port}").Result!;

    public TestClient Client(string name, string secret = "open sesame", string version = "1.9.0.0") => new(Invite(), name, secret, version);

    public TestClient InTown(string name) => TestClient.InTown(Invite(), name);

    /// <inheritdoc cref="Home.TurnTo"/>
    public void TurnTo(TestClient client, int task) => Assert.True(home.TurnTo(client.Uid, task));

    /// <summary>Breaks the client's link and returns once the server has noticed.</summary>
    public void Cut(TestClient client)
    {
        client.HangUp();
        AwaitLoss(client.Uid);
    }

    public void CutAndReturn(TestClient client)
    {
        Cut(client);
        Assert.Equal((int)ErrorCode.Success, client.Resume());
    }

    /// <summary>Returns once the server has noticed that the character's link is broken.</summary>
    public void AwaitLoss(int uid) => Patience.Until(() => !home.IsLinked(uid), static () => { });

    /// <summary>Lets time pass in steps of a tenth of a second.</summary>
    public void Pass(double seconds)
    {
        for (var steps = (int)Math.Round(seconds * 10); steps > 0; steps--)
        {
            time.Pass(0.1);
            home.Step();
        }
    }

    /// <summary>A day in which nothing is asked.</summary>
    public void PassDay() => PassAtOnce(86400);

    /// <summary>Without a step for each moment.</summary>
    public void PassAtOnce(double seconds) => time.Pass(seconds);

    /// <inheritdoc cref="ManualTime.Turn"/>
    public void TurnDate(int days) => time.Turn(days);

    /// <summary>A folder like the game's content, with another table.</summary>
    public static string ContentWith(string table, string rows)
    {
        var folder = Directory.CreateTempSubdirectory("content").FullName;
        foreach (var part in new[] { "Grid", "XML/Client", "XML/Server" })
        {
            Directory.CreateDirectory(Path.Combine(folder, part));
            foreach (var file in Directory.GetFiles(Path.Combine(Content, part))) File.Copy(file, Path.Combine(folder, part, Path.GetFileName(file)));
        }
        File.WriteAllText(Path.Combine(folder, "XML", "Client", table + ".xml"), $"<idspace id='{table}'>{rows}</idspace>");
        return folder;
    }

    /// <param name="between">What happens to its folder meanwhile.</param>
    public void Restart(Action? between = null)
    {
        home.Dispose();
        between?.Invoke();
        home = Start();
    }

    /// <summary>Nothing can be kept then that the trigger forbids, as if the disk were full.</summary>
    /// <param name="trigger">As in "BEFORE UPDATE OF level ON characters WHEN old.birthday = ''".</param>
    public void RestartFull(string trigger) => Restart(() =>
    {
        using var connection = new SqliteConnection($"Data Source={Path.Combine(Data, "home.db")};Pooling=False");
        connection.Open();
        using var command = connection.CreateCommand();
        command.CommandText = $"CREATE TRIGGER full {trigger} BEGIN SELECT RAISE(ABORT, 'full'); END";
        command.ExecuteNonQuery();
    });

    public void Dispose()
    {
        home.Dispose();
        Directory.Delete(Data, true);
    }

    static HttpClient Guest(string from) => new(new SocketsHttpHandler
    {
        ConnectCallback = async (connection, stop) =>
        {
            var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
            socket.Bind(new IPEndPoint(IPAddress.Parse(from), 0));
            await socket.ConnectAsync(connection.DnsEndPoint, stop);
            return new NetworkStream(socket, true);
        },
    });

    Home Start() => new(new(content, Data)
    {
        Port = 0, Clock = time,
        Log = text =>
        {
            lock (Log) Log.Add(text);
        },
    });
}
