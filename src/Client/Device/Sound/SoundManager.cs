/*
 * Finds a sound's cue and sheet in the tables, plays it on one of three shared sources or an
 * actor's own, and loads sheets on demand. The playing methods try first: if the playback comes
 * back as Removed, they load the sheet and try once more. GetCueData remembers what it looked up.
 * AddCueSheet notes each sheet, so that RemoveCueSheet can take them all out again. Pause silences
 * the common source and keeps new sounds off it, while voices and music go on.
 */
using System.Globalization;

/// <summary>Plays sounds by their names in the table, and loads a cue sheet when the first of its sounds is wanted.</summary>
public class SoundManager : Singleton<SoundManager>
{
    const string RunSheet = "FT_PC_qianggong_W_01_run_conc";

    /// <summary>
    /// Filled by GetCueData and not emptied here. Names that aren't found are not kept and are
    /// looked up again.
    /// </summary>
    readonly Dictionary<string, CueData> cueDataDic = [];
    /// <summary>
    /// A sheet that is added twice stands here twice.
    /// </summary>
    readonly List<string> removeList = [];
    Playback? commonCueBack, bgmCueBack, actorCueBack;
    bool isPaused;

    public AudioSource? commonSource { get; private set; }
    public AudioSource? voiceSource { get; private set; }
    public AudioSource? bgmSource { get; private set; }

    static DataList? CueSheetXml => DataListManager.Inst.GetDataList("CueSheet");
    static DataList? SoundListXml => DataListManager.Inst.GetDataList("Sound");

    protected override void OnCreate()
    {
        base.OnCreate();
        // Keeps a second instance from staying beside the first.
        if (Inst != this) Objects.Destroy(this);
    }

    protected override void InitAwake()
    {
        base.InitAwake();
        (commonSource, voiceSource, bgmSource) = (Source("CommonSource"), Source("VoiceSource"), Source("BGMSource"));
    }

    /// <summary>A sound of the interface, an effect or a voice, if the player wants sounds.</summary>
    public void PlayCue(string? cueName)
    {
        if (!SettingConfig.SEOn || string.IsNullOrEmpty(cueName) || GetCueData(cueName) is not { } cue) return;
        // Sheet types 1 to 4 are voices. A cue without sheet data counts as none and goes to the
        // common source.
        var isVoice = cue.sheetData?.GetInt("Type") is >= 1 and <= 4;
        if (isPaused && !isVoice) return;
        var source = isVoice ? voiceSource : commonSource;
        PlayCue(cueName, ref commonCueBack, source);
        // The second try is worth making only if CheckCueType has asked for a sheet. It is not
        // repeated, so a cue that the sheet lacks stays silent.
        if (IsMissing(commonCueBack) && CheckCueType(cue.sheetData)) PlayCue(cueName, ref commonCueBack, source);
    }

    /// <param name="cuePlay">Stays as it is when there is nothing to play.</param>
    /// <param name="source">The common one if none is given.</param>
    public void PlayCue(string? cueName, ref Playback? cuePlay, AudioSource? source)
    {
        if (string.IsNullOrEmpty(cueName) || GetCueData(cueName) is not { } cue) return;
        // This also catches a shared source that wasn't found at the start: voices or music then
        // go to the common one.
        if (source == null) source = commonSource;
        // What began now would break the silence.
        if (source == null || isPaused && source == commonSource) return;
        cuePlay = source.Play(cue.cueName);
    }

    public void PlayActorCue(string? name, AudioSource? actorAudio)
    {
        if (string.IsNullOrEmpty(name) || GetCueData(name) is not { } cue) return;
        PlayCue(name, ref actorCueBack, actorAudio);
        if (!IsMissing(actorCueBack) || !CheckCueType(cue.sheetData)) return;
        // Dungeons add the "VO_" sheet of the same name where the table has one. The sheet data
        // can't be null here, since CheckCueType returns false for null.
        if (MapManager.Inst.IsDungeonMap()) AddCueSheet("VO_" + cue.sheetData!.Name, true);
        PlayCue(name, ref actorCueBack, actorAudio);
    }

    public void PlayBGM(string? bgmName)
    {
        if (!SettingConfig.BGMOn || string.IsNullOrEmpty(bgmName) || GetCueData(bgmName) is not { } cue) return;
        // Stopped before the new music starts, because the call below overwrites the only hold on
        // the old one.
        bgmCueBack?.Stop();
        PlayCue(bgmName, ref bgmCueBack, bgmSource);
        if (!IsMissing(bgmCueBack)) return;
        // Unlike the other sounds, music takes the cue's own name as the sheet's name and doesn't
        // ask the table.
        AddCueSheet(cue.cueName, false);
        PlayCue(bgmName, ref bgmCueBack, bgmSource);
    }

