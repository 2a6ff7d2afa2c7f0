/*
 * Feeds spoiled network frames to the client's and the server's reader and notes whether they hold
 * out. The constructor registers a parser for the messages that have an id and builds sound sample
 * frames for both directions. In each round of Run, Make copies a sample into a shared buffer and
 * mostly spoils it, and ReadAsClient or ReadAsServer passes it on. The readers live on between
 * rounds, so what a cut frame leaves behind meets the bytes of the next; one is replaced when its
 * stream can't be read any more. An exception, too much memory or too many log lines ends up in
 * Fault.
 */
using System;
using System.Linq;
using CryptoUtility;
using Google.Protobuf;
using HomeServer;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using Platform.Devices;
using SocketShared;

namespace Runner;

/// <summary>Throws random, cut, oversized and bit-flipped frames at the readers of both sides. None may fail, keep memory or talk too much.</summary>
public sealed class FrameSoak
{
    /// <summary>Bytes that may stay for good.</summary>
    const long Growth = 8 << 20;

    readonly Random random;
    readonly NetProtocol client = new();
    /// <summary>
    /// Request enciphers with it and the server's reader gets the same one, so an unspoiled request
    /// can be read.
    /// </summary>
    readonly BlowFish cipher = new("00112233445566778899aabbccddeeff");
    readonly byte[][] messages, requests;
    /// <summary>
    /// Make overwrites it for each frame, so a frame must be read before the next is made. It has
    /// to be larger than the longest sample, or the copy in Make throws.
    /// </summary>
    readonly byte[] frame = new byte[10_000];
    FrameReader clientReader = new();
    RequestReader serverReader = new(true);
    int lines;

    public FrameSoak(int seed)
    {
        random = new(seed);
        client.Initialize();
        // The ids have to be there before the loop below and before Message and Request, which
        // read them from Id<>.Value. Types whose id is 0 get no responder.
        GateCIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
        foreach (var type in GateCReflection.Descriptor.MessageTypes)
            if (typeof(Id<>).MakeGenericType(type.ClrType).GetField("Value")!.GetValue(null) is uint id and not 0)
                client.AddResponser(id, body => type.Parser.ParseFrom(body.Span) != null);
        client.Received += (_, _) => Handled++;
        MSG_GC_CHAR_SIMPLE_INFO person = new() { InstanceId = 5, Name = "墨台", PosX = 4, Speed = 2, Hp = long.MaxValue };
        messages =
        [
            Message(new MSG_GC_CHARACTER_ENTER_LIST { CharacterList = { Enumerable.Repeat(person, 20) } }),
            Message(new MSG_GC_BROADCAST_LIST { List = { new MSG_GC_BROADCAST_INFO { CharSimpleInfo = person } } }),
            Message(new MSG_GC_HEARTBEAT()),
        ];
        requests = [Request(new MSG_CG_CHARACTER_MOVE { X = 3, Y = 4 }), Request(new MSG_CG_CREATE_CHARACTER { Name = new string('x', 1000) }), Request(new MSG_CG_HEARTBEAT())];
    }

    /// <summary>Frames that reached a responder, and streams that were given up as unreadable.</summary>
    public int Handled { get; private set; }
    /// <summary>
    /// ReadAsClient raises it; a broken stream on the server's side is replaced without being
    /// counted.
    /// </summary>
    public int Refused { get; private set; }
    public string? Fault { get; private set; }

    public void Run(int count)
    {
        var sink = EngineLog.Sink;
        EngineLog.Sink = (_, _) => lines++;
        try
        {
            // Measured once a fifth of the rounds is over: with 1000 rounds, before the one with
            // index 200. With one to four rounds that is before the first.
            var before = 0L;
            for (var i = 0; i < count && Fault == null; i++)
            {
                // By then the pools are as large as they get.
                if (i == count / 5) before = GC.GetTotalMemory(true);
                ReadAsClient(Make(messages));
                ReadAsServer(Make(requests));
            }
            if (GC.GetTotalMemory(true) - before is > Growth and var grown) Fault ??= $"{grown >> 20} MB more in use than after the first fifth";
            // Allows one log line for each handled frame, taken over the whole run. An earlier
            // fault isn't overwritten.
            if (lines > Handled) Fault ??= $"{lines} lines in the log for {Handled} frames";
        }
        catch (Exception error)
        {
            Fault = error.ToString();
        }
        finally
        {
            EngineLog.Sink = sink;
        }
    }

