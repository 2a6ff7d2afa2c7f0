/*
 * Holds settings in static fields, which the getters read; AutoBattleOn and SeenNews alone go to
 * the store at each read. InitConfig fills the fields from StoredSettings, else from the rows that
 * SettingRow finds, else it leaves the value that the field already has. It needs the tables, so
 * they must be loaded before it runs. Afterwards a setter changes its field and the store in one
 * step, and those for music and effects also pass the volume on to SoundManager.
 */
using Keys = PlayerPrefsConst;

/// <summary>What the player may set. A written value is stored at once; until then the tables say what holds.</summary>
public static class SettingConfig
{
    /// <summary>
    /// What stands here holds where neither the store nor a row says otherwise. In mDisplayQuality
    /// and mAdultSoulAwakeLevel, -1 means that no value has been found yet.
    /// </summary>
    static int mShownPcCountLevel = 1, mDisplayQuality = -1, mAntiAliasing = 1, mHighFps = -1, mAdultSoulAwakeLevel = -1;
    static bool mShowOtherPartner = true, mBGMOn = true, mSEOn = true, mDarkenOn = true, mDarkenEffectHiden = true;
    static bool mOnHookOn = true, mDelegateOn = true, mCampBattleOn = true, mCrossServerOn = true;
    static float mBGMValue = -1, mSEValue = -1;

    static SettingConfig() => Statics.Reset(typeof(SettingConfig));

    /// <summary>The grade of this device.</summary>
    public static string deviceName = "high";

    /// <summary>
    /// These three limits come from the tables alone. A missing row leaves the former number, at
    /// first 0.
    /// </summary>
    public static int PlayerShownLow { get; set; }
    public static int PlayerShownMedium { get; set; }
    public static int PlayerShownHigh { get; set; }

    /// <summary>In seconds without a touch.</summary>
    public static float DarkenWaitTime { get; set; }
    /// <summary>The brightness of the dimmed screen.</summary>
    public static float Darkness { get; set; }
    /// <summary>The screen is dimmed now.</summary>
    public static bool IsDarken { get; set; }

    /// <summary>How many others are shown: 0 most, 1, 2 fewest.</summary>
    public static int ShownPcCount { get => mShownPcCountLevel; set => StoredSettings.Set(Keys.ShownPcCountLevel, mShownPcCountLevel = value); }
    /// <summary>
    /// The assignment inside the call yields the new value, so field and store get the same.
    /// </summary>
    public static bool ShowOtherPartner { get => mShowOtherPartner; set => Store(Keys.ShowOtherPartner, mShowOtherPartner = value); }
    /// <summary>0 richest, 2 lightest.</summary>
    public static int DisplayQuality { get => mDisplayQuality; set => StoredSettings.Set(Keys.DefaultDisplayQuality, mDisplayQuality = value); }
    public static int AntiAliasing { get => mAntiAliasing; set => StoredSettings.Set(Keys.DefaultAntiAliasing, mAntiAliasing = value); }
    public static int HighFps { get => mHighFps; set => StoredSettings.Set(Keys.DefaultHighFps, mHighFps = value); }
    public static bool DarkenOn { get => mDarkenOn; set => Store(Keys.DarkenOn, mDarkenOn = value); }
    public static bool DarkenEffectHiden { get => mDarkenEffectHiden; set => Store(Keys.DarkenEffectHiden, mDarkenEffectHiden = value); }
    public static bool OnHookOn { get => mOnHookOn; set => Store(Keys.OnHookOn, mOnHookOn = value); }
    public static bool DelegateOn { get => mDelegateOn; set => Store(Keys.DelegateOn, mDelegateOn = value); }
    public static bool CampBattleOn { get => mCampBattleOn; set => Store(Keys.CampBattleOn, mCampBattleOn = value); }
    public static bool CrossServerOn { get => mCrossServerOn; set => Store(Keys.CrossServerOn, mCrossServerOn = value); }
    /// <summary>Heroes cast by themselves in battles.</summary>
    public static bool AutoBattleOn { get => StoredSettings.GetInt(Keys.AutoBattleOn) == 1; set => Store(Keys.AutoBattleOn, value); }
    /// <summary>What has been news to each player of the server, and what still is, as scripts write it.</summary>
    public static string SeenNews { get => StoredSettings.GetText(PlayedServer.Setting(Keys.SeenNews)); set => StoredSettings.Set(PlayedServer.Setting(Keys.SeenNews), value); }

