/// <summary>The keys of what is remembered between two runs.</summary>
public static class PlayerPrefsConst
{
    /// <summary>
    /// This key and the next are spelled differently from their constants, so the text itself must
    /// stay as it is.
    /// </summary>
    public const string SDK_LOG_ENABLE = "SDKLogEnable";
    public const string LOGIN_IPADDRESS = "LoginIpAddress";
    /// <summary>
    /// From here on the key is the constant's own name. Renaming a constant renames its key too,
    /// and what was stored under the former name is no longer found.
    /// </summary>
    public const string ShownPcCountLevel = nameof(ShownPcCountLevel);
    public const string ShowOtherPartner = nameof(ShowOtherPartner);
    public const string BGMOn = nameof(BGMOn);
    public const string BGMValue = nameof(BGMValue);
    public const string SEOn = nameof(SEOn);
    public const string SEValue = nameof(SEValue);
    public const string DefaultDisplayQuality = nameof(DefaultDisplayQuality);
    public const string DarkenOn = nameof(DarkenOn);
    public const string DarkenEffectHiden = nameof(DarkenEffectHiden);
    public const string OnHookOn = nameof(OnHookOn);
    public const string DelegateOn = nameof(DelegateOn);
    public const string CampBattleOn = nameof(CampBattleOn);
    public const string CrossServerOn = nameof(CrossServerOn);
    public const string DefaultAntiAliasing = nameof(DefaultAntiAliasing);
    public const string DefaultHighFps = nameof(DefaultHighFps);
    public const string AutoBattleOn = nameof(AutoBattleOn);
    /// <summary>
    /// SettingConfig passes this through PlayedServer.Setting: away from home the server's address
    /// follows the key after a space.
    /// </summary>
    public const string SeenNews = nameof(SeenNews);
}
