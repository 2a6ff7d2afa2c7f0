/// <summary>What the device knows about itself.</summary>
public static class PhoneNativeUtil
{
    /// <summary>
    /// Read anew at each call, like the two below, so a Current that is replaced later takes effect
    /// at once.
    /// </summary>
    static DeviceInfo jc => DeviceInfo.Current;
    static NotchTools notchUtilJc => NotchTools.Current;
    static AndroidTools androidToolsJc => AndroidTools.Current;

    public static string GetDeviceId()
    {
        // A null or empty id falls through to the error text, so the result is never empty, but
        // devices without an id share that same text.
        if (Device.UniqueId is { Length: > 0 } id) return id;
        EngineLog.Error("get_device_id_error");
        return "get_device_id_error";
    }

    public static string GetAndroidIMEI() => PhoneActivity.Current.getIMEI();
    public static string GetAndroidIMSI() => PhoneActivity.Current.getIMSI();
    public static string GetAndroidID() => PhoneActivity.Current.getAndroidId();
    public static string GetiOSIDFV() => "";
    public static string RequestiOSIDFA() => "";
    public static string GetIOSPhoneModel() => "";
    public static string? GetChannelCategory() => androidToolsJc.getChannelCategery();

    /// <summary>In MB. A device that can't tell has room for everything.</summary>
    public static long GetFreeDiskSpace()
    {
        // Any exception ends here and gives 100,000,000, so a check for enough space passes.
        try { return jc.GetFreeDiskSpace(); }
        catch (Exception) { return 100_000_000; }
    }

    /// <summary>Memory in MB; -1 when the device can't tell.</summary>
    public static long GetPhoneRawSize()
    {
        // The -1 for a failed reading counts as too little memory in PhotoPickManager.PickPhoto,
        // which refuses at 1 or less.
        try { return jc.GetRawSize(); }
        catch (Exception e)
        {
            EngineLog.Info("~~~~~~~~~~~~ GetPhoneRawSize() Exception " + e.Message);
            return -1;
        }
    }

    public static int GetSDKVersion() => jc.GetSystemSDKVersion();
    public static string GetOSVersion() => jc.GetSystemVersion();
    public static string GetPhoneModel() => jc.GetPhoneModel();

    public static void GetCpuHZ()
    {
        // The four readings go into one text, so if one of them throws, none is logged and the
        // caller notices nothing.
        try { EngineLog.Info($"CPU最大频率 {jc.GetMaxCPU()} CPU最小频率 {jc.GetMinCPU()} CPU当前频率 {jc.GetCurCPU()} CPU核数 {jc.GetNumCores()}"); }
        catch (Exception) { }
    }

    /// <summary>"Android_Low", "Android_Middle" or "high".</summary>
    public static string GetPhoneGraduation() => DeviceGrade.Of(jc, androidToolsJc);
    public static int GetDeviceOrientation() => androidToolsJc.getDeviceOrientation();

    /// <summary>
    /// The debug switch is asked first and wins alone. It doesn't change GetNotchHeight, which may
    /// still give 0.
    /// </summary>
    public static bool IsAndroidNotchEnable() => CFG.notchDebug || notchUtilJc.hasNotchInScreen_CurrentState();
    /// <summary>In pixels.</summary>
    public static int GetNotchHeight() => notchUtilJc.getNotchPixelSize_height();
    public static void IOSNativeLog(string text) { }
}
