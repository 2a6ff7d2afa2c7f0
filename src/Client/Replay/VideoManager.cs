using System.Collections;
using System.IO;
using System.Linq;
using CustomEventSystem;
using Message;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;

/// <summary>Plays kept battles: their messages reach the client as if the server sent them just now.</summary>
public class VideoManager : Singleton<VideoManager>
{
    readonly Seconds waitForSecond = new(0.5f);
    readonly LocalMessages msgClientQueue = new(static (id, stream) => NET.ParseServerMsg(id, stream));
    readonly List<Routine> routines = [];
    ReplayDownloads downloads = null!;
    ReplayReader? reader;
    PLAY_VEDIO_STATE mPlayVideoState;
    // In milliseconds.
    float startTime;
    int videoMapId, attackerUid = -1, defenderUid = -1, homePlayerUid = -1;
    ActorInfo? playerInfo;
    MSG_GC_ENTER_ZONE? enterZoneMsg;
    // How the battle was opened: its name and type, or its path alone.
    (string Name, int? Type)? curVideoInfo;
    bool isReplayMode, isResultDelivered;

    /// <summary>Plays a battle by its name on the server. One that isn't here yet is fetched instead: ask again when it has come.</summary>
    public void ReadVideoFile(string fileName, int videoType)
    {
        if (ReplayFolder.Find(fileName) is not { } path)
        {
            EngineLog.Error($"ReadVideooInfo init Error: no file can be called {fileName}");
            TellBroken();
            return;
        }
        if (!File.Exists(path))
        {
            DownloadVideo(fileName, videoType);
            return;
        }
        // A battle that still plays ends before anybody hears of the next one.
        StopVideo();
        EventManager.Dispatch(EventConst.SEND_WATCH_VIDEO, new List<object> { videoType != 0 ? ReplayFolder.LocalName(fileName) : fileName, videoType });
        curVideoInfo = (fileName, videoType);
        if (new FileInfo(path).Length < ReplayFile.Shortest)
        {
            File.Delete(path);
            TellBroken();
            return;
        }
        Open(path, (fileName, videoType), "ReadVideooInfo init Error: ");
    }

    /// <summary>Plays a file of this device.</summary>
    public void ReadVideoFile(string path) => Open(path, (path, null), "ReadVideoInfo init Error: ");

    /// <summary>For developers.</summary>
    public void LoadLocalVideo(string localVideoFilePath)
    {
        if (CFG.assetBundleMode) EngineLog.Error("本地播放录像功能需只能在编辑器下使用");
        else if (CFG.IsApplicationQuit) EngineLog.Error("本地播放录像功能需要在运行状态下使用");
        else if (!FrameworkManager.Inst.IsZoneFramework()) EngineLog.Error("本地播放录像功能需要登录游戏，在世界场景中使用");
        else if (!File.Exists(localVideoFilePath)) EngineLog.Error("录像路径错误：" + localVideoFilePath);
        else ReadVideoFile(localVideoFilePath);
    }

    /// <summary>Plays the current battle from its start.</summary>
    public void Replay()
    {
        if (curVideoInfo is not var (name, type) || !CFG.VideoSelectionMode && type == null) return;
        if (CFG.VideoSelectionMode) ReadVideoFile(name);
        else ReadVideoFile(name, type!.Value);
        // Opening a file has ended it.
        isReplayMode = IsPlayVideo();
    }

    public void StartLoadingVideoMap(MSG_GC_ENTER_ZONE enterZoneMsg)
    {
        this.enterZoneMsg = enterZoneMsg;
        mPlayVideoState = PLAY_VEDIO_STATE.WaitLoadingDone;
        playerInfo = PLAYER.CurrentActorInfo;
        attackerUid = homePlayerUid = reader?.Info?.CrossBattleAttacker?.Info?.BaseInfo?.Uid ?? -1;
        defenderUid = reader?.Info?.CrossBattleDefender?.Info?.BaseInfo?.Uid ?? -1;
    }

    /// <summary>Gives the player their own record back after the battle's map.</summary>
    public void RecoveryCurrentActorInfo()
    {
        if (playerInfo != null) PLAYER.CurrentActorInfo = playerInfo;
        playerInfo = null;
    }

