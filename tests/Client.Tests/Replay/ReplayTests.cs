/*
 * Records battles to files, plays them back through VideoManager and compares what the client
 * hears with what was sent. Record fights a battle to its end and returns its entries,
 * ReadVideoFile opens the kept file, and Play goes through loading and the fight. Responders and
 * event listeners write into the one list heard, so its order is the order of arrival. Other tests
 * damage a file or write one by hand with ReplayFile. The data folder is a temporary one, set
 * before anything is recorded.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Battle;
using CustomEventSystem;
using Google.Protobuf;
using Message;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

namespace Client.Tests;

public sealed class ReplayTests : IDisposable
{
    const float Frame = 1 / 30f;

    readonly EmptyWorld world = new();
    readonly string folder = Directory.CreateTempSubdirectory().FullName, before = App.DataFolder;
    readonly List<string> heard = [];

    /// <summary>
    /// The new protocol has to be in place before the calls of Hear, which register their
    /// responders on NET.Protocol. Events go into the same list as messages, so a test can check
    /// the order between the two.
    /// </summary>
    public ReplayTests()
    {
        App.DataFolder = folder;
        Tables.Load(EmptyWorld.Content);
        NET.mProtocol = new();
        Hear<MSG_GC_BROADCAST_LIST>(list => list.ToString());
        Hear<MSG_ZGC_BATTLE_RESULT_FPS>(result => $"result {result.Result} {result.WinUid}");
        Hear<MSG_ZGC_DUNGEON_BATTLE_DATA>(_ => "statistics");
        foreach (var name in (string[])[EventConst.REQ_CREATE_BATTLE, EventConst.FLOATING_TIPS]) EventManager.AddListener(name, value => heard.Add($"{name} {value}"));
    }

    public void Dispose()
    {
        world.Dispose();
        App.DataFolder = before;
        Directory.Delete(folder, true);
    }

    [Fact]
    public void A_recorded_battle_plays_again_record_by_record()
    {
        var sent = Record();
        // The comparison with a list of one also proves that the battle left a single file. The
        // first seven characters are compared, as the rest of the name varies.
        Assert.Equal(["battle_"], Directory.GetFiles(folder + "/BattleVideo").Select(path => Path.GetFileName(path)[..7]));
        VideoManager.Inst.ReadVideoFile(KeptBattles.Paths().Single());
        Play();
        Assert.Equal("REQ_CREATE_BATTLE 2801", heard[0]);
        Assert.StartsWith("""{ "List": [ { "CharSimpleInfo": { "instanceId": 1""", heard[1], StringComparison.OrdinalIgnoreCase);
        Assert.Equal("result 3 1", heard[^1]);
        // The first two lines are the request and the opening list of characters, the last is the
        // result. What lies between is compared as one text, so the order and content of entries
        // count, but not how they were grouped into lists.
        Assert.Equal(string.Concat(sent), Entries(heard.Skip(2).SkipLast(1)));
        heard.Clear();
        EventManager.Dispatch(EventConst.SHOW_VIDEO_BATTLE_DATA);
        EventManager.Dispatch(EventConst.SHOW_VIDEO_BATTLE_DATA);
        FrameLoop.Step(Frame);
        // Two requests before the next frame bring the statistics once.
        Assert.Equal(["statistics"], heard);
        VideoManager.Inst.StopVideo();
        Assert.False(VideoManager.Inst.IsPlayVideo());
    }

    [Fact]
    public void A_battle_left_early_is_not_kept()
    {
        using (BareBattle battle = new(9002, 1))
        {
            BattleClientManager.Inst.IsRecorded = true;
            battle.Start();
            // A hundred frames are a little over three seconds. The battle is then disposed
            // without a result, and the folder is looked at after that.
            for (var i = 0; i < 100; i++) battle.Step(Frame);
        }
        Assert.Empty(Directory.GetFiles(folder + "/BattleVideo"));
    }

    [Fact]
    public void A_battle_that_the_end_of_the_client_cuts_off_leaves_no_file()
    {
        BareBattle battle = new(9002, 1);
        BattleClientManager.Inst.IsRecorded = true;
        battle.Start();
        // The file exists from the start of the battle, so the reset below has something to
        // remove.
        Assert.Single(Directory.GetFiles(folder + "/BattleVideo"));
        FrameLoop.Reset();
        Assert.Empty(Directory.GetFiles(folder + "/BattleVideo"));
    }

    [Fact]
    public void Without_room_on_the_disk_a_battle_is_fought_and_left_as_ever()
    {
        // A plain file under the folder's name makes it impossible to create the folder or
        // anything in it.
        File.WriteAllText(folder + "/BattleVideo", "no folder");
        using Logged log = new();
        for (var i = 0; i < 2; i++)
            using (BareBattle battle = new(9002, 1))
            {
                BattleClientManager.Inst.IsRecorded = true;
                battle.Start();
                for (var step = 0; step < 100; step++) battle.Step(Frame);
            }
        // One complaint for each of the two battles, not one for each of their 100 steps.
        Assert.Equal(2, log.Lines.Count);
        Assert.Null(BattleClientManager.CurDungeonMap);
    }

    [Fact]
    public void A_battle_that_is_played_again_enters_its_old_map_and_the_next_one_asks_anew()
    {
        Record();
        var path = KeptBattles.Paths().Single();
        CFG.VideoSelectionMode = true;
        VideoManager.Inst.ReadVideoFile(path);
        Play();
        VideoManager.Inst.Replay();
        Frames(1);
        VideoManager.Inst.ReadVideoFile(path);
        Frames(1);
        // The two calls of ReadVideoFile ask for a battle; Replay between them doesn't.
        Assert.Equal(2, heard.Count(line => line.StartsWith("REQ_CREATE_BATTLE", StringComparison.Ordinal)));
        // Whoever hears of the next one finds the last one ended.
        EventManager.AddListener(EventConst.SEND_WATCH_VIDEO, _ => heard.Add($"plays {VideoManager.Inst.IsPlayVideo()}"));
        // This overload raises SEND_WATCH_VIDEO before it returns, while the battle read above
        // would still be playing had it not been ended first.
        VideoManager.Inst.ReadVideoFile(Path.GetFileName(path), 0);
        Assert.Equal("plays False", heard[^1]);
        VideoManager.Inst.StopVideo();
    }

    [Theory]
    [InlineData("cut in the middle", true)]
    [InlineData("without a result", true)]
    [InlineData("begins with a frame", false)]
    [InlineData("empty", false)]
    [InlineData("a frame that never comes", true)]
    [InlineData("noise", false)]
    public void A_damaged_file_plays_up_to_its_break_and_ends(string damage, bool plays)
    {
        // The parameter plays tells whether the header can still be read. If so, the battle starts
        // and must come to an end by itself; if not, it must not start.
        Record();
        var path = KeptBattles.Paths().Single();
        var whole = File.ReadAllBytes(path);
        using MemoryStream file = new(whole);
        var header = ReplayFile.Read(file);
        // Reading one record leaves the position at the end of the header, which is where the
        // frames begin.
        var first = (int)file.Position;
        while (file.Position < whole.Length / 2) ReplayFile.Read(file);
        // The loop above stops at the end of a record at or beyond the middle, so taking off two
        // bytes cuts into that record. The times given to WithFrames are milliseconds:
        // int.MaxValue is almost 25 days, and the 20 behind it would run backwards.
        File.WriteAllBytes(path, damage switch
        {
            "cut in the middle" => whole[..((int)file.Position - 2)],
            "without a result" => WithFrames(whole[..first], 10, 20, 30),
            "begins with a frame" => whole[first..],
            "empty" => [],
            "a frame that never comes" => WithFrames(whole[..first], 10, int.MaxValue, 20),
            _ => [.. Enumerable.Range(0, 500).Select(i => (byte)(i * 37))],
        });
        using Logged log = new();
        VideoManager.Inst.ReadVideoFile(path);
        Play();
        // A battle whose file holds no usable result ends with a result of zeros.
        Assert.Equal(plays, heard.Contains("result 0 0"));
        Assert.Equal(plays, VideoManager.Inst.IsPlayVideo());
        // A missing result alone isn't reported as damage. The other five cases give the tip once,
        // whether the battle started or not.
        Assert.Equal(damage == "without a result" ? 0 : 1, heard.Count(line => line == "FLOATING_TIPS Battle.broken"));
        VideoManager.Inst.StopVideo();
    }

    [Fact]
    public void Flipped_bits_never_stop_the_game()
    {
        Record();
        var path = KeptBattles.Paths().Single();
        var whole = File.ReadAllBytes(path);
        using Logged log = new();
        for (var seed = 0; seed < 30; seed++)
        {
            // The seed fixes the damage, so a failure can be repeated from the number in the
            // message.
            Random random = new(seed);
            var damaged = whole.ToArray();
            // One bit is flipped at each of five random places. Should the same bit be drawn
            // twice, it is back as it was.
            for (var i = 0; i < 5; i++) damaged[random.Next(damaged.Length)] ^= (byte)(1 << random.Next(8));
            File.WriteAllBytes(path, damaged);
            heard.Clear();
            VideoManager.Inst.ReadVideoFile(path);
            Play();
            // A refused file counts as ended because nothing plays. An accepted one goes on
            // counting as playing after its result, so there the result line decides. The loop
            // below adds up to 600 seconds to the 500 of Play.
            bool HasEnded() => !VideoManager.Inst.IsPlayVideo() || heard.Exists(static line => line.StartsWith("result", StringComparison.Ordinal));
            // A flipped time may hold up what follows for some minutes.
            for (var i = 0; i < 5 && !HasEnded(); i++) Frames(120);
            Assert.True(HasEnded(), $"seed {seed}");
        }
    }

    [Theory]
    [InlineData("a/b/c.dat", "c.dat")]
    [InlineData("""a\b\c.dat""", "c.dat")]
    [InlineData("..", null)]
    [InlineData("a/", null)]
    [InlineData("""a\..""", null)]
    [InlineData("C:x", null)]
    [InlineData("a\0b", null)]
    public void Names_from_outside_stay_in_their_folder(string name, string? file) =>
        Assert.Equal(file == null ? null : ReplayFolder.Path + file, ReplayFolder.Find(name));

    [Fact]
    public void What_a_pause_sends_and_what_no_broadcast_holds_plays_again()
    {
        Hear<MSG_ZGC_SKILL_ALARM>(alarm => $"alarm {alarm.SkillId}");
        Hear<MSG_ZGC_HATE_INFO>(hate => $"hate {hate.NewTargetInstanceId}");
        // These are written after the first step of the battle, outside any broadcast; 987 marks
        // them in what is heard later.
        Record(() =>
        {
            LocalServer.Inst.Write(new MSG_GC_FieldObject_MOVE { InstanceId = 987 });
            LocalServer.Inst.Write(new MSG_ZGC_SKILL_ALARM { SkillId = 987 });
            LocalServer.Inst.Write(new MSG_ZGC_HATE_INFO { NewTargetInstanceId = 987 });
        });
        VideoManager.Inst.ReadVideoFile(KeptBattles.Paths().Single());
        Play();
        // The move was written as a message of its own and comes back as an entry of a broadcast
        // list. The alarm and the hate come back as their own messages.
        Assert.Contains(heard, line => line.Contains("""{ "Move": { "instanceId": 987 """, StringComparison.OrdinalIgnoreCase));
        Assert.Contains("alarm 987", heard);
        Assert.Contains("hate 987", heard);
    }

    [Fact]
    public void A_battle_between_players_plays_on_the_one_stage_for_it_and_by_its_broadcasts_alone()
    {
        Hear<MSG_ZGC_SKILL_ALARM>(_ => "alarm");
        Hear<MSG_ZGC_HATE_INFO>(_ => "hate");
        var path = folder + "/duel";
        using (var file = File.Create(path))
        {
            static MSG_ZGC_CROSS_BATTLE_CHALLENGER_HERO_INFO Side(int uid) => new() { Info = new() { BaseInfo = new() { Uid = uid } } };
            MSG_ZGC_VIDEO_BTTLE_INFO header = new() { MapId = 9001, CrossBattleAttacker = Side(7), CrossBattleDefender = Side(8) };
            ReplayFile.Write(file, Id<MSG_ZGC_VIDEO_BTTLE_INFO>.Value, header.ToByteArray());
            // The frame carries an alarm and a hate beside its empty broadcast. Both have
            // responders here, so they would show up in heard if they were played.
            MSG_ZGC_BATTLE_FPS frame = new() { DungeonStart = new(), BroadcastList = new(), SkillAlarm = { new MSG_ZGC_SKILL_ALARM() }, HateInfo = { new MSG_ZGC_HATE_INFO() } };
            ReplayFile.Write(file, Id<MSG_ZGC_BATTLE_FPS>.Value, frame.ToByteArray());
            ReplayFile.Write(file, Id<MSG_ZGC_BATTLE_RESULT_FPS>.Value, new MSG_ZGC_BATTLE_RESULT_FPS { Result = 1, WinUid = 8 }.ToByteArray());
        }
        VideoManager.Inst.ReadVideoFile(path);
        Play();
        Assert.Equal((7, 8), (VideoManager.Inst.GetAttackerUid(), VideoManager.Inst.GetDefenderUid()));
        // The request names 2801, as for the recorded battle on 9002, though this header says
        // 9001. The empty broadcast is heard as a pair of braces.
        Assert.Equal(["REQ_CREATE_BATTLE 2801", "{ }", "result 1 8"], heard);
        VideoManager.Inst.StopVideo();
    }

    [Fact]
    public void Whoever_walks_in_a_pause_arrives_before_the_fight_goes_on()
    {
        var walker = 0;
        Record(() =>
        {
            var hero = BattleClientManager.CurDungeonMap!.HeroList.Values.First(hero => hero.HeroId != PLAYER.CurrentActorInfo.baseId);
            walker = hero.InstanceId;
            BattleGuideManager.Inst.isStartBattle = true;
            BattleGuideManager.Inst.PauseBattle(true);
            // 7.2 units at 3.6 a second take two seconds, so about 2000 milliseconds should lie
            // between the frames. The pause itself lasts 20 seconds.
            BattleGuideManager.Inst.SetHeroMovePos(hero.HeroId, hero.Position.x + 7.2f, hero.Position.y);
            Frames(20);
            BattleGuideManager.Inst.PauseBattle(false);
        });
        using ReplayReader reader = new(File.OpenRead(KeptBattles.Paths().Single()));
        List<MSG_ZGC_BATTLE_FPS> frames = [];
        while (!reader.IsDone)
        {
            reader.Read(true);
            // Both queues are emptied after each read. What belongs to the loading is dropped, as
            // the times of the fight are what is measured.
            while (reader.Loading.TryTake(float.PositiveInfinity, out _)) { }
            while (reader.Fight.TryTake(float.PositiveInfinity, out var frame)) frames.Add(frame);
        }
        // Finds the first frame with a move of the walker; the one after it shows how long the
        // walk held up the fight. Without such a move the index is -1 and the access below throws.
        var start = frames.FindIndex(frame => frame.BroadcastList?.List.Any(entry => entry.Move?.InstanceId == walker) == true);
        // At 3.6 units a second; the waiting afterwards isn't kept.
        Assert.InRange(frames[start + 1].ElapsedTime - frames[start].ElapsedTime, 1900, 2200);
    }

    /// <returns>The entries of all broadcasts, with the numbers that come beside them.</returns>
    static List<string> Record(Action? meanwhile = null)
    {
        List<string> sent = [];
        using BareBattle battle = new(9002, 1)
        {
            Written = (_, record) =>
            {
                // Playback delivers damage as an entry of a broadcast, so a damage message is
                // wrapped the same way here to give the same text.
                if (record is MSG_GC_BROADCAST_LIST list) sent.AddRange(list.List.Select(entry => entry.ToString()));
                else if (record is MSG_ZGC_DAMAGE damage) sent.Add(new MSG_GC_BROADCAST_INFO { SkillEff = new() { DamageList = { damage } } }.ToString());
            },
        };
        // Set before the start, since the file is opened there. The action runs after one step,
        // when there is a map with heroes, and before the battle is fought out. The battle is
        // disposed on return, and callers then find its file among the kept ones.
        BattleClientManager.Inst.IsRecorded = true;
        battle.Start();
        battle.Step(Frame);
        meanwhile?.Invoke();
        battle.Until(() => battle.Result != null);
        Assert.Equal(DungeonResult.Success, battle.Result);
        return sent;
    }

    /// <summary>
    /// Appends a frame with an empty broadcast for each time, in the order given and without
    /// sorting. No result follows, so playback has to find its own end.
    /// </summary>
    static byte[] WithFrames(byte[] header, params int[] times)
    {
        using MemoryStream file = new();
        file.Write(header);
        foreach (var time in times) ReplayFile.Write(file, Id<MSG_ZGC_BATTLE_FPS>.Value, new MSG_ZGC_BATTLE_FPS { ElapsedTime = time, DungeonStart = new(), BroadcastList = new() }.ToByteArray());
        return file.ToArray();
    }

    /// <summary>Takes the part of the loading, then lets the battle run out.</summary>
    static void Play()
    {
        Frames(1);
        // A refused file is no longer playing by now, and then there is no map to load.
        if (VideoManager.Inst.IsPlayVideo()) VideoManager.Inst.StartLoadingVideoMap(new());
        Frames(0.2f);
        EventManager.Dispatch(EventConst.PANEL_LOADING_FINISHED);
        // A time that was damaged may hold up the rest for five minutes.
        Frames(500);
    }

    static void Frames(float seconds)
    {
        // A part of a frame counts as a whole one, so any time above zero runs at least one step.
        for (var i = 0; i < seconds / Frame; i++) FrameLoop.Step(Frame);
    }

    /// <summary>
    /// Cuts the braces and brackets of the list from each text and the commas between its entries,
    /// which leaves the form that Record's entries have when joined. Each text must hold a list
    /// with entries: the bare braces of an empty one are too short for the cut.
    /// </summary>
    static string Entries(IEnumerable<string> lists) => string.Concat(lists.Select(text => text["{ \"List\": [ ".Length..^" ] }".Length].Replace("} }, {", "} }{")));

    /// <summary>
    /// The responder parses the body as T and adds one line. It hears what is delivered after this
    /// call, so it has to be registered before Play.
    /// </summary>
    void Hear<T>(Func<T, string> tell) where T : class, IRecord<T> => NET.Protocol!.AddResponser(Id<T>.Value, body =>
    {
        heard.Add(tell(body.Read<T>()));
        return true;
    });
}
