using System.Net.Http;
using System.Threading.Tasks;

namespace HomeServer;

/// <summary>What a client must know of a home server before it logs in: the server's key, and the tables that lead to it.</summary>
/// <param name="Pages">Address of its web pages, with a slash at its end.</param>
/// <param name="Tables">Texts for <see cref="DataListManager.Parse"/>, to take the place of the client's own.</param>
public sealed record Invitation(string Pages, string PublicKey, IReadOnlyList<string> Tables)
{
    static readonly string[] tables = ["ServerList", "UrlConfig", "SpaceConfig"];

    /// <param name="address">A host, or "host:port".</param>
    /// <returns>None when no home server answers there.</returns>
    public static async Task<Invitation?> Ask(string address)
    {
        using var web = NewClient();
        if (!Uri.TryCreate($"http://{address}{(address.Contains(':') ? "" : $":{HomeOptions.DefaultPort}")}/", UriKind.Absolute, out var page)) return null;
        try
        {
            if (await web.GetStringAsync(page) != HomePages.Mark) return null;
            var key = await web.GetStringAsync(new Uri(page, "PublicKey"));
            return new(page.AbsoluteUri, key, await Task.WhenAll(tables.Select(table => AskTable(web, page, table))));
        }
        // Also for texts in no known letters, for a page that leads to a file, and for tables that are none.
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or InvalidOperationException or FormatException or InvalidDataException)
        {
            return null;
        }
    }

    /// <summary>All games on its machine may join.</summary>
    public async Task<bool> IsShared()
    {
        using var web = NewClient();
        try
        {
            using var answer = await web.GetAsync(new Uri(new(Pages), HomePages.Shared));
            return answer.IsSuccessStatusCode;
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException)
        {
            return false;
        }
    }

    static HttpClient NewClient() =>
        new(new SocketsHttpHandler { UseProxy = false }) { Timeout = TimeSpan.FromSeconds(5), MaxResponseContentBufferSize = 1 << 16 };

    // A table of another name would take the place of one of the game's own.
    static async Task<string> AskTable(HttpClient web, Uri page, string name)
    {
        var text = await web.GetStringAsync(new Uri(page, name + ".xml"));
        DataListManager read = new();
        return read.Parse(null, text) && read.IsParse(name) ? text : throw new InvalidDataException($"that is no {name}");
    }
}
