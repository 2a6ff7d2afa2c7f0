using System.Net;
using System.Net.Http;
using System.Security.Cryptography;
using System.Threading.Tasks;

namespace HomeServer;

/// <summary>What a client must know of a home server before it logs in: the server's key, and the tables that lead to it.</summary>
/// <param name="Pages">Address of its web pages, with a slash at its end.</param>
/// <param name="Tables">Texts for <see cref="DataListManager.Parse"/>, to take the place of the client's own.</param>
public sealed record Invitation(string Pages, string PublicKey, IReadOnlyList<string> Tables)
{
    public const string ThisMachine = "127.0.0.1";

    static readonly string[] tables = ["ServerList", "UrlConfig", "SpaceConfig"];

    /// <summary>Of the login server.</summary>
    public (string Host, int Port) Login
    {
        get
        {
            DataListManager read = new();
            read.Parse(null, Tables[0]);
            return read.GetData(tables[0], 1) is { } row ? (row.GetString("IP"), row.GetInt("Port")) : ("", 0);
        }
    }

    /// <param name="address">A host, or "host:port".</param>
    /// <returns>None when no home server answers there.</returns>
    public static async Task<Invitation?> Ask(string address)
    {
        if (PageOf(address) is not { } page) return null;
        // The name stands for several addresses, and another program may have the port at one where no home server listens.
        if (page.Host == "localhost") page = new UriBuilder(page) { Host = ThisMachine }.Uri;
        return await Try(async web =>
        {
            if (await web.GetStringAsync(page) != HomePages.Mark) return null;
            var key = await web.GetStringAsync(new Uri(page, "PublicKey"));
            return new Invitation(page.AbsoluteUri, key, await Task.WhenAll(tables.Select(table => AskTable(web, page, table))));
        });
    }

    /// <inheritdoc cref="Ask"/>
    public static Uri? PageOf(string address) =>
        Uri.TryCreate($"http://{address}{(address.Contains(':') ? "" : $":{HomeOptions.DefaultPort}")}/", UriKind.Absolute, out var page) ? page : null;

    /// <returns>None for a page that the server doesn't have.</returns>
    public Task<string?> Get(string page) => Try(web => web.GetStringAsync(new Uri(new(Pages), page))!);

    /// <summary>The public key, if the server has the secret half; <see cref="FormerServer.NoKey"/> when it can't prove it, as older ones.</summary>
    /// <returns>None without an answer.</returns>
    public Task<string?> ProveKey() => Try(async web =>
    {
        var question = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        using var answer = await web.GetAsync(new Uri(new(Pages), HomePages.Signature + question));
        if (answer.StatusCode == HttpStatusCode.NotFound) return FormerServer.NoKey;
        // Several stand in one note, with blanks between them.
        return !PublicKey.Contains(' ') && KeyRing.IsSigned(question, await answer.EnsureSuccessStatusCode().Content.ReadAsStringAsync(), PublicKey) ? PublicKey : FormerServer.NoKey;
    });

    /// <summary>Whether the server still proves its key, and has its login at that host and port: after its end anybody may take its ports.</summary>
    public async Task<bool> IsStillAt(string host, int port)
    {
        // Both at once: it may be far away.
        var list = Try<string>(async web => await AskTable(web, new(Pages), tables[0]));
        return await ProveKey() == PublicKey && await list is { } now && (this with { Tables = [now] }).Login == (host, port);
    }

    static async Task<T?> Try<T>(Func<HttpClient, Task<T?>> ask) where T : class
    {
        using var web = new HttpClient(new SocketsHttpHandler { UseProxy = false }) { Timeout = TimeSpan.FromSeconds(5), MaxResponseContentBufferSize = 1 << 16 };
        try
        {
            return await ask(web);
        }
        // Also for texts in no known letters, for a page that leads to a file, and for tables that are none.
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or InvalidOperationException or NotSupportedException
            or FormatException or InvalidDataException)
        {
            return null;
        }
    }

    // A table of another name would take the place of one of the game's own.
    static async Task<string> AskTable(HttpClient web, Uri page, string name)
    {
        var text = await web.GetStringAsync(new Uri(page, name + ".xml"));
        DataListManager read = new();
        return read.Parse(null, text) && read.IsParse(name) ? text : throw new InvalidDataException($"that is no {name}");
    }
}
