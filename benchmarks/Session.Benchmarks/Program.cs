/*
 * Compares the session's sending and receiving with a bare socket and with bare protobuf, 200,000
 * frames at a time. One request and one prepared incoming frame serve all tests. Measure runs each
 * test and prints speed and bytes allocated per frame. The socket tests open a Line, whose far end
 * swallows or repeats frames on its own thread while this one does the measured work.
 */
using System;
using System.Diagnostics;
using System.Threading;
using CryptoUtility;
using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;
using Session.Benchmarks;
using SocketShared;

// How many small frames a second does the session move, beside a bare socket and the bare library?
// dotnet run -c Release --project benchmarks/Session.Benchmarks
const int frames = 200_000;
Tcp.IsLogEnabled = () => false;
CGateIdGenerator.GenerateId();
GateCIdGenerator.GenerateId();
MSG_CG_CHARACTER_MOVE request = new() { X = 12.5f, Y = 7.25f };
var message = new MSG_ZGC_DAMAGE { TargetId = 7, Damage = 1234, Critical = true }.ToByteArray();
var frame = new byte[SocketHeader.Size + message.Length];
FrameFormat.WriteMessageHead(frame, Id<MSG_ZGC_DAMAGE>.Value, (ushort)message.Length);
message.CopyTo(frame, SocketHeader.Size);
// The exact size on the wire, header plus encrypted body. The far side waits for this many bytes
// per frame, so too large a value would leave SessionSend waiting for ever.
var sentSize = SocketHeader.ClientSize + BlowFish.EncryptedLength(request.CalculateSize());

// The first round warms up.
for (var round = 0; round < 3; round++)
{
    Console.WriteLine();
    Measure("out, bare library", BareEncode);
    Measure("out, bare socket", BareSend);
    Measure("out, session with cipher", SessionSend);
    Measure("in, bare library", BareParse);
    Measure("in, bare socket", BareReceive);
    Measure("in, session", SessionReceive);
}

static void Measure(string name, Func<Stopwatch> run)
{
    // Counts allocations on all threads, so the set-up and the far side's thread are included.
    var before = GC.GetTotalAllocatedBytes(true);
    // The watches come back still running, so what a test does before it returns, such as closing
    // its line, counts too.
    var time = run().Elapsed;
    Console.WriteLine($"{name,-26} {frames / time.TotalSeconds,12:N0} frames/s {(GC.GetTotalAllocatedBytes(true) - before) / (double)frames,8:0.0} B each");
}

Stopwatch BareEncode()
{
    var buffer = new byte[64];
    var watch = Stopwatch.StartNew();
    for (var i = 0; i < frames; i++) request.WriteTo(buffer.AsSpan(0, request.CalculateSize()));
    return watch;
}

Stopwatch BareSend()
{
    using Line line = new();
    using var near = line.Open();
    var buffer = new byte[sentSize];
    var end = line.Swallow((long)frames * sentSize);
    var watch = Stopwatch.StartNew();
    for (var i = 0; i < frames; i++) near.Send(buffer);
    // Waits until the far side has read everything; otherwise only the handing over to the
    // socket's buffer would be timed.
    end.Join();
    return watch;
}

Stopwatch SessionSend()
{
    using Line line = new();
    var protocol = Connect(line);
    protocol.blowFishInst = new("00112233445566778899aabbccddeeff");
    var end = line.Swallow((long)frames * sentSize);
    var watch = Stopwatch.StartNew();
    for (var i = 0; i < frames; i++) protocol.Send(request);
    end.Join();
    protocol.Disconnect();
    return watch;
}

Stopwatch BareParse()
{
    NetMsgPoolManager.Initialize();
    var watch = Stopwatch.StartNew();
    // Each record goes back to the pool right after parsing, so the next parse can take it again.
    for (var i = 0; i < frames; i++) NetMsgPoolManager.RES_DamagePool.Recycle(MSG_ZGC_DAMAGE.Parser.ParseFrom(message.AsSpan()));
    return watch;
}

Stopwatch BareReceive()
{
    using Line line = new();
    using var near = line.Open();
    var buffer = new byte[BufferSizes.Receive];
    var watch = Stopwatch.StartNew();
    var received = 0L;
    // Only whole frames count: two and a half received give 2. The far thread reads this to stay
    // at most about 5,000 frames ahead.
    line.Repeat(frame, frames, () => (int)(Volatile.Read(ref received) / frame.Length));
    while (received < (long)frames * frame.Length) Volatile.Write(ref received, received + near.Receive(buffer));
    return watch;
}

Stopwatch SessionReceive()
{
    using Line line = new();
    var protocol = Connect(line);
    var handled = 0;
    // The handler is in place before Repeat sends the first frame. Its count both ends the loop
    // below and holds the sender back.
    protocol.AddResponser(Id<MSG_ZGC_DAMAGE>.Value, body =>
    {
        handled++;
        NetMsgPoolManager.RES_DamagePool.Recycle(body.Read<MSG_ZGC_DAMAGE>());
        return true;
    });
    var watch = Stopwatch.StartNew();
    line.Repeat(frame, frames, () => Volatile.Read(ref handled));
    // As between two pictures: who asks without a pause only keeps others from the queue.
    for (; handled < frames; Thread.Sleep(1)) protocol.ProcessResponse();
    protocol.Disconnect();
    return watch;
}

// The order matters: the connection is started first, because Accept blocks until one arrives.
// Accept also sets the far socket that Swallow and Repeat use. Process is then called until the
// protocol itself reports that it is connected.
static NetProtocol Connect(Line line)
{
    NetProtocol protocol = new() { serverInfo = new(1, "127.0.0.1", line.Port) };
    protocol.Initialize();
    Tcp.IsLogEnabled = () => false;
    protocol.StartConnectBarrack();
    protocol.Process(1);
    line.Accept();
    while (!protocol.IsConnected()) protocol.Process(0);
    return protocol;
}
