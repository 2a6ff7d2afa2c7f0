/*
 * Answers HTTP requests on a free loopback port from a dictionary of bytes and notes each one, so
 * that tests can check what was asked and how often. One loop takes a request, notes it, answers
 * it and only then waits for the next. Tests fill Files and read Asked from their own thread
 * meanwhile, hence the concurrent collections.
 */
using System.Collections.Concurrent;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;

namespace Client.Tests;

/// <summary>Gives what the test lays down under a path; 404 for the rest.</summary>
sealed class PictureServer : IDisposable
{
    readonly HttpListener listener = new();

    public PictureServer()
    {
        using TcpListener probe = new(IPAddress.Loopback, 0);
        // Port 0 lets the system choose, but the listener's prefix needs a definite number. The
        // probe finds one and must stop before the listener can take it.
        probe.Start();
        Url = $"http://localhost:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        probe.Stop();
        listener.Prefixes.Add(Url);
        listener.Start();
        Task.Run(Serve);
    }

    public string Url { get; }
    public ConcurrentDictionary<string, byte[]> Files { get; } = [];
    /// <summary>Path, query and body of each request.</summary>
    public ConcurrentQueue<string> Asked { get; } = [];

    public void Dispose() => listener.Close();

    async Task Serve()
    {
        while (true)
        {
            HttpListenerContext c;
            // Closing the listener makes this wait throw, which is how the loop ends.
            try { c = await listener.GetContextAsync(); }
            catch (Exception) { return; }
            using StreamReader body = new(c.Request.InputStream);
            // Noted before the answer goes out, so whoever has the answer finds the request here.
            Asked.Enqueue(c.Request.RawUrl![1..] + await body.ReadToEndAsync());
            // Without the slashes at its ends, the path of "up/?uid=7" finds the file "up".
            if (!Files.TryGetValue(c.Request.Url!.AbsolutePath.Trim('/'), out var bytes)) (bytes, c.Response.StatusCode) = ([], 404);
            c.Response.ContentLength64 = bytes.Length;
            try
            {
                await c.Response.OutputStream.WriteAsync(bytes);
                c.Response.Close();
            }
            // Who asked had enough of it.
            catch (HttpListenerException) { }
        }
    }
}
