using System.Globalization;

/// <summary>The player's account with the publisher: login, channel, payment.</summary>
public class SDKUtil : Singleton<SDKUtil>
{
    public delegate void InitFinishCB();

    public bool SdkLogEnable { get; private set; } = true;
    public bool IsInitSDK { get; private set; }
    public bool IsLogin { get; private set; }
    public bool IsUnderAge { get; private set; }
    public string UserId { get; private set; } = "";
    public string Token { get; private set; } = "";
    public string Timestamp { get; private set; } = "";
    public string DrusSign { get; private set; } = "";
    public string SdkUuid { get; private set; } = "";

    /// <summary>Decimal; empty while the service knows no channel.</summary>
    [Unbuilt] public string CurChannelID => "";
    [Unbuilt] public string CurSdkUuid => "";
    public SDKChannelCategoryEnum CurChannelCategory { get; set; }
    /// <summary>Chooses the table of addresses.</summary>
    public string CurChannelCategoryAbbr { get; set; } = "";

    /// <summary>Calls back once the service is ready, at once without a channel.</summary>
    [Unbuilt] public void SDKInit(InitFinishCB finish) => finish();
    [Unbuilt] public void SetSDKChannelCategory(SDKChannelCategoryEnum category) { }
    /// <param name="category">A number; anything else changes nothing.</param>
    [Unbuilt] public void SetSDKChannelCategory(string category) { }

    [Unbuilt] public void SdkLogin() { }
    [Unbuilt] public void Logout() { }
    [Unbuilt] public void SdkRecordUserRole(string dataType, string diamond) { }
    public void SdkShowKF(string json) => DrusSDKUtil.ShowKF(json);
    public void SdkShowAccountCenter() => DrusSDKUtil.ShowAccountCenter();
    public void ShowProtocol() => DrusSDKUtil.ShowProtocol();
    public void ShowScore() => SDKLog("Show Score");
    public void GameQuit() => DrusSDKUtil.GameQuit();

    [Unbuilt]
    public void PayForProduct(string productName, string productDes, string rechargeId, string money,
        string iosProductId, string androidProductId, string diamond, int order) { }

    /// <summary>What the service answers, as JSON.</summary>
    [Unbuilt] public void UserExternalCall(string msg) { }
    /// <summary>Logs in anew with the advertising id.</summary>
    [Unbuilt] public void OnIDFAReturn(string? idfa) { }

    public string GetChannelName(Data? data) => data == null ? "teldrov" : data.GetString("channel");
    public string GetIDFA() => "";
    [Unbuilt] public bool IsChannelWithTable() => false;
    [Unbuilt] public bool IsCanLogin() => false;
    [Unbuilt] public bool IsCanRecharge() => false;
    [Unbuilt] public bool IsShowAccountCenter() => false;
    public bool GetSDKExit() => DrusSDKUtil.GetSDKExit();
    public string GetChannelSortId() => DrusSDKUtil.GetChannelSortId() ?? "";
    public bool IsCanShowServicer() => DrusSDKUtil.IsCanShowServicer();
    public string GetSDKAdId() => DrusSDKUtil.GetSdkAdId() ?? "";
    public bool IsChannel(int channelId) => channelId.ToString(CultureInfo.InvariantCulture) == CurChannelID;
    [Unbuilt] public string GetDebugChannelId() => "";

    public void SDKLog(string log)
    {
        if (SdkLogEnable) EngineLog.Info("[SDKUtil] " + log);
    }
}
