using System;
using System.Net.NetworkInformation;
using System.Threading.Tasks;
using Platform.Core;

namespace Platform.Net;

/// <summary>One echo ("ping") to an address. It stays undone while no answer comes.</summary>
public sealed class Echo : IDisposable
{
    readonly Ping ping = new();

    public Echo(string address) => Task.Run(() => Run(address));

    public bool Done { get; private set; }
    public int Milliseconds { get; private set; }

    public void Dispose() => ping.Dispose();

    async Task Run(string address)
    {
        try
        {
            var reply = await ping.SendPingAsync(address);
            if (reply.Status == IPStatus.Success) FrameLoop.Post(() => (Milliseconds, Done) = ((int)reply.RoundtripTime, true));
        }
        // No right to send, no such host, given up: all the same as no answer.
        catch (Exception e) when (e is PingException or InvalidOperationException or PlatformNotSupportedException or ArgumentException) { }
    }
}
