/// <summary>What the device knows about itself.</summary>
public static class PhoneNativeUtil
{
    static DeviceInfo jc => DeviceInfo.Current;
    static NotchTools notchUtilJc => NotchTools.Current;
    static AndroidTools androidToolsJc => AndroidTools.Current;

    [Unbuilt] public static string GetDeviceId() => Device.UniqueId;
    public static string GetAndroidIMEI() => PhoneActivity.Current.getIMEI();
    public static string GetAndroidIMSI() => PhoneActivity.Current.getIMSI();
    public static string GetAndroidID() => PhoneActivity.Current.getAndroidId();
    public static string GetiOSIDFV() => "";
    public static string RequestiOSIDFA() => "";
    public static string GetIOSPhoneModel() => "";
    public static string? GetChannelCategory() => androidToolsJc.getChannelCategery();

    /// <summary>In MB. A device that can't tell has room for everything.</summary>
    [Unbuilt] public static long GetFreeDiskSpace() => jc.GetFreeDiskSpace();
    /// <summary>Memory in MB; -1 when the device can't tell.</summary>
    [Unbuilt] public static long GetPhoneRawSize() => jc.GetRawSize();
    public static int GetSDKVersion() => jc.GetSystemSDKVersion();
    public static string GetOSVersion() => jc.GetSystemVersion();
    public static string GetPhoneModel() => jc.GetPhoneModel();
    [Unbuilt] public static void GetCpuHZ() { }
    /// <summary>"Android_Low", "Android_Middle" or "high".</summary>
    [Unbuilt] public static string GetPhoneGraduation() => "high";
    public static int GetDeviceOrientation() => androidToolsJc.getDeviceOrientation();

    public static bool IsAndroidNotchEnable() => notchUtilJc.hasNotchInScreen_CurrentState();
    /// <summary>In pixels.</summary>
    public static int GetNotchHeight() => notchUtilJc.getNotchPixelSize_height();
    public static void IOSNativeLog(string text) { }
}
