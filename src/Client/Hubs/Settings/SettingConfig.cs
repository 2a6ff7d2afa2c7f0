using System.Globalization;
using Keys = PlayerPrefsConst;

/// <summary>What the player may set. A written value is stored at once; until then the tables say what holds.</summary>
public static class SettingConfig
{
    static int mShownPcCountLevel = 1, mDisplayQuality = -1, mAntiAliasing = 1, mHighFps = -1, mAdultSoulAwakeLevel = -1;
    static bool mShowOtherPartner = true, mBGMOn = true, mSEOn = true, mDarkenOn = true, mDarkenEffectHiden = true;
    static bool mOnHookOn = true, mDelegateOn = true, mCampBattleOn = true, mCrossServerOn = true;
    static float mBGMValue = -1, mSEValue = -1;

    /// <summary>The grade of this device.</summary>
    public static string deviceName = "high";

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

    public static bool BGMOn
    {
        get => mBGMOn;
        set
        {
            Store(Keys.BGMOn, mBGMOn = value);
            SoundManager.Inst.MusicVolume(value ? mBGMValue : 0);
        }
    }

    public static float BGMValue
    {
        get => mBGMValue;
        set
        {
            StoredSettings.Set(Keys.BGMValue, mBGMValue = value);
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
            if (mSEOn) SoundManager.Inst.SFXVolume(value);
        }
    }

    /// <summary>How many other players are shown.</summary>
    public static int PlayerShownLimit => mShownPcCountLevel switch { 0 => PlayerShownHigh, 1 => PlayerShownMedium, _ => PlayerShownLow };

    public static int AdultSoulAwakeLevel
    {
        get
        {
            if (mAdultSoulAwakeLevel < 0)
                mAdultSoulAwakeLevel = DataListManager.Inst.GetData("GameConfig", "AdultSoulAwakeLevel")?.GetInt("default") ?? -1;
            return mAdultSoulAwakeLevel;
        }
    }

    /// <summary>How far away effects of the scene are still drawn.</summary>
    public static int GetSceneEffectCullDist() =>
        int.Parse(Row("SceneEffectCullDist")!.GetString("param").Split('|')[DisplayQuality], CultureInfo.InvariantCulture);

    /// <summary>Reads everything anew, from what is stored and from the tables.</summary>
    [Unbuilt]
    public static void InitConfig() { }

    static void Store(string key, bool on) => StoredSettings.Set(key, on ? 1 : 0);

    static Data? Row(string name) => DataListManager.Inst.GetData("SettingConfig", name);
}