    /// <summary>No battle goes on, and nobody gets the record of who watched it.</summary>
    public void Forget()
    {
        StopVideo();
        playerInfo = null;
    }

    public void StopVideo()
    {
        Clear();
        isReplayMode = false;
    }

    /// <summary>From the moment a file is opened.</summary>
    public bool IsPlayVideo() => mPlayVideoState != PLAY_VEDIO_STATE.None;

    /// <summary>A file is open whose map hasn't begun to load.</summary>
    public bool IsWaitingForMap() => mPlayVideoState == PLAY_VEDIO_STATE.StartParseVideo;

    /// <returns>-1 before the battle's map loads.</returns>
    public int GetAttackerUid() => attackerUid;

    /// <returns>-1 before the battle's map loads.</returns>
    public int GetDefenderUid() => defenderUid;

    /// <summary>Whose view is shown.</summary>
    public int GetHomeUid() => homePlayerUid;

    public int GetPlaySpeed() => 1;

    /// <summary>Whether the battle would play at once.</summary>
    public bool IsHere(string fileName) => File.Exists(ReplayFolder.Find(fileName));

    /// <returns>Dungeon, result and time of a battle that was fought on this device, else nothing.</returns>
    public string About(string fileName) => BattleNotes.Find(fileName);

    /// <returns>The battle that this device has kept last; empty without one.</returns>
    public string Newest() => BattleNotes.Newest();

    /// <summary>Whether any battle was fetched for the player and is still here.</summary>
    public bool HasFetched() => ReplayFolder.Fetched(PLAYER.uid).Length > 0;

    /// <summary>Removes the player's battles that the server doesn't have any more.</summary>
    /// <param name="names">All that it has, with "|" between them. The one that was opened last stays as well.</param>
    public void KeepOnly(string names)
    {
        // A played gate knows only what was fought beside it.
        if (NET.Protocol?.Gate == null) ReplayFolder.KeepOnly(PLAYER.uid, names.Split('|').Append(curVideoInfo?.Name ?? ""));
    }

    /// <summary>Fetches one battle, after those asked for before it.</summary>
    public void DownloadVideo(string fileName, int videoType) => downloads.Add(new() { fileName = fileName, videoType = videoType });

    /// <returns>0 to 1.</returns>
    public float GetDownloadProcess() => downloads.Progress;

    public string GetDownloadFileName() => downloads.Current.fileName ?? "";

    protected override void InitAwake()
    {
        downloads = new(this);
        videoMapId = DataListManager.Inst.GetData("VideoConfig", 1)?.GetInt("VideoDungeonId") ?? 0;
        EventManager.AddListener(EventConst.SHOW_VIDEO_BATTLE_DATA, ShowBattleData);
        EventManager.AddListener(EventConst.STOP_VIDEO_DUNGEON, StopVideo);
    }

    protected override void OnDestroy()
    {
        Clear();
        EventManager.RemoveListener(EventConst.SHOW_VIDEO_BATTLE_DATA, ShowBattleData);
        EventManager.RemoveListener(EventConst.STOP_VIDEO_DUNGEON, StopVideo);
    }

    protected override void OnUpdate()
    {
        // Somebody can enter the map of a replay without one.
        if (mPlayVideoState == PLAY_VEDIO_STATE.None || reader == null) return;
        startTime += Time.Delta * 1000;
        switch (mPlayVideoState)
        {
            case PLAY_VEDIO_STATE.Play:
                // What the loading was too short for.
                Play(reader.Loading, float.PositiveInfinity);
                Play(reader.Fight, startTime);
                if (reader.Fight.Count == 0) DeliverResult();
                break;
            case PLAY_VEDIO_STATE.StartPlay:
                (mPlayVideoState, startTime) = (PLAY_VEDIO_STATE.Play, 0);
                break;
            case PLAY_VEDIO_STATE.WaitLoadingDone:
                Play(reader.Loading, startTime);
                break;
        }
        msgClientQueue.Deliver();
    }

