using System;
using System.IO;
using System.Net;
using System.Net.Http;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Platform.Core;
using Platform.Devices;

namespace Platform.Net;

/// <summary>
/// A transfer beside the game, begun at once. Only the bytes received change within a frame; that it is done shows at the start of one.
/// Addresses of the form "jar:file://...!/assets/x" read a file that came with the program.
/// </summary>
public sealed class HttpRequest : IOperation, IDisposable
{
    static readonly HttpClient client = NewClient();

    readonly CancellationTokenSource stop = new();
    long received, expected = -1;
    bool disposed;

    HttpRequest(string url, Func<HttpRequestMessage> message, float timeout)
    {
        Url = url;
        if (timeout > 0) stop.CancelAfter(TimeSpan.FromSeconds(timeout));
        Task.Run(() => Run(message));
    }

    public string Url { get; }
    public bool Done { get; private set; }
    public float Progress => Done ? 1 : expected > 0 ? Math.Min(1, (float)Interlocked.Read(ref received) / expected) : 0;
    public long BytesReceived => Interlocked.Read(ref received);

    /// <summary>0 when no answer came.</summary>
    public int Status { get; private set; }
    /// <summary>An answer of 400 or above.</summary>
    public bool IsHttpError => Status >= 400;
    /// <summary>No whole answer: no way there, cut off, out of time.</summary>
    public bool IsNetworkError { get; private set; }
    /// <summary>Empty when all went well.</summary>
    public string Error { get; private set; } = "";
    public byte[] Body { get; private set; } = [];
    public string Text => Encoding.UTF8.GetString(Body);

    /// <param name="timeout">Seconds for the whole transfer; 0 waits without end.</param>
    public static HttpRequest Get(string url, float timeout = 0) => new(url, () => new(HttpMethod.Get, url), timeout);
    public static HttpRequest Post(string url, HttpForm form, float timeout = 0) => new(url, () => new(HttpMethod.Post, url) { Content = form.Content }, timeout);
    public static HttpRequest Post(string url, byte[] body, float timeout = 0) => new(url, () => new(HttpMethod.Post, url) { Content = new ByteArrayContent(body) }, timeout);

    /// <summary>Breaks off what still runs; it never becomes done then.</summary>
    public void Dispose()
    {
        disposed = true;
        stop.Cancel();
    }

    async Task Run(Func<HttpRequestMessage> message)
    {
        var status = 0;
        var error = "";
        byte[] body = [];
        var broken = false;
        try
        {
            if (Url.StartsWith("jar:file:", StringComparison.Ordinal)) (status, body) = (200, await File.ReadAllBytesAsync(AssetPath.Resolve(Url), stop.Token));
            else
            {
                using var request = message();
                using var answer = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, stop.Token);
                status = (int)answer.StatusCode;
                if (status >= 400) error = $"HTTP {status} {answer.ReasonPhrase}";
                expected = answer.Content.Headers.ContentLength ?? -1;
                body = await ReadBody(answer);
            }
        }
        catch (Exception e)
        {
            (broken, error) = (true, e is OperationCanceledException ? "out of time" : e.Message);
        }
        FrameLoop.Post(() =>
        {
            if (!disposed) (Status, Body, Error, IsNetworkError, Done) = (status, body, error, broken, true);
        });
    }

    async Task<byte[]> ReadBody(HttpResponseMessage answer)
    {
        await using var stream = await answer.Content.ReadAsStreamAsync(stop.Token);
        using MemoryStream whole = new();
        var part = new byte[64 * 1024];
        for (int read; (read = await stream.ReadAsync(part, stop.Token)) > 0; Interlocked.Add(ref received, read)) whole.Write(part, 0, read);
        return whole.ToArray();
    }

    static HttpClient NewClient()
    {
        HttpClient client = new(new SocketsHttpHandler { AutomaticDecompression = DecompressionMethods.None, UseCookies = false }) { Timeout = Timeout.InfiniteTimeSpan };
        client.DefaultRequestHeaders.ExpectContinue = false;
        return client;
    }
}
