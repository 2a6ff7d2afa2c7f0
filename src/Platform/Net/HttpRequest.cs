using System;
using System.Diagnostics;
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
    /// <summary>Seconds without a byte after which a line counts as dead.</summary>
    public const float DefaultSilence = 15;
    public const int DefaultMaxBytes = 64 << 20;

    static readonly HttpClient client = NewClient();

    readonly CancellationTokenSource stop = new();
    readonly long begun = Stopwatch.GetTimestamp();
    readonly float timeout, silence;
    readonly int maxBytes;
    long received, expected = -1;
    bool disposed;

    HttpRequest(string url, HttpContent? upload, float timeout, float silence, int maxBytes)
    {
        Url = url;
        (this.timeout, this.silence, this.maxBytes) = (timeout, silence, maxBytes);
        HeardSomething();
        Task.Run(() => Run(upload));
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

    /// <param name="timeout">Seconds for the whole transfer; 0 waits as long as bytes come.</param>
    /// <param name="silence">Seconds without a byte; 0 waits without end.</param>
    /// <param name="maxBytes">A longer answer is a failure.</param>
    public static HttpRequest Get(string url, float timeout = 0, float silence = DefaultSilence, int maxBytes = DefaultMaxBytes) => new(url, null, timeout, silence, maxBytes);
    public static HttpRequest Post(string url, HttpForm form, float timeout = 0, float silence = DefaultSilence, int maxBytes = DefaultMaxBytes) =>
        new(url, form.Content, timeout, silence, maxBytes);
    public static HttpRequest Post(string url, byte[] body, float timeout = 0, float silence = DefaultSilence) =>
        new(url, new ByteArrayContent(body), timeout, silence, DefaultMaxBytes);

    /// <summary>Breaks off what still runs; it never becomes done then.</summary>
    public void Dispose()
    {
        disposed = true;
        stop.Cancel();
    }

    async Task Run(HttpContent? upload)
    {
        var status = 0;
        var error = "";
        byte[] body = [];
        var broken = false;
        try
        {
            if (Url.StartsWith("jar:file:", StringComparison.Ordinal))
            {
                // Servers name addresses, too: no other file of the player opens.
                var file = AssetPath.InPackage(Url) ?? throw new FormatException("not a file of the program");
                (status, body) = (200, await File.ReadAllBytesAsync(file, stop.Token));
            }
            else
            {
                using HttpRequestMessage request = new(upload is null ? HttpMethod.Get : HttpMethod.Post, Url);
                if (upload is not null) request.Content = new HttpUpload(upload, HeardSomething);
                using var answer = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, stop.Token);
                HeardSomething();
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
        for (int read; (read = await stream.ReadAsync(part, stop.Token)) > 0; Interlocked.Add(ref received, read))
        {
            HeardSomething();
            if (whole.Length + read > maxBytes) throw new IOException($"more than {maxBytes} bytes");
            whole.Write(part, 0, read);
        }
        return whole.ToArray();
    }

    // Puts off the end.
    void HeardSomething()
    {
        var left = timeout > 0 ? timeout - Stopwatch.GetElapsedTime(begun).TotalSeconds : double.PositiveInfinity;
        if (silence > 0) left = Math.Min(left, silence);
        if (double.IsFinite(left)) stop.CancelAfter(TimeSpan.FromSeconds(Math.Max(0, left)));
    }

    static HttpClient NewClient()
    {
        HttpClient client = new(new SocketsHttpHandler
        {
            AutomaticDecompression = DecompressionMethods.None, UseCookies = false, Proxy = new ShortWay(),
            // Servers hang up on a silent link after some seconds, and what is sent at that moment is lost.
            PooledConnectionIdleTimeout = TimeSpan.FromSeconds(2),
        }) { Timeout = Timeout.InfiniteTimeSpan };
        client.DefaultRequestHeaders.ExpectContinue = false;
        return client;
    }
}
