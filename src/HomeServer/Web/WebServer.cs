using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading;
using System.Threading.Tasks;

namespace HomeServer;

/// <summary>Answers web requests, one for each connection, on a bare socket.</summary>
/// <param name="answer">Called on threads of its own, several at a time.</param>
public sealed class WebServer(bool isOpen, int port, Func<WebRequest, WebReply> answer) : IDisposable
{
    const int MostHead = 8192, MostBody = (16 << 20) + 4096, MostAtOnce = 16;
    static readonly TimeSpan patience = TimeSpan.FromSeconds(60);

    readonly SemaphoreSlim places = new(MostAtOnce);
    Door? door;

    public int Port => door!.Port;

    public WebServer Start()
    {
        door = new(isOpen, port, socket => _ = Serve(socket));
        return this;
    }

    public void Dispose() => door?.Dispose();

    async Task Serve(Socket socket)
    {
        using var stream = new NetworkStream(socket, true);
        await places.WaitAsync();
        try
        {
            using var limit = new CancellationTokenSource(patience);
            await Write(stream, await Read(stream, ((IPEndPoint)socket.LocalEndPoint!).Address.ToString(), limit.Token), limit.Token);
            // Closed at once, unread bytes would tear the answer away from the client.
            socket.Shutdown(SocketShutdown.Send);
            while (await stream.ReadAsync(new byte[MostHead], limit.Token) > 0) { }
        }
        catch (Exception error) when (error is IOException or SocketException or OperationCanceledException or ObjectDisposedException)
        {
            // The client went away or fell asleep.
        }
        finally
        {
            places.Release();
        }
    }

    async Task<WebReply> Read(Stream stream, string address, CancellationToken limit)
    {
        var buffer = new byte[MostHead];
        int length = 0, end;
        while ((end = buffer.AsSpan(0, length).IndexOf("\r\n\r\n"u8)) < 0)
        {
            if (length == buffer.Length) return WebReply.Bad;
            var count = await stream.ReadAsync(buffer.AsMemory(length), limit);
            if (count == 0) return WebReply.Bad;
            length += count;
        }
        var lines = Encoding.Latin1.GetString(buffer, 0, end).Split("\r\n");
        if (lines[0].Split(' ') is not [var method, var target, _]) return WebReply.Bad;
        var headers = new Dictionary<string, string>();
        foreach (var header in lines.Skip(1).Select(line => line.Split(':', 2)))
            if (header.Length == 2) headers[header[0].Trim().ToLowerInvariant()] = header[1].Trim();
        var size = 0;
        if (headers.TryGetValue("content-length", out var text) && !int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out size)) return WebReply.Bad;
        if (size > MostBody) return WebReply.Text("too large", status: 413);
        if (headers.ContainsKey("expect")) await stream.WriteAsync("HTTP/1.1 100 Continue\r\n\r\n"u8.ToArray(), limit);
        var body = new byte[size];
        var early = Math.Min(size, length - end - 4);
        buffer.AsSpan(end + 4, early).CopyTo(body);
        await stream.ReadExactlyAsync(body.AsMemory(early), limit);
        return Answer(new(method, target, address, headers, body));
    }

    WebReply Answer(WebRequest request)
    {
        try
        {
            return answer(request);
        }
        catch (Exception error)
        {
            Logger.PlatformLog.Error($"[WebServer] {request.Method} {request.Path}: {error.Message}");
            return WebReply.Text("failed", status: 500);
        }
    }

    static async Task Write(Stream stream, WebReply reply, CancellationToken limit)
    {
        var head = $"HTTP/1.1 {reply.Status} {(HttpStatusCode)reply.Status}\r\nContent-Type: {reply.Type}\r\nContent-Length: {reply.Body.Length}\r\nConnection: close\r\n\r\n";
        await stream.WriteAsync(Encoding.Latin1.GetBytes(head), limit);
        await stream.WriteAsync(reply.Body, limit);
    }
}
