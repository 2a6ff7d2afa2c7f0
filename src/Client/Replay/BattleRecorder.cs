/*
 * Turns the records that the local server writes during a battle into a replay file. Each passes
 * from Take through Add into the current frame, which EndStep closes; frames from before
 * EndLoading are held in memory first. A result is only noted when its event comes, and the next
 * EndStep lets Finish close the file and give it its final name. The open file is also the sign
 * that recording goes on: once it is null, after the end or a failure, later calls write nothing.
 */
using System.Globalization;
using System.IO;
using Battle;
using CustomEventSystem;
using Google.Protobuf;
using Message;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using ServerShared;
using ZoneServerLib;

/// <summary>Keeps a local battle as a server would, in the form that <see cref="VideoManager"/> plays. Without a result nothing stays of it.</summary>
/// <remarks>A full disk costs the recording, never the battle.</remarks>
sealed class BattleRecorder : IDisposable
{
    readonly string path = KeptBattles.NewPath();
    readonly int dungeonId;
    readonly ReplayFrameWriter frame = new();
    readonly MemoryStream loading = new();
    Stream? file;
    /// <summary>
    /// Written with the first frame that EndStep closes, then null; until then Take may still set
    /// its StopTime.
    /// </summary>
    MSG_ZGC_DUNGEON_START? start = new();
    DungeonResult? result;
    bool isLoading = true;
    float time;

    /// <summary>Begins before the dungeon is made.</summary>
    public BattleRecorder(int dungeonId)
    {
        this.dungeonId = dungeonId;
        LocalServer.Inst.Written += Take;
        EventManager.AddListener(EventConst.REQ_SOLO_DUNGEON_RESULT, TakeResult);
        Try(() =>
        {
            Directory.CreateDirectory(ReplayFolder.Path);
            file = File.Create(path + ".part");
            Write(new MSG_ZGC_VIDEO_BTTLE_INFO
            {
                MapId = dungeonId,
                CrossBattleAttacker = new() { Info = new() { BaseInfo = new() { Uid = PLAYER.uid, Name = PLAYER.CurrentActorInfo.name } } },
            });
        });
    }

    /// <summary>The dungeon is there.</summary>
    public void EndLoading(PlayerChar player) => Try(() =>
    {
        if (file == null) return;
        EndFrame();
        // From here EndFrame writes to the file. The frame above still went to memory, so the
        // owner's record reaches the file ahead of all that was held back.
        isLoading = false;
        // Heroes find their owner by this record, which nobody sends in a battle of one player.
        MSG_GC_CHAR_SIMPLE_INFO own = new();
        player.GetSimpleInfo(own);
        Add(MSG_ZGC_BATTLE_FPS.BroadcastListFieldNumber, new MSG_GC_BROADCAST_LIST { List = { new MSG_GC_BROADCAST_INFO { CharSimpleInfo = own } } });
        EndFrame();
        loading.WriteTo(file);
    });

    /// <param name="dt">Seconds.</param>
    public void EndStep(float dt)
    {
        if (file == null) return;
        time += dt;
        // A step without records writes no frame, though its time counts. A result alone still has
        // to end the file.
        if (frame.IsEmpty && result == null) return;
        Try(() =>
        {
            if (start != null) Add(MSG_ZGC_BATTLE_FPS.DungeonStartFieldNumber, start);
            start = null;
            EndFrame();
            if (result is { } end) Finish(end);
        });
    }

    /// <summary>
    /// After Finish the file is null, so only the subscriptions go and the kept battle stays.
    /// GiveUp comes here too, so it may run twice.
    /// </summary>
    public void Dispose()
    {
        LocalServer.Inst.Written -= Take;
        EventManager.RemoveListener(EventConst.REQ_SOLO_DUNGEON_RESULT, TakeResult);
        var open = file;
        file = null;
        if (open == null) return;
        // What still waits to be written can fail once more on a full disk.
        Guard.Run(open.Dispose);
        Guard.Run(() => File.Delete(path + ".part"));
    }

