/*
 * Feeds FrameReader with byte streams cut into pieces and checks which frames come out. Bytes are
 * copied into the reader's Free space, then ParsePacket is told how many arrived and calls back
 * for each complete frame. Feed and Take do this for the fixed streams and keep the frames as text
 * in read; the random test drives readers of its own and only counts refusals.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SocketShared;
using Xunit;

namespace Wire.Tests.Frames;

public class FrameReaderTests
{
    readonly FrameReader reader = new();
    readonly List<string> read = [];

    [Fact]
    public void Frames_arrive_whole_and_in_order_however_they_are_cut()
    {
        // Pieces of 1 to 19 bytes cut the six-byte heads at different places and can also hold the
        // whole empty frame 8 at once. One reader serves all rounds, so bytes left over from one
        // would spoil the next.
        byte[] stream = [.. Frame(7, 1, 2, 3), .. Frame(8), .. Frame(9, 4), .. Frame(10, Enumerable.Repeat((byte)5, 4000).ToArray())];
        for (var piece = 1; piece < 20; piece++)
        {
            read.Clear();
            foreach (var part in stream.Chunk(piece)) Feed(part);
            Assert.Equal(["7: 010203", "8: ", "9: 04", "10: " + string.Concat(Enumerable.Repeat("05", 4000))], read);
        }
    }

    [Fact]
    public void A_body_that_is_too_long_is_refused_with_its_head()
    {
        Feed(Frame(1, new byte[4096]));
        // The six bytes of the head are enough for the refusal, before any of the body arrives.
        // 4096 is still accepted, as the frame before shows.
        Assert.Throws<ArgumentException>(() => Feed(Frame(2, new byte[4097])[..6]));
        Assert.Single(read);
    }

    [Fact]
    public void Random_bytes_end_in_a_refusal_or_in_frames()
    {
        Random dice = new(3);
        var refused = 0;
        for (var i = 0; i < 10_000; i++)
        {
            var stream = Frame((uint)dice.Next(3000), new byte[dice.Next(200)]);
            // Overwrites the stream from a random place to its end. A frame has at least six
            // bytes, so there is always a place to choose.
            dice.NextBytes(stream.AsSpan(dice.Next(stream.Length)));
            FrameReader reader = new();
            try
            {
                foreach (var part in stream.Chunk(1 + dice.Next(50)))
                {
                    part.CopyTo(reader.Free);
                    reader.ParsePacket(part.Length, SocketData.Recycle);
                }
            }
            catch (ArgumentException)
            {
                refused++;
            }
        }
        // Both outcomes must occur, or the random streams would test only one path. Any exception
        // but ArgumentException fails the test earlier.
        Assert.InRange(refused, 1, 9_999);
    }

    void Feed(byte[] part)
    {
        part.CopyTo(reader.Free);
        reader.ParsePacket(part.Length, Take);
    }

    void Take(SocketData frame)
    {
        // The body is read by the head's length and not by the size of data. The text is made
        // before Recycle gives the frame back.
        read.Add($"{frame.header.msg}: {Convert.ToHexString(frame.data, 0, frame.header.length)}");
        SocketData.Recycle(frame);
    }

    static byte[] Frame(uint msg, params byte[] body)
    {
        var frame = new byte[6 + body.Length];
        FrameFormat.WriteMessageHead(frame, msg, (ushort)body.Length);
        body.CopyTo(frame, 6);
        return frame;
    }
}
