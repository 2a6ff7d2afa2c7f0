/*
 * Checks what characters in one place see of each other, and how the server leads them on foot,
 * through doors and by flight. Tests with a TestHome send requests, let Happenings or another wait
 * make sure that the server has read them, and then step the clock with home.Pass so that people
 * walk and others hear of it. WithFields builds a content folder with known people, doors and
 * fields, which its callers delete at the end. The tests of bundles, ways and townsfolk need no
 * server and work on Bundle, Towns and Townsfolk directly.
 */
using System.Numerics;

namespace HomeServer.Tests;

public class TownTests
{
    [Fact]
    public void Each_of_fifty_hears_of_each()
    {
        using var home = new TestHome();
        var crowd = Enumerable.Range(0, 50).Select(i => home.InTown("Walker" + i)).ToList();
        home.Pass(0.1);
        // Takes away what the entering brought, so that what is heard below comes from the walk.
        foreach (var one in crowd) one.Happenings();
        for (var i = 0; i < crowd.Count; i++)
        {
            // Walker 9, for example, goes to (14, 15.25). The pattern repeats after 24, so some
            // share a goal.
            crowd[i].Ask(new MSG_CG_CHARACTER_MOVE { X = 13 + i % 8, Y = 12 + i % 6 + 0.25f });
            // Waits until the server has read this move; without it, some might miss the one step
            // in which all are to be told.
            crowd[i].Happenings();
        }
        home.Pass(0.1);
        foreach (var one in crowd)
        {
            var heard = one.Happenings().Where(happening => happening.Move != null).Select(happening => happening.Move.InstanceId).ToHashSet();
            // Collects the names of those not heard, so that a failure tells who was lost and not
            // just how many.
            Assert.Empty(crowd.Where(other => other != one && !heard.Contains(other.Id)).Select(other => other.Name));
            Assert.DoesNotContain(one.Id, heard);
            one.Dispose();
        }
    }

    [Fact]
    public void Large_bundles_are_cut_and_lose_nobody()
    {
        var bundle = new Bundle();
        var entries = Enumerable.Range(1, 1000).Select(id => new MSG_GC_BROADCAST_INFO { CharLeave = new() { InstanceIdList = { id * 1000 } } }).ToList();
        // Add returns the place of the entry in the bundle, by which SendTo can leave that entry
        // out for one listener.
        var places = entries.ConvertAll(entry => bundle.Add(entry));
        // A client refuses frames above its limit.
        foreach (var hidden in new[] { 0, 1, 499, 500, 999 })
        {
            // Each round has a listener of its own, so that the frames of one hidden entry don't
            // mix with those of the next. The hidden places lie at both ends and in the middle.
            var listener = new Listener();
            bundle.SendTo(listener, 1, places[hidden]);
            Assert.All(listener.Frames, frame => Assert.InRange(frame.Length, 1, 4096));
            // Each frame is parsed by itself, so a cut inside an entry would fail here. Joined,
            // they must give all entries but the hidden one, in their old order.
            var read = listener.Frames.SelectMany(frame => MSG_GC_BROADCAST_LIST.Parser.ParseFrom(frame).List);
            Assert.Equal(entries.Where((_, i) => i != hidden), read);
        }
    }

    [Fact]
    public void The_server_leads_to_people_and_through_doors()
    {
        var content = WithFields();
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        ErrorCode Go(int target) =>
            (ErrorCode)anna.Wait<MSG_CG_AUTOPATHFINDING, MSG_ZGC_AUTOPATHFINDING>(new() { TargetId = target, TargetType = (int)FindPathType.Npc }).Result;
        // 4711 is in no row, door 3 leads to field 78 with its CrossLevelLimit of 10, and 1 is a
        // person in this town. The call that succeeds comes last, so she is on her way when time
        // passes.
        Assert.Equal([ErrorCode.TargetNotFind, ErrorCode.NotOpen, ErrorCode.Success], [Go(4711), Go(3), Go(1)]);
        home.Pass(8);
        var heard = anna.Happenings();
        Assert.Contains(heard, one => one.Move?.InstanceId == anna.Id);
        var stop = heard.Single(one => one.Stop?.InstanceId == anna.Id).Stop;
        // Whoever is led to a person stops 1.5 short of him. From which side depends on the way,
        // so the distance to (19, 12) is checked and not the point.
        Assert.Equal(1.5f, Vector2.Distance(new(stop.PoxX, stop.PoxY), new(19, 12)), 0.01f);

        Assert.Equal(ErrorCode.Success, Go(2));
        anna.Arrive();
        // Door 2 names field 77 and the point 8:15 in its param, and this is where she has to come
        // out.
        Assert.Equal((77, 8f, 15f), (anna.Zone.MapId, anna.Zone.PosX, anna.Zone.PosY));
        anna.Ask(new MSG_CG_MAP_LOADING_DONE { MapId = 77 });
        anna.Ask(new MSG_CG_CHARACTER_MOVE { X = 10, Y = 15 });
        anna.Happenings();
        home.Pass(1);
        home.Restart();
        using var again = home.InTown("Anna");
        // She walked on from the door at (8, 15) before the restart, so this place can't come from
        // the door's row.
        Assert.Equal((77, 10f, 15f), (again.Zone.MapId, again.Zone.PosX, again.Zone.PosY));
        Directory.Delete(content, true);
    }