    static byte[] Message<T>(T record) where T : IMessage<T>
    {
        var head = new byte[SocketHeader.Size];
        FrameFormat.WriteMessageHead(head, Id<T>.Value, (ushort)record.CalculateSize());
        return [.. head, .. record.ToByteArray()];
    }

    byte[] Request<T>(T record) where T : IMessage<T>
    {
        var plain = record.ToByteArray();
        // An empty body goes out as it is. Otherwise the head carries both lengths, since the
        // enciphered body can be longer than the plain one.
        var body = plain.Length == 0 ? plain : cipher.Encrypt_CBC_BTM(plain).ToArray();
        var head = new byte[SocketHeader.ClientSize];
        FrameFormat.WriteRequestHead(head, Id<T>.Value, (ushort)body.Length, (ushort)plain.Length);
        return [.. head, .. body];
    }

    /// <returns>Bytes of the frame that is to be read next.</returns>
    int Make(byte[][] samples)
    {
        var sample = samples[random.Next(samples.Length)];
        sample.CopyTo(frame, 0);
        var length = sample.Length;
        // Four of the five draws spoil the frame; 4 has no case and leaves it whole, so that sound
        // frames keep coming between the bad ones.
        switch (random.Next(5))
        {
            case 0:
                // 1 to 300 bytes of noise; the length is set within the argument.
                random.NextBytes(frame.AsSpan(0, length = 1 + random.Next(300)));
                break;
            case 1:
                // From 0 to one byte short of the whole. With 0 the client's reader gets nothing.
                length = random.Next(length);
                break;
            case 2:
                // The body's length stands first, on either side.
                random.NextBytes(frame.AsSpan(0, 2));
                break;
            case 3:
                // One to eight flips, each of a single bit. Two may hit the same bit and cancel
                // out.
                for (var flips = random.Next(1, 9); flips > 0; flips--) frame[random.Next(length)] ^= (byte)(1 << random.Next(8));
                break;
        }
        return length;
    }

    /// <summary>
    /// Hands the frame over in pieces of random size, as a network might, none larger than the room
    /// left in the reader. Afterwards it calls ProcessResponse until a call handles nothing more.
    /// </summary>
    void ReadAsClient(int length)
    {
        for (var at = 0; at < length;)
        {
            var part = Math.Min(length - at, Math.Min(clientReader.Free.Length, 1 + random.Next(length)));
            frame.AsSpan(at, part).CopyTo(clientReader.Free.Span);
            at += part;
            try
            {
                clientReader.ParsePacket(part, client.OnMessage);
            }
            catch (ArgumentException)
            {
                // The connection ends here.
                clientReader = new();
                Refused++;
                break;
            }
        }
        // A frame that fails leaves the rest to the next step.
        for (var before = -1; before != Handled; client.ProcessResponse()) before = Handled;
    }

    void ReadAsServer(int length)
    {
        // One piece, unlike on the client's side. What doesn't fit into the room is left out,
        // which cuts the frame once more.
        var part = Math.Min(length, serverReader.Room.Length);
        frame.AsSpan(0, part).CopyTo(serverReader.Room.Span);
        serverReader.Add(part);
        FrameState state;
        while ((state = serverReader.Next(cipher, out _, out _)) == FrameState.Whole) continue;
        // In another state that isn't Whole the reader is kept, and its bytes wait for the next
        // round.
        if (state == FrameState.Broken) serverReader = new(true);
    }
}
