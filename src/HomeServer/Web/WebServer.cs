using System.Net;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace HomeServer;

/// <summary>Answers web requests.</summary>
/// <param name="port">When somebody else has it, a free one is taken.</param>
/// <param name="answer">Called on threads of its own, several at a time, once all of the request is there.</param>
public sealed class WebServer(bool isOpen, int port, Func<HttpRequest, WebReply> answer) : IHttpApplication<HttpContext>, IDisposable
{
    const int MostBody = (16 << 20) + 4096;
    /// <summary>Bytes that one address may be sending at the same time: what comes waits on the disk before anybody knows whose it is.</summary>
    const long MostUnderWay = 64 << 20;
    /// <summary>For somebody who says nothing. Who says or takes something only now and then is sent away as well.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(5);
    /// <summary>Characters. An error may quote what a guest has sent.</summary>
    const int LongestLine = 200;

    /// <summary>Lines in the log: some guests find a way to fail again and again.</summary>
    readonly Measure complaints = new(10, 3600);
    readonly Dictionary<IPAddress, long> underWay = [];
    /// <summary>The other cores stay free for those who play.</summary>
    readonly Turns cores = new(Math.Max(1, Environment.ProcessorCount / 2));
    KestrelServer? server;

    public int Port { get; private set; }

    public WebServer Start()
    {
        var socket = Door.Bind(isOpen, port);
        Port = ((IPEndPoint)socket.LocalEndPoint!).Port;
        var transport = new SocketTransportFactory(Options.Create(new SocketTransportOptions { CreateBoundListenSocket = _ => socket }), NullLoggerFactory.Instance);
        // Bodies have their limit below: the server's own would tear the answer away from who sends too much.
        var options = new KestrelServerOptions { Limits = { MaxRequestBodySize = null, KeepAliveTimeout = patience, RequestHeadersTimeout = patience } };
        options.Listen(socket.LocalEndPoint, static listen => listen.Protocols = HttpProtocols.Http1);
        server = new(Options.Create(options), transport, NullLoggerFactory.Instance);
        server.StartAsync(this, default).GetAwaiter().GetResult();
        return this;
    }

    /// <summary>Breaks off what still runs.</summary>
    public void Dispose() => server?.Dispose();

    HttpContext IHttpApplication<HttpContext>.CreateContext(IFeatureCollection features) => new DefaultHttpContext(features);

    async Task IHttpApplication<HttpContext>.ProcessRequestAsync(HttpContext context)
    {
        var reply = await Answer(context.Request);
        await using var body = reply.Body;
        (context.Response.StatusCode, context.Response.ContentType, context.Response.ContentLength) = (reply.Status, reply.Type, body.Length);
        await body.CopyToAsync(context.Response.Body, context.RequestAborted);
    }

    void IHttpApplication<HttpContext>.DisposeContext(HttpContext context, Exception? error) { }

    async Task<WebReply> Answer(HttpRequest request)
    {
        var guest = request.HttpContext.Connection.RemoteIpAddress!;
        // To the back of all that waits for a thread: who never stops asking would keep this one.
        await Task.Yield();
        try
        {
            if (request.HasFormContentType)
            {
                if (request.ContentLength is not { } length) return WebReply.Bad;
                if (length > MostBody) return WebReply.Text("too large", status: 413);
                if (!Reserve(guest, length)) return WebReply.Text("too much at once", status: 429);
                request.HttpContext.Response.OnCompleted(() => Task.FromResult(Reserve(guest, -length)));
                request.Form = await UploadForm.Read(request);
            }
            using (await cores.Take(guest)) return answer(request);
        }
        catch (Exception error) when (error is InvalidDataException or Microsoft.AspNetCore.Http.BadHttpRequestException
            || request.HttpContext.RequestAborted.IsCancellationRequested)
        {
            // Nonsense, or the guest has left: nothing that a log should tell.
            return WebReply.Bad;
        }
        catch (Exception error)
        {
            Complain($"[WebServer] {error.Message} ({request.Method} {request.Path})");
            return WebReply.Text("failed", status: 500);
        }
    }

    bool Reserve(IPAddress guest, long bytes)
    {
        lock (underWay)
        {
            var all = underWay.GetValueOrDefault(guest) + bytes;
            if (all > MostUnderWay) return false;
            if (all > 0) underWay[guest] = all;
            else underWay.Remove(guest);
            return true;
        }
    }

    void Complain(string text)
    {
        lock (complaints)
            if (!complaints.Add(Environment.TickCount64 / 1000.0)) return;
        Logger.PlatformLog.Error(string.Concat(text.Take(LongestLine).Select(letter => char.IsControl(letter) ? ' ' : letter)));
    }
}