    [Fact]
    public void Nobody_enters_inside_somebody_else()
    {
        using var home = new TestHome();
        var crowd = Enumerable.Range(0, 15).Select(i => home.InTown("Guest" + i)).ToList();
        // Starts with the people of the town and grows by each guest checked, so the last of the
        // fifteen is compared with the fourteen before him too. The table's PosZ is what the
        // messages call PosY.
        var places = new HomeTables(TestHome.Content).Rows("ZoneNPC").Where(one => one.GetInt("ZoneId") == crowd[0].Zone.MapId).Select(one => new Vector2(one.GetFloat("PosX"), one.GetFloat("PosZ"))).ToList();
        foreach (var one in crowd)
        {
            Vector2 place = new(one.Zone.PosX, one.Zone.PosY);
            Assert.All(places, other => Assert.True(Vector2.Distance(place, other) > 0.5f, $"{one.Name} stands in {other}"));
            places.Add(place);
            one.Dispose();
        }
    }

    [Fact]
    public void Who_sets_out_is_told_from_where_everybody_sees_him()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        home.Pass(0.1);
        ben.Happenings();
        // A link may bunch two steps.
        foreach (var step in (float[])[1, 2]) anna.Ask(new MSG_CG_CHARACTER_MOVE { X = anna.Zone.PosX, Y = anna.Zone.PosY - step });
        // Both requests must have been read before the clock steps, or they might fall into two
        // steps and be told as two moves.
        anna.Happenings();
        home.Pass(0.1);
        // Single holds because the two wishes of one step are told as one move. It has to begin
        // where Anna entered, since that is where Ben still sees her.
        var move = ben.Happenings().Single(one => one.Move != null).Move;
        Assert.Equal((anna.Zone.PosX, anna.Zone.PosY), (move.PoxX, move.PoxY));
    }

    [Fact]
    public void Whom_one_seeks_in_another_place_one_reaches_by_flight_and_then_on_foot()
    {
        var content = WithFields();
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        // Sent before any flight was asked for; the request that follows must still be answered
        // with a flight.
        anna.Ask(new MSG_CG_TASKFLY_FLY_DONE());
        // Person 4 is in field 77, so the answer is a flight and no walk. The place changes once
        // the client says that its flying is done.
        Assert.True(anna.Wait<MSG_CG_AUTOPATHFINDING, MSG_ZGC_USE_TASKFLY_ANSWER>(new() { TargetId = 4, TargetType = (int)FindPathType.TaskNPC }).HasAnim);
        anna.Ask(new MSG_CG_TASKFLY_FLY_DONE());
        anna.Arrive();
        Assert.Equal(77, anna.Zone.MapId);
        anna.Load();
        // Asked twice on purpose: Single below demands that she still stops just once.
        for (var i = 0; i < 2; i++) anna.Ask(new MSG_CG_TASKFLY_STARTPATHFINDING());
        anna.Happenings();
        home.Pass(8);
        var stop = anna.Happenings().Single(one => one.Stop?.InstanceId == anna.Id).Stop;
        Assert.Equal(1.5f, Vector2.Distance(new(stop.PoxX, stop.PoxY), new(19, 15)), 0.01f);
        Directory.Delete(content, true);
    }

    [Fact]
    public void Friends_who_are_led_to_one_person_stand_side_by_side()
    {
        var content = WithFields();
        using var home = new TestHome(content: content);
        TestClient[] friends = [home.InTown("Anna"), home.InTown("Ben"), home.InTown("Cleo")];
        foreach (var friend in friends)
        {
            friend.Wait<MSG_CG_AUTOPATHFINDING, MSG_ZGC_AUTOPATHFINDING>(new() { TargetId = 1, TargetType = (int)FindPathType.Npc });
            // Ben sets out 0.3 seconds after Anna, while she is walking. Cleo follows 8 seconds
            // later, when the first two have had time to arrive, so both a goal on the way and a
            // taken place are tried.
            home.Pass(friend == friends[1] ? 8 : 0.3);
        }
        home.Pass(8);
        var stops = friends[0].Happenings().Select(one => one.Stop).OfType<MSG_ZGC_CHARACTER_STOP>().ToList();
        var places = friends.Select(friend => stops.Single(stop => stop.InstanceId == friend.Id)).Select(stop => new Vector2(stop.PoxX, stop.PoxY)).ToList();
        Assert.All(places, place => Assert.InRange(Vector2.Distance(place, new(19, 12)), 0.8f, 2.5f));
        // Each place finds itself at distance 0, so exactly one match means that nobody else
        // stands within 0.8.
        Assert.All(places, place => Assert.Single(places, other => Vector2.Distance(place, other) <= 0.8f));
        foreach (var friend in friends) friend.Dispose();
        Directory.Delete(content, true);
    }

    [Fact]
    public void Who_takes_off_on_the_way_stops_for_the_others_and_hears_nothing_of_it()
    {
        var content = WithFields();
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        anna.Wait<MSG_CG_AUTOPATHFINDING, MSG_ZGC_AUTOPATHFINDING>(new() { TargetId = 1, TargetType = (int)FindPathType.Npc });
        home.Pass(0.3);
        // Takes away the walk told so far, so that the check below sees what comes after she took
        // off.
        anna.Happenings();
        anna.Wait<MSG_CG_AUTOPATHFINDING, MSG_ZGC_USE_TASKFLY_ANSWER>(new() { TargetId = 4, TargetType = (int)FindPathType.TaskNPC });
        // Long enough for the whole walk, had it gone on. Ben must hear of one stop, or he would
        // see her walk on.
        home.Pass(8);
        Assert.DoesNotContain(anna.Happenings(), one => one.Move?.InstanceId == anna.Id || one.Stop?.InstanceId == anna.Id);
        Assert.Single(ben.Happenings(), one => one.Stop?.InstanceId == anna.Id);
        Directory.Delete(content, true);
    }

    /// <summary>
    /// The second wish comes before the landing and decides where it leads: person 1 is in town
    /// 1002, person 4 in field 77. No row has 4711, so the first wish still gives the place, 77,
    /// but she isn't led to anybody there.
    /// </summary>
    [Theory]
    [InlineData(1, 1002)]
    [InlineData(4, 77)]
    [InlineData(4711, 77)]
    public void Whoever_rises_lands_where_the_last_wish_leads(int target, int zone)
    {
        var content = WithFields();
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        anna.Ask(new MSG_CG_AUTOPATHFINDING { TargetId = 4, TargetType = (int)FindPathType.TaskNPC });
        anna.Ask(new MSG_CG_AUTOPATHFINDING { TargetId = target, TargetType = (int)FindPathType.TaskNPC });
        anna.Ask(new MSG_CG_TASKFLY_FLY_DONE());
        anna.Arrive();
        Assert.Equal(zone, anna.Zone.MapId);
        anna.Load();
        anna.Ask(new MSG_CG_TASKFLY_STARTPATHFINDING());
        // Makes sure that the request was read, and takes away older moves that could pass for the
        // one looked for below.
        anna.Happenings();
        home.Pass(1);
        Assert.Equal(target != 4711, anna.Happenings().Exists(one => one.Move?.InstanceId == anna.Id));
        Directory.Delete(content, true);
    }

    [Fact]
    public void Whoever_rises_and_takes_another_form_lands_in_it()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        // What lies at the ferry.
        anna.Ask(new MSG_CG_AUTOPATHFINDING { TargetId = 101, TargetType = (int)FindPathType.Goods });
        // No word of a finished flight is sent, so the landing has to come with the change of
        // form. Become expects exactly one new figure with a new id. The 1003 here is a hero; the
        // one in the last check is a place.
        anna.Become(1003);
        anna.Arrive();
        Assert.Equal(1003, anna.Zone.MapId);
    }

    [Fact]
    public void Whoever_takes_another_form_while_a_place_still_loads_sees_it_too()
    {
        var content = WithFields();
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        // Waits for the place but never reports it as loaded, so the change of form below falls
        // into the loading.
        anna.Wait<MSG_CG_AUTOPATHFINDING, MSG_GC_ENTER_ZONE>(new() { TargetId = 2, TargetType = (int)FindPathType.Npc });
        anna.Ask(new MSG_CG_MAIN_HERO_CHANGE { HeroId = 1003 });
        Assert.Equal([1003], anna.All<MSG_GC_CHARACTER_ENTER_LIST>().SelectMany(list => list.CharacterList).Where(one => one.Uid == anna.Uid).Select(one => one.HeroId));
        Directory.Delete(content, true);
    }

    [Fact]
    public void Whoever_takes_another_form_on_the_way_into_a_battle_sees_it_at_home()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        Assert.Equal(1, anna.Wait<MSG_CG_MAIN_HERO_CHANGE, MSG_ZGC_MAIN_HERO_CHANGE>(new() { HeroId = 1003 }).Result);
        anna.Arrive();
        // Takes away the lists that came so far; Single below would otherwise also find figures
        // from before she left the dungeon.
        anna.All<MSG_GC_CHARACTER_ENTER_LIST>();
        anna.Ask(new MSG_CG_LEAVE_DUNGEON());
        anna.Arrive();
        var own = anna.All<MSG_GC_CHARACTER_ENTER_LIST>().SelectMany(list => list.CharacterList).Single(one => one.Uid == anna.Uid);
        // Id was last set by an arrival. The figure in the list needs another one, because a
        // client makes a new figure only for a new id and would go on showing the old form.
        Assert.Equal((1003, true), (own.HeroId, own.InstanceId != anna.Id));
    }

    [Fact]
    public void A_new_figure_knows_how_fast_it_walks()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        anna.Ask(new MSG_CG_MAIN_HERO_CHANGE { HeroId = 1003 });
        var own = anna.All<MSG_GC_CHARACTER_ENTER_LIST>().SelectMany(list => list.CharacterList).Single(one => one.Uid == anna.Uid);
        Assert.Equal(3.6f, own.Speed);
        // Nor does it set out for anywhere.
        Assert.Equal(0, Vector2.Distance(new(own.PosX, own.PosY), new(own.DestX, own.DestY)), 0.02f);
    }

    [Fact]
    public void Everybody_is_seen_to_look_where_they_do_who_comes_through_a_door_and_who_stands_behind_it()
    {
        var content = WithFields();
        var dungeons = Path.Combine(content, "XML", "Client", "Dungeon.xml");
        // Gives the dungeon an angle for those who come home from it. Door 2 has 90, seen below as
        // (1, 0), and 180 is seen as (0, -1), so angles turn clockwise from north.
        File.WriteAllText(dungeons, File.ReadAllText(dungeons).Replace("<row id=\"9002\"", "<row id=\"9002\" DesAngle=\"180\""));
        using var home = new TestHome(content: content);
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        Enter(anna);
        // She comes in at x = 8, goes to 10 and then back to 9, so she ends up looking west,
        // against the direction that the door gives.
        foreach (var x in (float[])[10, 9])
        {
            anna.Ask(new MSG_CG_CHARACTER_MOVE { X = x, Y = 15 });
            anna.Happenings();
            home.Pass(1);
        }
        Enter(ben);
        Assert.Equal(new(-1, 0), Way(ben.All<MSG_GC_CHARACTER_ENTER_LIST>().SelectMany(list => list.CharacterList).Last(one => one.Uid == anna.Uid)));
        home.Pass(0.1);
        // Ben hasn't walked since he came in, so his direction is the door's own, 90, which is
        // east.
        Assert.Equal(new(1, 0), Way(anna.Happenings().Last(one => one.CharSimpleInfo?.Uid == ben.Uid).CharSimpleInfo));
        // Whoever comes home from that dungeon looks south.
        anna.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = 9002 });
        anna.Arrive();
        anna.Ask(new MSG_CG_LEAVE_DUNGEON());
        anna.Arrive();
        anna.Load();
        ben.Happenings();
        home.Pass(0.1);
        Assert.Equal(new(0, -1), Way(ben.Happenings().Last(one => one.CharSimpleInfo?.Uid == anna.Uid).CharSimpleInfo));
        Directory.Delete(content, true);

        static void Enter(TestClient one)
        {
            one.Wait<MSG_CG_AUTOPATHFINDING, MSG_GC_ENTER_ZONE>(new() { TargetId = 2, TargetType = (int)FindPathType.Npc });
            one.Ask(new MSG_CG_MAP_LOADING_DONE { MapId = 77 });
        }

        // The goal of a standing figure lies a hair away from its place and so tells where it
        // looks. Normalizing stretches that hair to length 1 and rounding removes the noise:
        // (0.01, 0) becomes (1, 0).
        static Vector2 Way(MSG_GC_CHAR_SIMPLE_INFO looks) => Vector2.Round(Vector2.Normalize(new(looks.DestX - looks.PosX, looks.DestY - looks.PosY)));
    }

    /// <summary>People and doors in the newcomers' town, and somebody in a field behind one of the doors.</summary>
    static string WithFields()
    {
        // ContentWith writes the table anew, so these four ids are the only ones. Tests rely on
        // their numbers and places; whoever changes a row must look at the distances and zones
        // checked above.
        var content = TestHome.ContentWith("ZoneNPC", """
            <row id="1" ZoneId="1002" Type="0" PosX="19" PosZ="12"/><row id="2" ZoneId="1002" Type="2" param="field:77||8:15:90"/>
            <row id="3" ZoneId="1002" Type="2" param="field:78:90"/><row id="4" ZoneId="77" Type="0" PosX="19" PosZ="15"/>
            """);
        var zones = Path.Combine(content, "XML", "Client", "Zone.xml");
        // Here the game's own zones stay, town 1002 among them, and the two fields are put in
        // before the closing tag.
        File.WriteAllText(zones, File.ReadAllText(zones).Replace("</idspace>", """
            <row id="77" fileName="field" MapType="1" BeginPosX="8" BeginPosY="15"/><row id="78" fileName="field" MapType="1" CrossLevelLimit="10"/></idspace>
            """));
        return content;
    }

    sealed class Listener : IListener
    {
        public readonly List<byte[]> Frames = [];

        /// <summary>
        /// Spans can't be kept beyond the call, so both parts are copied into one array, which is
        /// then a whole frame body.
        /// </summary>
        public void Send(uint id, ReadOnlySpan<byte> first, ReadOnlySpan<byte> second) => Frames.Add([.. first, .. second]);
    }

    [Fact]
    public void A_sign_is_seen_by_all()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        anna.Ask(new MSG_CG_NEARBY_EMOJI { EmojiId = 5 });
        anna.Happenings();
        home.Pass(0.1);
        // Unlike a walk of her own, the sign comes back to the one who made it as well.
        Assert.Equal((5, anna.Id), (anna.Wait<MSG_ZGC_NEARBY_EMOJI>().EmojiId, ben.Wait<MSG_ZGC_NEARBY_EMOJI>().InstanceId));
    }

    [Fact]
    public void Signs_without_end_drown_nobody()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        for (var second = 0; second < 2; second++)
        {
            for (var i = 0; i < 500; i++)
            {
                anna.Ask(new MSG_CG_NEARBY_EMOJI { EmojiId = 5 });
                anna.Ask(new MSG_CG_SHOW_HERO_SOULRING());
            }
            anna.Happenings();
            // Both kinds count against one limit: of the 1000 requests in a round, five in all
            // reach Ben. The second round shows that after a second five more get through.
            Assert.Equal(5, ben.All<MSG_ZGC_NEARBY_EMOJI>().Count + ben.All<MSG_ZGC_SHOW_HERO_SOULRING>().Count);
            home.Pass(1);
        }
    }

    [Fact]
    public void Walkers_keep_to_the_ground()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        // Neither NaN nor infinity is a place, and 65536 + 16 would pass for 16 if it were cut to
        // 16 bits. The last two are ordinary numbers, but must not set her walking either.
        foreach (var (x, y) in new[] { (float.NaN, 5f), (float.PositiveInfinity, 5f), (65536f + 16, 14f), (0f, 0f), (6f, 15f) })
            anna.Ask(new MSG_CG_CHARACTER_MOVE { X = x, Y = y });
        anna.Happenings();
        home.Pass(1);
        Assert.DoesNotContain(ben.Happenings(), one => one.Move?.InstanceId == anna.Id);
    }

    [Fact]
    public void Only_who_means_to_leave_comes_near_a_door()
    {
        // Who stays that near to its keeper is taken along.
        const double reach = 2.45;
        var tables = new HomeTables(TestHome.Content);
        var places = new Towns(tables, new(new ManualTime()));
        static Vector2 Place(DataProperty.Data row) => new(row.GetFloat("PosX"), row.GetFloat("PosZ"));
        foreach (var doors in tables.Rows("ZoneNPC").Where(static row => row.GetInt("Type") == (int)NPCType.TransferDoor).GroupBy(static row => row.GetInt("ZoneId")))
        {
            var town = places.Find(doors.Key)!;
            // Everything one may walk to in this town: people who aren't doors, goods, the points
            // of the townsfolk's rounds and the start. Folk whose zone has no town count to the
            // first one.
            var goals = tables.Rows("ZoneNPC").Except(doors).Concat(tables.Rows("ZoneGoods")).Where(row => row.GetInt("ZoneId") == town.Zone).Select(Place)
                .Concat(tables.Rows("Townsfolk").Where(row => (places.Find(row.GetInt("Zone")) ?? places.First) == town).SelectMany(static row => row.GetString("Round").Split('|')).Select(static point => new Vec2(point)).Select(static point => new Vector2(point.x, point.y)))
                .Append(town.Start).ToList();
            var way = new List<Vector2>();
            foreach (var from in goals)
                foreach (var to in goals)
                {
                    Assert.True(town.Ground.FindWay(from, to, way), $"No way from {from} to {to}");
                    // Pairs each point of the way with the one before it, starting at from, and
                    // looks at every leg in steps of a twentieth. A leg 4 long is thus checked
                    // about every 0.2.
                    foreach (var (a, b) in way.Prepend(from).Zip(way))
                        for (var t = 0f; t <= 1; t += 0.05f)
                            Assert.All(doors, door => Assert.True(Vector2.Distance(Place(door), Vector2.Lerp(a, b, t)) > reach, $"From {from} to {to} one passes door {door.ID}"));
                }
        }
    }

    [Fact]
    public void The_people_of_the_towns_can_go_their_rounds_and_walk_into_nobody()
    {
        var tables = new HomeTables(TestHome.Content);
        var places = new Towns(tables, new(new ManualTime()));
        var way = new List<Vector2>();
        // A set, since a bump into something that stands still would otherwise be noted again at
        // each step.
        HashSet<string> bumps = [];
        foreach (var inhabitants in tables.Rows("Townsfolk").GroupBy(row => places.Find(row.GetInt("Zone")) ?? places.First))
        {
            var folk = inhabitants.Select(row =>
            {
                var round = row.GetString("Round").Split('|').Select(point => new Vec2(point)).Select(point => new Vector2(point.x, point.y)).ToList();
                // The remainder closes the round: with four points, the last check is from point 3
                // back to point 0.
                for (var i = 0; i < round.Count; i++)
                    Assert.True(inhabitants.Key.Ground.FindWay(round[i], round[(i + 1) % round.Count], way), $"{row.Name} can't leave {round[i]}");
                return new Townsfolk(new(new() { Name = row.Name }, inhabitants.Key.Ground) { Speed = row.GetFloat("Speed"), Position = round[0] }, round, row.GetFloat("Rest"));
            }).ToList();
            // Who has something to say stands still, with somebody who has been led there, and so do whoever rests and those who have just come.
            var people = tables.Rows("ZoneNPC").Where(row => row.GetInt("ZoneId") == inhabitants.Key.Zone)
                .Select(row => (Name: $"person {row.ID}", Place: new Vector2(row.GetFloat("PosX"), row.GetFloat("PosZ")), Room: tables.TalkDistance + 0.5f - 0.01f))
                .Concat(inhabitants.Key.Ground.Around(inhabitants.Key.Start).Take(5).Select(static place => (Name: "somebody new", Place: place, Room: 0.5f))).ToList();
            // 6000 steps of a tenth of a second are ten minutes, the same that a server would walk
            // them through in that time.
            for (var t = 0; t < 6000; t++)
            {
                // All move before anybody is checked, so the distances below belong to one moment.
                foreach (var one in folk)
                {
                    one.Step(0.1f);
                    one.Walker.Walk(0.1f);
                }
                // Folk who are walking aren't in this list, so two who pass each other on the way
                // count as no bump.
                var standing = people.Concat(folk.Where(one => !one.Walker.IsWalking).Select(one => (one.Walker.Looks.Name, one.Walker.Position, 0.5f))).ToList();
                // The names are compared because whoever rests is in the list himself, at distance
                // 0.
                foreach (var one in folk)
                    foreach (var (name, place, room) in standing)
                        if (name != one.Walker.Looks.Name && Vector2.Distance(one.Walker.Position, place) < room) bumps.Add($"{one.Walker.Looks.Name} into {name} at {place}");
            }
        }
        Assert.Empty(bumps);
    }
}