    void Open(string path, (string, int?) how, string complaint)
    {
        Clear();
        try
        {
            reader = new(File.OpenRead(path));
        }
        catch (Exception e)
        {
            EngineLog.Error(complaint + e.Message);
            TellBroken();
            return;
        }
        (curVideoInfo, startTime, mPlayVideoState, isReplayMode) = (how, 0, PLAY_VEDIO_STATE.StartParseVideo, false);
        EventManager.AddListener(EventConst.PANEL_LOADING_FINISHED, OnLoadingFinished);
        routines.Add(Run(ReadAll(reader)));
    }

    IEnumerator ReadAll(ReplayReader reading)
    {
        for (var isAsked = false; !reading.IsDone;)
        {
            reading.Read(mPlayVideoState is PLAY_VEDIO_STATE.StartPlay or PLAY_VEDIO_STATE.Play);
            if (reading.Fault != null) TellBroken();
            if (reading.Info is { } info && !isAsked)
            {
                isAsked = true;
                MapManager.Inst.KeptDungeonId = reading.IsSolo ? info.MapId : 0;
                Deliver(info);
                routines.Add(Run(CreateBattle(reading.IsSolo ? FindStage(info.MapId) : videoMapId)));
            }
            else if (reading.IsDone && !isAsked)
            {
                EngineLog.Error("ReadVideoInfo Error: there is no header");
                StopVideo();
                yield break;
            }
            yield return EndOfFrame.Wait;
        }
        EventManager.Dispatch(EventConst.VIDEO_LOADING_FINISH);
    }

    IEnumerator CreateBattle(int stage)
    {
        yield return waitForSecond;
        if (isReplayMode && enterZoneMsg != null) Deliver(enterZoneMsg);
        else EventManager.Dispatch(EventConst.REQ_CREATE_BATTLE, stage);
    }

    void Play(ReplayFrames frames, float until)
    {
        while (frames.TryTake(until, out var frame))
        {
            if (frame.BroadcastList != null) Deliver(frame.BroadcastList);
            if (!reader!.IsSolo) continue;
            // Only beasts warn by circles and hate by arrows, and a broadcast has no room for either.
            foreach (var alarm in frame.SkillAlarm) Deliver(alarm);
            foreach (var hate in frame.HateInfo) Deliver(hate);
        }
    }

    // A battle that is cut off must end as well.
    void DeliverResult()
    {
        if (isResultDelivered || reader!.Result == null && !reader.IsDone) return;
        isResultDelivered = true;
        Deliver(reader.Result ?? new());
    }

    void ShowBattleData(object? param)
    {
        if (reader?.Statistics is not { } statistics) return;
        reader.Statistics = null;
        Deliver(statistics);
    }

    void OnLoadingFinished(object? param)
    {
        mPlayVideoState = PLAY_VEDIO_STATE.StartPlay;
        EventManager.RemoveListener(EventConst.PANEL_LOADING_FINISHED, OnLoadingFinished);
    }

    void StopVideo(object? param) => StopVideo();

    void Clear()
    {
        EventManager.RemoveListener(EventConst.PANEL_LOADING_FINISHED, OnLoadingFinished);
        routines.ForEach(static routine => routine.Stop());
        routines.Clear();
        reader?.Dispose();
        reader = null;
        msgClientQueue.Clear();
        (mPlayVideoState, homePlayerUid, isResultDelivered) = (PLAY_VEDIO_STATE.None, -1, false);
    }

    void Deliver<T>(T message) where T : class, IRecord<T> => msgClientQueue.Write(Id<T>.Value, message);

    /// <summary>The place in which battles of that map play again: it looks the same.</summary>
    int FindStage(int mapId)
    {
        if (DataListManager.Inst.GetData("Zone", mapId)?.GetString("fileName") is not { } scene) return videoMapId;
        foreach (var (id, row) in DataListManager.Inst.GetDataList("Zone")!)
            if (row.GetInt("MapType") == (int)ServerModels.Map.MapType.VideoPlay && row.GetString("fileName") == scene) return id;
        return videoMapId;
    }

    static void TellBroken() => EventManager.Dispatch(EventConst.FLOATING_TIPS, "Battle.broken");
}
