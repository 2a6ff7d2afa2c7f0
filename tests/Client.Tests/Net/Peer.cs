using System.Net;
using System.Net.Sockets;
using Google.Protobuf;
using Helpers;
using Message.Client.Protocol.CGate;
using Message.IdGenerator;
using SocketShared;

namespace Client.Tests;

/// <summary>A session connected to a server that only listens: it tells what the client sent.</summary>
sealed class Peer : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly Socket socket;

    public Peer()
    {
        listener.Start();
        NET.Init();
        NET.Protocol!.serverInfo = new(1, "127.0.0.1", ((IPEndPoint)listener.LocalEndpoint).Port);
        NET.StartConnectBarrack();
        NET.Process(1);
        socket = listener.AcceptSocket();
        // Only a client that hangs takes so long.
        socket.ReceiveTimeout = 60_000;
        Patience.Until(static () => NET.IsConnectedToGate, static () => NET.Process(0));
    }

    /// <summary>What arrived since the last time, in order.</summary>
    public List<string> Read(params MessageParser[] parsers)
    {
        // Everything before this one has been sent.
        NET.Protocol!.Send(new MSG_CG_PHOTO_LIST());
        List<string> requests = [];
        while (true)
        {
            FrameFormat.TryReadRequestHead(Exactly(SocketHeader.ClientSize), out var id, out var length, out var plain);
            var body = Exactly(length);
            Assert.Equal(length, plain);
            if (id == Id<MSG_CG_PHOTO_LIST>.Value) return requests;
            requests.Add(parsers.Length == 0 ? id.ToString() : parsers[0].ParseFrom(body).ToString()!);
        }
    }

    public void Dispose()
    {
        socket.Dispose();
        listener.Dispose();
    }

    byte[] Exactly(int count)
    {
        var bytes = new byte[count];
        for (var read = 0; read < count;) read += socket.Receive(bytes, read, count - read, SocketFlags.None);
        return bytes;
    }
}