    public static bool BGMOn
    {
        get => mBGMOn;
        set
        {
            Store(Keys.BGMOn, mBGMOn = value);
            // Switching off sends 0 but leaves mBGMValue alone, so switching on again brings back
            // the former volume.
            SoundManager.Inst.MusicVolume(value ? mBGMValue : 0);
        }
    }

    public static float BGMValue
    {
        get => mBGMValue;
        set
        {
            StoredSettings.Set(Keys.BGMValue, mBGMValue = value);
            // While the music is off, a new volume is only kept and stored; it is heard once BGMOn
            // is set to true.
            if (mBGMOn) SoundManager.Inst.MusicVolume(value);
        }
    }

    public static bool SEOn
    {
        get => mSEOn;
        set
        {
            Store(Keys.SEOn, mSEOn = value);
            SoundManager.Inst.SFXVolume(value ? mSEValue : 0);
        }
    }

    public static float SEValue
    {
        get => mSEValue;
        set
        {
            StoredSettings.Set(Keys.SEValue, mSEValue = value);
            // As with the music, the volume waits for SEOn while effects are off.
            if (mSEOn) SoundManager.Inst.SFXVolume(value);
        }
    }

    /// <summary>How many other players are shown.</summary>
    public static int PlayerShownLimit => mShownPcCountLevel switch { 0 => PlayerShownHigh, 1 => PlayerShownMedium, _ => PlayerShownLow };

    public static int AdultSoulAwakeLevel
    {
        get
        {
            // A number from 0 up is looked up once and then kept, even when InitConfig runs again.
            // Without a row it stays -1, and the next read looks again.
            if (mAdultSoulAwakeLevel < 0)
                mAdultSoulAwakeLevel = DataListManager.Inst.GetData("GameConfig", "AdultSoulAwakeLevel")?.GetInt("default") ?? -1;
            return mAdultSoulAwakeLevel;
        }
    }

    /// <summary>How far away effects of the scene are still drawn; 0 for as far as the camera sees.</summary>
    public static int GetSceneEffectCullDist()
    {
        // A strange level counts as the lightest.
        var level = mDisplayQuality is 0 or 1 ? mDisplayQuality : 2;
        // The row lists the distances by level, parted by '|'. With "60|40", level 0 gets 60 and
        // level 1 gets 40; level 2 lies beyond the end and takes the last, 40. A missing row, or
        // an entry that is no number, gives 0.
        var distances = SettingRow.Find("SceneEffectCullDist")?.GetString("param").Split('|') ?? [];
        return distances.Length > 0 && Parse.TryInt(distances[Math.Min(level, distances.Length - 1)], out var distance) ? distance : 0;
    }

