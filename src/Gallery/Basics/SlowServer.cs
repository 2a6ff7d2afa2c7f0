/*
 * Serves a fixed number of zero bytes over HTTP on the loopback address, slowly enough for
 * progress to be seen. The constructor starts listening and leaves a background task to answer one
 * client after another; Url can be used at once, and Dispose ends the task by stopping the
 * listener.
 */
using System;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading.Tasks;

namespace Gallery.Basics;

/// <summary>Answers every request on this machine with so many bytes, a few at a time.</summary>
sealed class SlowServer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free one; Url reads the real number after the start.
    /// </summary>
    readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public SlowServer(int parts, int partSize, int milliseconds)
    {
        listener.Start();
        Task.Run(async () =>
        {
            try
            {
                while (true)
                {
                    using var client = await listener.AcceptTcpClientAsync();
                    var stream = client.GetStream();
                    // The request is read once and ignored, so every path gets the same answer.
                    _ = await stream.ReadAsync(new byte[4096]);
                    await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {parts * partSize}\r\nConnection: close\r\n\r\n"));
                    for (var i = 0; i < parts; i++)
                    {
                        await stream.WriteAsync(new byte[partSize]);
                        await Task.Delay(milliseconds);
                    }
                }
            }
            // The gallery goes on, or the client went away.
            catch (Exception e) when (e is SocketException or System.IO.IOException or ObjectDisposedException or InvalidOperationException) { }
        });
    }

    public string Url => $"http://{listener.LocalEndpoint}/";

    public void Dispose() => listener.Stop();
}