    public CueData? GetCueData(string cueName)
    {
        if (cueDataDic.TryGetValue(cueName, out var known)) return known;
        // Null for an unknown sound and for a sheet id of 0 or less.
        if (SoundListXml?.Get(cueName) is not { } row || row.GetInt("CueSheetID") is not (> 0 and var sheet)) return null;
        // The sheet may be missing in its table. The cue is kept with null then, and CheckCueType
        // reports it when a sheet is to be loaded.
        return cueDataDic[cueName] = new(row.GetString("path"), CueSheetXml?.Get(sheet));
    }

    /// <summary>Whether it loaded something.</summary>
    public bool CheckCueType(Data? sheetData)
    {
        if (sheetData == null)
        {
            EngineLog.Error("CheckCueType  sheetData is null !!!!!!!!!!!!");
            return false;
        }
        var type = sheetData.GetInt("Type");
        // Type 2 depends on the player's job and type 9 shares one fixed sheet. Any other type
        // loads the sheet named like its row.
        if (type == 2) return AddJobSheets(sheetData);
        var sheet = type == 9 ? RunSheet : sheetData.Name;
        if (sheet == "") return false;
        AddCueSheet(sheet, false);
        return true;
    }

    /// <param name="isCheck">Only a sheet that the table knows.</param>
    public void AddCueSheet(string acbName, bool isCheck)
    {
        if (isCheck && CueSheetXml?.Get(acbName) == null) return;
        SoundMiddleware.AddCueSheet(acbName, $"Sound/{acbName}.acb", $"Sound/{acbName}.awb");
        // Noted even if the sheet was there before, as nothing here checks for that.
        removeList.Add(acbName);
    }

    /// <summary>All that were added here.</summary>
    public void RemoveCueSheet()
    {
        foreach (var sheet in removeList) RemoveCueSheet(sheet);
        removeList.Clear();
    }

    /// <summary>
    /// Leaves the name in removeList, so the removal of all asks for it once more. It also lets the
    /// loop above run over that list undisturbed.
    /// </summary>
    public void RemoveCueSheet(string acbName) => Cues.RemoveSheet(acbName);
    public void RemoveCueSheetByType(int type, string param) { }

    public void SFXVolume(float volume)
    {
        Categories.SetVolume("sfx", volume);
        Categories.SetVolume("voice", volume);
    }

    public void MusicVolume(float volume) => Categories.SetVolume("music", volume);
    public void SetSFXMute(bool SEOn) { }

    /// <summary>Begins the zone's music when it is switched on.</summary>
    public void SetBGMMute(bool BGMOn)
    {
        // PlayBGM asks SettingConfig.BGMOn itself, so the setting must be on before this is
        // called. A zone without a row gives null, which plays nothing.
        if (BGMOn) PlayBGM(DataListManager.Inst.GetData("Zone", MapManager.Inst.ZoneID)?.GetString("BGM"));
    }

    public void Stop() => commonSource.OrNull()?.Stop();
    public void VoiceStop() => voiceSource.OrNull()?.Stop();
    public void BGMStop() => bgmSource.OrNull()?.Stop();

    /// <summary>Voices and music go on.</summary>
    public void Pause(bool param)
    {
        isPaused = param;
        // Pauses what is sounding. The flag above is what holds back later sounds.
        commonSource.OrNull()?.Pause(param);
    }

    /// <summary>
    /// Null when the object isn't found, which the playing and stopping methods allow for.
    /// </summary>
    static AudioSource? Source(string name) => Objects.Find($"{SoundMiddleware.RootName}/{name}").OrNull()?.Get<AudioSource>();
    /// <summary>
    /// Null means that nothing was ever started and doesn't count as missing, so it causes no
    /// loading.
    /// </summary>
    static bool IsMissing(Playback? playback) => playback is { Status: PlaybackStatus.Removed };

    /// <summary>The player's job has three sheets of its own.</summary>
    bool AddJobSheets(Data sheetData)
    {
        if (PLAYER.CurrentActorInfo is not { } player) return false;
        // For baseId 2 the column is FileName_Job2. A stem "X" there loads X_01, X_02 and X_03,
        // and an empty one loads nothing.
        var stem = sheetData.GetString("FileName_Job" + player.baseId.ToString(CultureInfo.InvariantCulture));
        if (stem == "") return false;
        for (var i = 1; i <= 3; i++) AddCueSheet($"{stem}_0{i}", false);
        return true;
    }
}
