/*
 * Drives Tcp against a real listener on the loopback address, with the test itself as the protocol
 * owner. The owner's callbacks put short texts into heard, and the tests take them out in order
 * with Heard, which waits. Open connects the two sides and consumes the "connected" text, so a
 * test begins with nothing left to hear. xunit makes a new instance for each test, so listener,
 * Tcp and queue are not shared.
 */
using System;
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using SocketShared;
using Xunit;

namespace Wire.Tests.Frames;

public sealed class TcpTests : ITcpOwner, IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free port, which Port reads back once the server has started.
    /// </summary>
    readonly TcpListener server = new(IPAddress.Loopback, 0);
    /// <summary>
    /// A blocking collection, because callbacks may come from another thread while the test waits.
    /// </summary>
    readonly BlockingCollection<string> heard = [];
    readonly Tcp tcp = new();

    public TcpTests()
    {
        server.Start();
        tcp.protocol = this;
    }

    int Port => ((IPEndPoint)server.LocalEndpoint).Port;

    [Fact]
    public void Frames_go_both_ways_until_the_server_leaves()
    {
        using var peer = Open();
        // A second Connect on an open connection is turned down and must leave the first one
        // working.
        Assert.False(tcp.Connect("127.0.0.1", Port, false));
        Assert.True(tcp.Write(SocketData.Get(5, [1, 2, 3], 2)));
        var request = new byte[11];
        peer.ReceiveTimeout = 10_000;
        // Receive may return only part of the bytes, so it is repeated until all 11 are there:
        // length 3 in two bytes, 2 in two, message 5 in four, then the body. All numbers have
        // their low byte first.
        for (var read = 0; read < request.Length;) read += peer.Receive(request, read, request.Length - read, SocketFlags.None);
        Assert.Equal("0300020005000000010203", Convert.ToHexString(request));

        // Incoming heads have six bytes, length and message. The last two bytes here already
        // belong to the next frame, whose message number arrives with the second Send.
        peer.Send([2, 0, 9, 0, 0, 0, 7, 8, 0, 0]);
        peer.Send([6, 0, 0, 0]);
        Assert.Equal("9: 0708", Heard());
        Assert.Equal("6: ", Heard());

        peer.Close();
        Assert.Equal("lost", Heard());
        Assert.True(tcp.IsClosed());
        Assert.False(tcp.Write(SocketData.Get(5, [], 0)));
        // Disconnect after the loss still returns true but must not report "lost" a second time.
        Assert.True(tcp.Disconnect());
        Assert.Empty(heard);
    }

    [Fact]
    public void A_frame_that_the_peer_does_not_read_blocks_the_next_one()
    {
        // The peer reads nothing, so the writes fill the buffers of both sockets until Write
        // returns false.
        using var peer = Open();
        while (tcp.Write(SocketData.Get(5, new byte[4000], 0))) continue;
        Assert.True(tcp.IsSending);
        // After 0.11 seconds IsSending is false again although the frame has not gone out. Write
        // still refuses, so the flag alone does not tell whether the next frame will be taken.
        tcp.UpdateTime(0.11f);
        Assert.False(tcp.IsSending);
        Assert.False(tcp.Write(SocketData.Get(5, [], 0)));
        var buffer = new byte[1 << 20];
        // Never a receive that waits: the last bytes may be here before the sender hears of it.
        SpinWait.SpinUntil(() =>
        {
            if (peer.Available > 0) peer.Receive(buffer);
            return heard.Count > 0;
        }, TimeSpan.FromSeconds(30));
        Assert.Equal("sent", Heard());
    }

    [Fact]
    public void An_option_that_the_socket_does_not_know_costs_only_itself()
    {
        using Socket other = new(SocketType.Dgram, ProtocolType.Udp);
        Assert.Null(Record.Exception(() => KeepAlive.Prepare(other)));
    }

    /// <summary>
    /// Where Connect returns true, the failure follows as "lost". Where it returns false, nothing
    /// was begun and the test waits for no callback.
    /// </summary>
    [Theory]
    [InlineData("127.0.0.1", false, true)]
    [InlineData("::1", true, false)]
    [InlineData("", true, false)]
    [InlineData("no address", false, false)]
    public void A_server_that_is_not_there_ends_the_attempt(string address, bool isDomain, bool begins)
    {
        server.Stop();
        Assert.Equal(begins, tcp.Connect(address, 1, isDomain));
        if (begins) Assert.Equal("lost", Heard());
        Assert.True(tcp.IsClosed());
    }

    void ITcpOwner.OnConnect(Tcp tcp, bool ret) => heard.Add("connected");

    void ITcpOwner.OnMessage(SocketData msg) => heard.Add($"{msg.header.msg}: {Convert.ToHexString(msg.data, 0, msg.header.length)}");

    void ITcpOwner.OnDisconnect() => heard.Add("lost");

    void ITcpOwner.OnSendComplete() => heard.Add("sent");

    public void Dispose()
    {
        // The owner is taken away before the server closes, so that the end of the connection
        // finds no test to report to.
        tcp.protocol = null;
        server.Dispose();
    }

    /// <summary>
    /// Connect only begins the attempt; the result arrives as a callback, which is taken here after
    /// the server has accepted.
    /// </summary>
    Socket Open()
    {
        Assert.True(tcp.Connect("127.0.0.1", Port, false));
        var peer = server.AcceptSocket();
        Assert.Equal("connected", Heard());
        return peer;
    }

    /// <summary>
    /// Gives up after 30 seconds with an OperationCanceledException, so a missing callback fails
    /// the test instead of hanging it.
    /// </summary>
    string Heard()
    {
        using CancellationTokenSource hang = new(TimeSpan.FromSeconds(30));
        return heard.Take(hang.Token);
    }
}
