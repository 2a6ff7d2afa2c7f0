/// <summary>Calls the account service and receives its answers.</summary>
public class DrusSDKUtil : Singleton<DrusSDKUtil>
{
    /// <summary>
    /// Read anew at each call, so a service put into DRUSSDK.Current later is used from the next
    /// call on.
    /// </summary>
    static DRUSSDK jc => DRUSSDK.Current;

    public static bool logEnable { get; private set; }

    static DrusSDKUtil() => Statics.Reset(typeof(DrusSDKUtil));

    /// <summary>The service begins by itself and tells when it is ready.</summary>
    public static void SDKInit() { }

    /// <summary>
    /// The flag is also kept here, because OnSDKActionResult logs answers by it.
    /// </summary>
    public static void SetLogEnable(bool enable)
    {
        logEnable = enable;
        jc.setLogEnable(enable);
    }

    public static void ShowProtocol() => jc.showProtocol();
    public static void SdkLogin() => jc.sdkLogin();
    public static void SdkRealName() => jc.sdkRealName();
    public static void ShowAccountCenter() => jc.showAccountCenter();
    public static void Logout() => jc.sdkLogout();
    public static void ShowKF(string json) => jc.sdkShowKF(json);
    public static void GameQuit() => jc.onGameQuit();
    public static void RecordUserRole(string json) => jc.recordUserRole(json);
    public static void Pay(string json) => jc.pay(json);
    public static int GetChannelId() => jc.getChannelId();
    public static string? GetChannelSortId() => jc.getChannelSortId();
    public static bool IsCanShowServicer() => jc.isCanShowServicer();
    public static string? GetSdkUuid() => jc.getUuid();
    public static string? GetSdkAdId() => jc.getAdId();
    public static bool GetSDKExit() => jc.getSDKExit();
    public static void ShowScore() { }

    /// <summary>
    /// DRUSSDK.Answer reaches this by its name, with the answer as JSON. The log gets the text with
    /// its token masked, while SDKUtil gets it whole.
    /// </summary>
    public void OnSDKActionResult(string result)
    {
        if (logEnable) EngineLog.Info("[DrusSDKUtil] OnSDKActionResult:" + AccountMessage.Masked(result));
        SDKUtil.Inst.UserExternalCall(result);
    }

    /// <summary>
    /// The object has to outlive a change of scene, as answers are sent to it in a later frame.
    /// </summary>
    protected override void InitAwake()
    {
        base.InitAwake();
        Objects.KeepOverScenes(Object);
    }
}