    /// <summary>Reads everything anew, from what is stored and from the tables.</summary>
    public static void InitConfig()
    {
        InitSDKLogCfg();
        InitShownPc();
        // Written to the field and not through BGMOn, so that a default from the table isn't
        // stored like a choice. It must come before BGMValue, whose setter asks mBGMOn.
        mBGMOn = SettingRow.IsOn(Keys.BGMOn, "DefaultBGM", mBGMOn, isNumber: false);
        // The setter of BGMValue passes nothing on while the music is off, so the silence has to
        // be set here.
        if (!mBGMOn) SoundManager.Inst.MusicVolume(0);
        // This goes through the property and so is stored as well: from then on the stored number
        // comes before the table's.
        BGMValue = SettingRow.Number(Keys.BGMValue, "DefaultBGMValue", mBGMValue);
        mSEOn = SettingRow.IsOn(Keys.SEOn, "DefaultSE", mSEOn, isNumber: false);
        if (!mSEOn) SoundManager.Inst.SFXVolume(0);
        SEValue = SettingRow.Number(Keys.SEValue, "DefaultSEValue", mSEValue);
        InitDisplayQuality();
        mDarkenOn = SettingRow.IsOn(Keys.DarkenOn, "DefaultDarken", mDarkenOn);
        DarkenWaitTime = SettingRow.Find("DefaultDarkenTime")?.GetFloat("param") ?? DarkenWaitTime;
        Darkness = SettingRow.Find("DefaultDarkness")?.GetFloat("param") ?? Darkness;
        mDarkenEffectHiden = SettingRow.IsOn(Keys.DarkenEffectHiden, "DefaultDarkenEffectHiden", mDarkenEffectHiden);
        // No table is asked for this and the next: without a stored choice the field keeps what it
        // has.
        mAntiAliasing = Chosen(Keys.DefaultAntiAliasing, mAntiAliasing);
        mHighFps = Chosen(Keys.DefaultHighFps, mHighFps);
        mOnHookOn = SettingRow.IsOn(Keys.OnHookOn, "OnHook", mOnHookOn);
        mDelegateOn = SettingRow.IsOn(Keys.DelegateOn, "DelegateOn", mDelegateOn);
        mCampBattleOn = SettingRow.IsOn(Keys.CampBattleOn, "CampBattleOn", mCampBattleOn);
        mCrossServerOn = SettingRow.IsOn(Keys.CrossServerOn, "CrossServerOn", mCrossServerOn);
    }

    static void InitSDKLogCfg()
    {
        // Here the table wins: its value overwrites the stored one whenever InitConfig runs.
        // Without the row the stored one stays.
        if (DataListManager.Inst.GetData("GameConfig", "SDKLogEnable") is { } row) Store(Keys.SDK_LOG_ENABLE, row.GetBoolean("default"));
    }

    static void InitShownPc()
    {
        PlayerShownLow = SettingRow.Find("PlayerShownLow")?.GetInt("param") ?? PlayerShownLow;
        PlayerShownMedium = SettingRow.Find("PlayerShownMedium")?.GetInt("param") ?? PlayerShownMedium;
        PlayerShownHigh = SettingRow.Find("PlayerShownHigh")?.GetInt("param") ?? PlayerShownHigh;
        // Stores the level again, or 1, the middle one, if there was none.
        ShownPcCount = StoredSettings.GetInt(Keys.ShownPcCountLevel, 1);
        var partner = StoredSettings.GetInt(Keys.ShowOtherPartner, -1);
        // A stored 0 or 1 decides. At -1 nothing was stored, and the table's default goes through
        // the property, which stores it; later changes of the table then no longer count.
        if (partner >= 0) mShowOtherPartner = partner == 1;
        else if (SettingRow.Find("DefaultOtherPartner") is { } row) ShowOtherPartner = row.GetBoolean("param");
    }

    // What the device's grade says is not stored: a better device may come.
    static void InitDisplayQuality()
    {
        mDisplayQuality = StoredSettings.GetInt(Keys.DefaultDisplayQuality, -1);
        if (mDisplayQuality != -1) return;
        // Reached only without a stored choice; otherwise deviceName keeps its former value. A
        // grade without a row gets 0, the richest.
        deviceName = PhoneNativeUtil.GetPhoneGraduation();
        mDisplayQuality = DataListManager.Inst.GetData("DisplayQuality", deviceName)?.GetInt("value") ?? 0;
    }

    /// <summary>
    /// Since -1 marks that nothing is stored, it can't be a choice itself.
    /// </summary>
    static int Chosen(string key, int otherwise)
    {
        var chosen = StoredSettings.GetInt(key, -1);
        return chosen != -1 ? chosen : otherwise;
    }

    /// <summary>
    /// SettingRow.IsOn reads this back and takes only 1 for on.
    /// </summary>
    static void Store(string key, bool on) => StoredSettings.Set(key, on ? 1 : 0);
}