    void Finish(DungeonResult end)
    {
        // First: the result brings up the screen that asks for it.
        if (BattleClientManager.CurDungeonMap?.BattleDataManager is { } statistics) Write(statistics.GenerateBattleDataMsg(PLAYER.uid));
        Write(new MSG_ZGC_BATTLE_RESULT_FPS { Result = (int)end, WinUid = end == DungeonResult.Success ? PLAYER.uid : 0 });
        // The file gets its final name only when everything is written and closed.
        file!.Dispose();
        file = null;
        File.Move(path + ".part", path, true);
        KeptBattles.Add(path, $"{dungeonId}|{(int)end}|{LocalClock.Wall.ToString("MM-dd HH:mm", CultureInfo.InvariantCulture)}");
    }

    void Take(uint id, IMessage record)
    {
        if (file == null) return;
        // Of these only broadcasts play again. In a pause their records come one by one, and numbers of healing, fire and poison always do.
        var entry = record is MSG_ZGC_DAMAGE damage ? new() { SkillEff = new() { DamageList = { damage } } } : FieldObject.ToBroadcastInfo(record);
        if (entry != null) record = new MSG_GC_BROADCAST_LIST { List = { entry } };
        var field = record switch
        {
            MSG_GC_BROADCAST_LIST => MSG_ZGC_BATTLE_FPS.BroadcastListFieldNumber,
            MSG_ZGC_SKILL_ENERGY_CHANGE => MSG_ZGC_BATTLE_FPS.SkillEnergyChangeFieldNumber,
            MSG_ZGC_BUFF_SPEC_END => MSG_ZGC_BATTLE_FPS.BuffSpecEndFieldNumber,
            MSG_ZGC_SKILL_ALARM => MSG_ZGC_BATTLE_FPS.SkillAlarmFieldNumber,
            MSG_ZGC_MARK => MSG_ZGC_BATTLE_FPS.MarkFieldNumber,
            MSG_ZGC_HATE_INFO => MSG_ZGC_BATTLE_FPS.HateInfoFieldNumber,
            MSG_ZGC_MIX_SKILL => MSG_ZGC_BATTLE_FPS.MixSkillFieldNumber,
            MSG_ZGC_MIX_SKILL_EFFECT => MSG_ZGC_BATTLE_FPS.MixSkillEffectFieldNumber,
            MSG_ZGC_MONSTER_GENERATED_WALK => MSG_ZGC_BATTLE_FPS.MonsterGenerateWalkFieldNumber,
            _ => 0,
        };
        // This record has no field above, so its time is taken over before the return.
        if (record is MSG_ZGC_DUNGEON_START begin && start != null) start.StopTime = begin.StopTime;
        if (field == 0) return;
        try
        {
            Add(field, record);
        }
        catch (Exception e)
        {
            GiveUp(e);
        }
    }

    void TakeResult(object? param)
    {
        // The first result counts. Writing waits for EndStep, so what the rest of this step brings
        // is still recorded.
        if (param is int end) result ??= (DungeonResult)end;
    }

    /// <summary>
    /// A full frame is closed and the record tried again in the next. If it doesn't fit an empty
    /// one, a list of three entries becomes three lists of one, which may spread over several
    /// frames. Anything else too long throws, and that ends the recording.
    /// </summary>
    void Add(int field, IMessage record)
    {
        if (frame.TryAdd(field, record)) return;
        if (!frame.IsEmpty)
        {
            EndFrame();
            Add(field, record);
        }
        else if (record is MSG_GC_BROADCAST_LIST { List: { Count: > 1 } entries })
            for (var i = 0; i < entries.Count; i++) Add(field, new MSG_GC_BROADCAST_LIST { List = { entries[i] } });
        else throw new InvalidDataException($"{record.Descriptor.Name} is too long for a frame");
    }

    void EndFrame()
    {
        // Time grows only in EndStep, so a frame closed early because it was full bears the time
        // of the step before: 750 after steps of 0.5 and 0.25 seconds.
        if (!frame.IsEmpty) frame.WriteTo(isLoading ? loading : file!, (int)(time * 1000));
    }

    void Write<T>(T record) where T : class, IRecord<T> => ReplayFile.Write(file!, Id<T>.Value, record.ToByteArray());

    void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception e)
        {
            GiveUp(e);
        }
    }

    void GiveUp(Exception reason)
    {
        EngineLog.Error("this battle isn't recorded: " + reason.Message);
        Dispose();
    }
}
