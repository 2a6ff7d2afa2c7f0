/*
 * Puts cut and oversized frames, strange values and greedy callers before the server and checks
 * what each of them may cost. The frame reader, the turns and the desk are tried directly, the
 * rest through a TestHome, where the log is the measure: a line for a broken connection or an
 * unknown request, none for known requests with odd values. Random input comes from fixed seeds,
 * so a failure can be repeated. Fill and Value make such requests by calling each other, down
 * through nested messages.
 */
using System.Net;
using System.Threading.Tasks;
using CryptoUtility;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Message.IdGenerator;

namespace HomeServer.Tests;

public class FrameTests
{
    [Fact]
    public void Random_cut_and_oversized_frames_break_nothing()
    {
        var random = new Random(3);
        var cipher = new BlowFish("00112233445566778899aabbccddeeff");
        var reader = new RequestReader(true);
        var counts = new Dictionary<FrameState, int>();
        for (var i = 0; i < 10_000; i++)
        {
            // The reader lends its own buffer: bytes are written straight into Room, and Add then
            // says how many of them count. Room has to be asked for anew in each round.
            var room = reader.Room.Span;
            Assert.True(room.Length >= 4096);
            // At most 200 bytes at a time, far less than a frame may hold, so that many frames
            // arrive in pieces.
            var count = random.Next(1, Math.Min(room.Length, 200) + 1);
            // Lengths have their low byte first. With the high bytes cut to 0 to 19, a length is
            // at most 19 * 256 + 255 = 5119, so most fit into 4096 and some are still too long.
            random.NextBytes(room[..count]);
            // Small lengths, or all would be too long.
            if (count > 3) (room[1], room[3]) = ((byte)random.Next(20), (byte)random.Next(20));
            reader.Add(count);
            FrameState state;
            while ((state = reader.Next(cipher, out _, out var record)) == FrameState.Whole) Assert.True(record.Length <= 4096);
            counts[state] = counts.GetValueOrDefault(state) + 1;
            // After a broken frame nobody knows where the next one begins, so the reader is given
            // up, as a connection would be.
            if (state == FrameState.Broken) reader = new(true);
        }
        // The inner loop can end in two ways, by a frame that is not yet complete or by a broken
        // one, and the input must have led to both.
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
            // Even rounds claim a length of 1 + 16 * 256 = 4097, one more than the 4096 allowed.
            // Odd rounds claim 9, which is a fair length, but what follows is noise.
            var bytes = new byte[5000];
            random.NextBytes(bytes);
            // Too long, or plain where only the cipher speaks.
            (bytes[0], bytes[1], bytes[2], bytes[3]) = i % 2 == 0 ? ((byte)1, (byte)16, (byte)1, (byte)16) : ((byte)9, (byte)0, (byte)9, (byte)0);
            client.SendRaw(bytes);
            Assert.True(client.IsClosedByServer());
        }
        Assert.Equal(bad, home.Log.Count);
        // The good connection must still be served after the hundred bad ones.
        good.Happenings();
    }

    [Fact]
    public async Task Who_asks_for_a_lot_keeps_only_the_own_house_waiting()
    {
        var time = new ManualTime();
        var turns = new Turns(1, time);
        IPAddress greedy = new([10, 0, 0, 1]), busy = new([10, 0, 0, 2]), modest = new([10, 0, 0, 3]);
        IPAddress[] guests = [greedy, greedy, greedy, busy, busy, busy, busy, modest, modest, Turns.Own];
        // ToList asks for all the turns at once and in this order, so they wait together before
        // the first one ends.
        var asked = guests.Select(turns.Take).ToList();
        var order = new List<int>();
        while (order.Count < asked.Count)
        {
            // Only one has the turn.
            order.Add(Assert.Single(Enumerable.Range(0, asked.Count).Except(order), i => asked[i].IsCompleted));
            using var turn = await asked[order[^1]];
            var guest = guests[order[^1]];
            // The clock moves while the turn is held, and this is the time charged to the guest's
            // address.
            time.Pass(guest == greedy ? 0.0009 : guest == busy ? 0.0004 : 0.0001);
        }
        // The first comes at once because nothing else runs yet. The house's own request is next,
        // although it was asked for last.
        Assert.Equal([0, 9], order[..2]);
        // Two of them have had equally little.
        Assert.Equal([3, 7, 8], order[2..5].Order());
        // Who has used least goes first. Busy has had 0.4 ms, then 0.8, and so gets 4 and 5 before
        // greedy with 0.9. Now busy stands at 1.2, so greedy gets 1 and reaches 1.8; busy gets 6,
        // and greedy's 2 is left.
        Assert.Equal([4, 5, 1, 6, 2], order[5..]);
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

    [Fact]
    public void No_values_in_a_request_make_an_answer_fail()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        var random = new Random(3);
        var requests = CGateReflection.Descriptor.MessageTypes.Where(type => answered.Contains(type.ClrType)).ToList();
        // A type in the list that the protocol doesn't describe would otherwise drop out of the
        // test unnoticed.
        Assert.Equal(answered.Length, requests.Count);
        for (var i = 0; i < 3000; i++)
        {
            var request = (IMessage)Activator.CreateInstance(requests[random.Next(requests.Count)].ClrType)!;
            Fill(request, random);
            // The number of a message is a static field of the generic Id type, and the type is
            // known only at run time, hence the reflection.
            anna.Ask((uint)typeof(Id<>).MakeGenericType(request.GetType()).GetField("Value")!.GetValue(null)!, request);
            // Every fiftieth request lets half a second go by, 30 seconds in all, so that work
            // done by the clock also meets the odd values.
            if (i % 50 == 0) home.Pass(0.5);
            if (i % 50 == 0) anna.Happenings();
        }
        anna.Happenings();
        Assert.Empty(home.Log);
    }

    static readonly Type[] answered =
    [
        typeof(MSG_CG_CHARACTER_LIST), typeof(MSG_CG_CREATE_CHARACTER), typeof(MSG_CG_TO_ZONE), typeof(MSG_CG_MAP_LOADING_DONE), typeof(MSG_CG_HEARTBEAT),
        typeof(MSG_CG_LOGIN), typeof(MSG_CG_RECONNECT_LOGIN), typeof(MSG_CG_CHARACTER_MOVE), typeof(MSG_CG_AUTOPATHFINDING), typeof(MSG_CG_NEARBY_EMOJI),
        typeof(MSG_CG_SAVE_GUIDE_ID), typeof(MSG_CG_SAVE_MAIN_LINE_ID), typeof(MSG_CG_CREATE_DUNGEON), typeof(MSG_CG_DUNGEON_RESULT), typeof(MSG_CG_LEAVE_DUNGEON),
        typeof(MSG_CG_EQUIP_HERO), typeof(MSG_CG_UPDATE_HERO_POS), typeof(MSG_CG_MAIN_HERO_CHANGE), typeof(MSG_CG_DRAW_HERO), typeof(MSG_CG_ADD_RESONANCE),
        typeof(MSG_CG_SUB_RESONANCE), typeof(MSG_CG_SAVE_DEFEMSIVE), typeof(MSG_CG_GET_ARENA_CHALLENGERS), typeof(MSG_CG_SHOVEL_GAME_START),
        typeof(MSG_CG_SHOVEL_GAME_REVIVE), typeof(MSG_CG_SHOVEL_GAME_REWARDS), typeof(MSG_CG_GET_CROSS_VIDEO), typeof(MSG_CG_UPLOAD_PHOTO),
        typeof(MSG_CG_REMOVE_PHOTO), typeof(MSG_CG_PHOTO_LIST),
    ];

    /// <summary>
    /// Sets each field of a message; repeated ones get none to three entries. A message type that
    /// contained itself directly would never come to an end here.
    /// </summary>
    static void Fill(IMessage record, Random random)
    {
        foreach (var field in record.Descriptor.Fields.InDeclarationOrder())
        {
            if (field.IsRepeated)
            {
                var list = (System.Collections.IList)field.Accessor.GetValue(record);
                for (var i = random.Next(4); i > 0; i--) list.Add(Value(field, random));
            }
            else
                field.Accessor.SetValue(record, Value(field, random));
        }
    }

    /// <summary>
    /// Picks a value from the edges of its type or from ids that mean something to the server, so
    /// that requests also get past the first checks. A field of a type without a case must be a
    /// message, as MessageType throws for others.
    /// </summary>
    static object Value(FieldDescriptor field, Random random)
    {
        int[] whole = [0, 1, 2, 3, 5, -1, int.MaxValue, int.MinValue, 1001, 1002, 1005, 9001, 9002, 2801];
        float[] real = [0, -1, 15, 18.5f, float.NaN, float.NegativeInfinity, 1e30f];
        string[] texts = ["", "Anna", "x'; DROP TABLE heroes; --", "../home.db", "\0", new('墨', 300)];
        switch (field.FieldType)
        {
            case FieldType.Int32: return random.GetItems(whole, 1)[0];
            case FieldType.Float: return random.GetItems(real, 1)[0];
            case FieldType.Bool: return random.Next(2) == 0;
            case FieldType.String: return random.GetItems(texts, 1)[0];
            default:
                var record = (IMessage)Activator.CreateInstance(field.MessageType.ClrType)!;
                Fill(record, random);
                return record;
        }
    }

    [Fact]
    public void A_message_without_a_number_is_named_at_the_start()
    {
        var desk = new Desk(false, _ => { }) { Beat = _ => { } };
        // Add itself must throw, and name the message, so that the mistake shows on starting and
        // not at the first request.
        Assert.Contains(nameof(CG_ITEM_RESOLVE), Assert.Throws<InvalidOperationException>(() => desk.Add(new Numberless())).Message);
    }

    sealed class Numberless : Answer<CG_ITEM_RESOLVE>
    {
        /// <summary>
        /// Stays empty, as Add refuses the answer before anything could be taken.
        /// </summary>
        protected override void Take(Link link, CG_ITEM_RESOLVE ask) { }
    }
}
