using CryptoUtility;

namespace HomeServer.Tests;

public class FrameTests
{
    [Fact]
    public void Random_cut_and_oversized_frames_break_nothing()
    {
        var random = new Random(3);
        var cipher = new BlowFish("00112233445566778899aabbccddeeff");
        var reader = new FrameReader(true);
        var counts = new Dictionary<FrameState, int>();
        for (var i = 0; i < 10_000; i++)
        {
            var room = reader.Room.Span;
            Assert.True(room.Length >= 4096);
            var count = random.Next(1, Math.Min(room.Length, 200) + 1);
            random.NextBytes(room[..count]);
            // Small lengths, or all would be too long.
            if (count > 3) (room[1], room[3]) = ((byte)random.Next(20), (byte)random.Next(20));
            reader.Add(count);
            FrameState state;
            while ((state = reader.Next(cipher, out _, out var record)) == FrameState.Whole) Assert.True(record.Length <= 4096);
            counts[state] = counts.GetValueOrDefault(state) + 1;
            if (state == FrameState.Broken) reader = new(true);
        }
        Assert.Equal(2, counts.Count);
    }

    [Fact]
    public void Nonsense_costs_the_connection_and_one_line()
    {
        using var home = new TestHome();
        using var good = home.InTown("Anna");
        var random = new Random(3);
        const int bad = 100;
        for (var i = 0; i < bad; i++)
        {
            using var client = home.Client("Ben");
            client.ToGate();
            var bytes = new byte[5000];
            random.NextBytes(bytes);
            // Too long, or plain where only the cipher speaks.
            (bytes[0], bytes[1], bytes[2], bytes[3]) = i % 2 == 0 ? ((byte)1, (byte)16, (byte)1, (byte)16) : ((byte)9, (byte)0, (byte)9, (byte)0);
            client.SendRaw(bytes);
            Assert.True(client.IsClosedByServer());
        }
        Assert.Equal(bad, home.Log.Count);
        good.Happenings();
    }

    [Fact]
    public void Unknown_and_senseless_requests_cost_one_line_and_the_connection_goes_on()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        for (var i = 0; i < 10; i++) anna.Ask(new MSG_CG_CHANGE_CHANNEL { Channel = i });
        anna.Happenings();
        Assert.Single(home.Log);
    }
}
