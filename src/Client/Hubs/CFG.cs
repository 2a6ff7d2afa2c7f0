using System.Linq;

/// <summary>How this client runs: where its resources come from, its versions, and what it remembers of the last login.</summary>
public static class CFG
{
    public static bool isEnableDecalShadow = true;
    public static string language = "chs";
    public static int lastPlayCharacterUid;
    public static string appName = "com.teldrov.kib";
    public static bool debugMode = true;
    /// <summary>Resources come from downloaded bundles, else from the program's own.</summary>
    public static bool assetBundleMode = true;
    public static bool loginInput = true;
    public static bool mapGridDebug;
    public static bool useReconnect = true;
    public static string version = "1.9.0.0";
    public static string hotFixVersion = "";
    public static bool generateAllResXml;
    /// <summary>Pretends that the screen has a notch.</summary>
    public static bool notchDebug;
    public static bool VideoSelectionMode;
    public static bool IsApplicationQuit;
    /// <summary>By which the player logs in now. It becomes <see cref="lastLoginedID"/> once it has led into the world.</summary>
    public static string loginID = "";

    const string LoginUser = "LoginUserID_RZ", LastCharacter = "LastCharacter";
    static bool mRadioMode;
    static float targetHudVisibleDis = -1;

    static CFG() => Statics.Reset(typeof(CFG));

    /// <summary>On the server where the player is. There was one for all servers once: whoever has been elsewhere may have his there.</summary>
    public static string lastLoginedID
    {
        get => HasLoginedHere ? GetPlayerPrefsValue(PlayedServer.Setting(LoginUser))! : PlayedServer.WasElsewhere ? GetPlayerPrefsValue(LoginUser)! : "";
        set => StoredSettings.Set(PlayedServer.Setting(LoginUser), value);
    }

    /// <summary>Else that name comes from another server, and may be somebody else's here.</summary>
    public static bool HasLoginedHere => GetPlayerPrefsValue(PlayedServer.Setting(LoginUser)) != "";

    /// <summary>Whom the player was on this server, in words of the login's script; the name stands first.</summary>
    public static string lastCharacter
    {
        get => GetPlayerPrefsValue(PlayedServer.Setting(LastCharacter))!;
        set => StoredSettings.Set(PlayedServer.Setting(LastCharacter), value);
    }

    /// <summary>Those in whose world the player has been, but for his own.</summary>
    internal static IEnumerable<string> Servers =>
        StoredSettings.Keys.Where(static key => key.StartsWith(LoginUser + " ", StringComparison.Ordinal)).Select(static key => key[(LoginUser.Length + 1)..]);

    public static string lastLoginedServerID { get => GetPlayerPrefsValue("LastServerID_RZ")!; set => SetServer("LastServerID", value); }
    public static string lastLoginedServerIP { get => GetPlayerPrefsValue("LastServerIP_RZ")!; set => SetServer("LastServerIP", value); }
    public static string lastLoginedServerPort { get => GetPlayerPrefsValue("LastServerPort_RZ")!; set => SetServer("LastServerPort", value); }
    public static string lastLoginedServerName { get => GetPlayerPrefsValue("LastServerName_RZ")!; set => StoredSettings.Set("LastServerName_RZ", value); }

    /// <summary>Silences the game for whoever listens to the radio meanwhile.</summary>
    public static bool RadioMode
    {
        get => mRadioMode;
        set
        {
            mRadioMode = value;
            SoundManager.Inst.Pause(value);
        }
    }

    /// <summary>The squared distance up to which a target bears its marker; no limit without a row.</summary>
    public static float TargetHudVisibleDis
    {
        get
        {
            if (targetHudVisibleDis == -1) targetHudVisibleDis = Row("TargetHudVisibleDis")?.GetFloat("default") ?? float.PositiveInfinity;
            return targetHudVisibleDis;
        }
    }

    public static string? GetPlayerPrefsValue(string? key) => string.IsNullOrEmpty(key) ? null : StoredSettings.GetText(key);

    /// <summary>Other servers on which the player was last by that name: this may be one of them, at another address. At home there are none.</summary>
    public static List<string> GetServersOf(string name) => string.IsNullOrEmpty(PlayedServer.Address) ? [] : [.. Servers.Where(server => server != PlayedServer.Address && PlayedServer.MayBe?.Invoke(server) != false
        && (StoredSettings.GetText(PlayedServer.SettingAt(server, LoginUser)).Equals(name, StringComparison.OrdinalIgnoreCase)
            || StoredSettings.GetText(PlayedServer.SettingAt(server, LastCharacter)).StartsWith(name + " ", StringComparison.OrdinalIgnoreCase)))];

    public static bool IsVoiceEnable() => IsOn("VoiceEnable");
    public static bool IsLogEnable() => IsOn("LogEnable");
    public static bool IsTcpLogEnable() => IsOn("TcpLogEnable");

    // The list of servers reads the second name.
    static void SetServer(string key, string value)
    {
        StoredSettings.Set(key + "_RZ", value);
        StoredSettings.Set(key + "_ZW", value);
    }

    // What no row forbids is on.
    static bool IsOn(string row) => Row(row)?.GetString("default") is null or "true";

    static Data? Row(string name) => DataListManager.Inst.GetData("GameConfig", name);
}
