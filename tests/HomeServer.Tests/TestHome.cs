using System.Net.Http;
using System.Threading;
using CryptoUtility;
using DataProperty;

namespace HomeServer.Tests;

/// <summary>A home server of its own for a test, with its folder, its clock and its web pages.</summary>
sealed class TestHome : IDisposable
{
    static readonly HttpClient web = new();
    readonly ManualTime time = new();
    Home home;

    readonly string content;

    public TestHome(string? data = null, string? content = null)
    {
        this.content = content ?? Content;
        Data = data ?? Directory.CreateTempSubdirectory("home").FullName;
        home = Start();
    }

    public static string Content { get; } = FindContent();

    public string Data { get; }
    public List<string> Log { get; } = [];
    public string Address => $"http://127.0.0.1:{home.Port}/";

    public string Get(string path) => web.GetStringAsync(Address + path).Result;

    public (int Status, string Text) Post(string path, HttpContent content)
    {
        using var reply = web.PostAsync(Address + path, content).Result;
        return ((int)reply.StatusCode, reply.Content.ReadAsStringAsync().Result);
    }

    /// <summary>The row of a table that the server gives out.</summary>
    public Data Row(string table)
    {
        var tables = new DataListManager();
        tables.Parse(null, Get(table + ".xml"));
        return tables.GetData(table, 1)!;
    }

    public string OpenKey(string key) => RSAHelper.DecryptString(key, Get("PublicKey"));

    /// <summary>Lets time pass in steps of a tenth of a second.</summary>
    public void Pass(double seconds)
    {
        for (var steps = (int)Math.Round(seconds * 10); steps > 0; steps--)
        {
            time.Pass(0.1);
            home.Step();
        }
    }

    /// <summary>Returns once the server has noticed that the character's link broke.</summary>
    public void AwaitCut(int uid) => Assert.True(SpinWait.SpinUntil(() => !home.IsLinked(uid), 30_000));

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

    public void Restart()
    {
        home.Dispose();
        home = Start();
    }

    public void Dispose()
    {
        home.Dispose();
        Directory.Delete(Data, true);
    }

    Home Start() => new(new(content, Data)
    {
        Port = 0, Clock = time,
        Log = text =>
        {
            lock (Log) Log.Add(text);
        },
    });

    static string FindContent()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Game.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return Path.Combine(folder, "content");
    }
}
