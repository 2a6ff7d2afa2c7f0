/*
 * Holds the state of the player's account with the publisher and passes requests on to
 * DrusSDKUtil. Answers come in as JSON through UserExternalCall, which updates the flags by the
 * message's code and tells the game by events or by the callback given to SDKInit. SDKInit belongs
 * before the login, since it sets the category, the log switch and that callback. A login replaces
 * user, token and channel together, while questions about the channel's rights look up its table
 * row anew.
 */
using System.Globalization;
using CustomEventSystem;

/// <summary>The player's account with the publisher: login, channel, payment.</summary>
public class SDKUtil : Singleton<SDKUtil>
{
    const int AdultAge = 18;

    /// <summary>
    /// Empty means not known yet: the getter of CurChannelID then asks the service.
    /// </summary>
    string mCurChannelID = "";
    InitFinishCB? mFinishEvent;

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
    public string CurChannelID
    {
        get
        {
            // Only a positive id is kept, as text: 25 becomes "25". With 0 or less the field stays
            // empty and the next read asks again.
            if (mCurChannelID == "" && DrusSDKUtil.GetChannelId() is > 0 and var id) mCurChannelID = Text(id);
            return mCurChannelID;
        }
    }

    /// <summary>
    /// The first answer that isn't empty is kept. Until then each read asks the service again, and
    /// null reads as empty.
    /// </summary>
    public string CurSdkUuid => SdkUuid != "" ? SdkUuid : SdkUuid = DrusSDKUtil.GetSdkUuid() ?? "";

    public SDKChannelCategoryEnum CurChannelCategory
    {
        get;
        // Keeps the abbreviation in step with the category: HUAWEI gives "hw", while COMMON and
        // numbers without a name give an empty text. A value set directly on
        // CurChannelCategoryAbbr lasts until the category is set again.
        set
        {
            field = value;
            CurChannelCategoryAbbr = value switch
            {
                SDKChannelCategoryEnum.HF => "hf",
                SDKChannelCategoryEnum.YH => "yh",
                SDKChannelCategoryEnum.YYB => "yyb",
                SDKChannelCategoryEnum.HUAWEI => "hw",
                SDKChannelCategoryEnum.DRUS_AD => "drus_ad",
                SDKChannelCategoryEnum.SG_AD => "sg_ad",
                _ => "",
            };
        }
    }

    /// <summary>Chooses the table of addresses.</summary>
    public string CurChannelCategoryAbbr { get; set; } = "";

    // Asked anew each time: the login may have replaced the known one.
    static Data? ChannelRow => DataListManager.Inst.GetData("Channel", Text(DrusSDKUtil.GetChannelId()));

    protected override void InitAwake()
    {
        base.InitAwake();
        Objects.KeepOverScenes(Object);
    }

    /// <summary>Calls back once the service is ready, at once without a channel.</summary>
    public void SDKInit(InitFinishCB finish)
    {
        // Stored before the service is started, so that an answer during that call already finds
        // it.
        mFinishEvent = finish;
        SetSDKChannelCategory(SDKChannelCategoryEnum.COMMON);
        // Any stored number but 1 turns the log off, though the property starts as true.
        SdkLogEnable = StoredSettings.GetInt(PlayerPrefsConst.SDK_LOG_ENABLE) == 1;
        // The service answers to this object.
        _ = DrusSDKUtil.Inst;
        DrusSDKUtil.SetLogEnable(SdkLogEnable);
        DrusSDKUtil.SDKInit();
        SDKLog("SDKInit ChannelID:" + CurChannelID);
        // Without a channel the game goes on without waiting for INIT_SUCCESS, and IsInitSDK stays
        // false. Should that message still come, the callback is already cleared and doesn't run
        // again.
        if (CurChannelID == "") Finish();
    }

    public void SetSDKChannelCategory(SDKChannelCategoryEnum category) => CurChannelCategory = category;

    /// <param name="category">A number; anything else changes nothing.</param>
    public void SetSDKChannelCategory(string category)
    {
        // "4" selects HUAWEI. A number that has no name, such as 7, is taken as well and leaves
        // the abbreviation empty.
        if (int.TryParse(category, CultureInfo.InvariantCulture, out var number)) SetSDKChannelCategory((SDKChannelCategoryEnum)number);
    }

    public void SdkLogin()
    {
        DrusSDKUtil.SdkLogin();
        SDKLog("SdkLogin");
    }

    public void Logout()
    {
        DrusSDKUtil.Logout();
        SDKLog("Logout");
    }

    public void SdkRecordUserRole(string dataType, string diamond)
    {
        // When AccountReports gives null, nothing is sent.
        if (AccountReports.Role(dataType, diamond) is { } json) DrusSDKUtil.RecordUserRole(json);
    }

    public void SdkShowKF(string json) => DrusSDKUtil.ShowKF(json);
    public void SdkShowAccountCenter() => DrusSDKUtil.ShowAccountCenter();
    public void ShowProtocol() => DrusSDKUtil.ShowProtocol();
    public void ShowScore() => SDKLog("Show Score");
    public void GameQuit() => DrusSDKUtil.GameQuit();

    public void PayForProduct(string productName, string productDes, string rechargeId, string money,
        string iosProductId, string androidProductId, string diamond, int order)
    {
        // Without a report no payment starts, and the caller isn't told.
        if (AccountReports.Payment(productName, productDes, rechargeId, money, iosProductId, androidProductId, diamond, order, CurChannelID) is not { } json) return;
        SDKLog("PayJson:" + json);
        DrusSDKUtil.Pay(json);
    }

    /// <summary>What the service answers, as JSON.</summary>
    public void UserExternalCall(string msg)
    {
        // A message that reads as null is dropped before any state changes.
        if (AccountMessage.Read(msg) is not { } message) return;
        SDKLog("UserExternalCall:" + Text(message.code));
        // Codes without a case here, such as PAY_SUCCESS or SWITCH_ACCOUNT_SUCCESS, are logged
        // above and change nothing.
        switch ((UserActionResultCode)message.code)
        {
            case UserActionResultCode.INIT_SUCCESS:
                IsInitSDK = true;
                EngineLog.Info("INIT SDK SUCCESS");
                Finish();
                break;
            // The callback is kept, so a later INIT_SUCCESS can still run it.
            case UserActionResultCode.INIT_FAILED:
                IsInitSDK = false;
                EngineLog.Info("INIT SDK FAILED");
                break;
            // A success counts only with a user id. Without one it falls through to the next case
            // and is handled as a failed login, so this guarded case has to stand first.
            case UserActionResultCode.LOGIN_SUCCESS when !string.IsNullOrEmpty(message.UserId):
                OnLogin(message);
                break;
            case UserActionResultCode.LOGIN_SUCCESS or UserActionResultCode.LOGIN_FAILED:
                IsLogin = false;
                EventManager.Dispatch(EventConst.FLOATING_TIPS, "sdk_login_failed");
                SDKLog("LOGIN FAILED");
                break;
            case UserActionResultCode.LOGOUT_SUCCESS:
                SDKLog("LOGOUT SUCCESS");
                // Only the flag falls here: UserId, Token and the channel keep their values until
                // the next login replaces them.
                IsLogin = false;
                EventManager.Dispatch(EventConst.ON_SDK_LOGOUT_SUCCESS);
                break;
            case UserActionResultCode.LOGOUT_FAILED:
                SDKLog("LOGOUT FAILED");
                break;
            case UserActionResultCode.REAL_NAME:
                // 17 counts as under age, 18 no longer does.
                IsUnderAge = message.Age < AdultAge;
                break;
            case UserActionResultCode.IDFA_RETURN:
                OnIDFAReturn(message.idfa);
                break;
        }
    }

    /// <summary>Logs in anew with the advertising id.</summary>
    public void OnIDFAReturn(string? idfa) => NET.GAME_REQ.ReqLoginOnIDFAReturn();

    public string GetChannelName(Data? data) => data == null ? "teldrov" : data.GetString("channel");
    public string GetIDFA() => "";
    public bool IsChannelWithTable() => ChannelRow != null;
    /// <summary>
    /// A channel without a row in the table gets false here and in the next two.
    /// </summary>
    public bool IsCanLogin() => ChannelRow?.GetBoolean("isCanLogin") ?? false;
    public bool IsCanRecharge() => ChannelRow?.GetBoolean("isCanRecharge") ?? false;
    public bool IsShowAccountCenter() => ChannelRow?.GetBoolean("isShowAccountCenter") ?? false;
    public bool GetSDKExit() => DrusSDKUtil.GetSDKExit();
    public string GetChannelSortId() => DrusSDKUtil.GetChannelSortId() ?? "";
    public bool IsCanShowServicer() => DrusSDKUtil.IsCanShowServicer();
    public string GetSDKAdId() => DrusSDKUtil.GetSdkAdId() ?? "";
    /// <summary>
    /// Compared as decimal text, so no number matches while the channel is unknown and empty.
    /// </summary>
    public bool IsChannel(int channelId) => Text(channelId) == CurChannelID;
    public string GetDebugChannelId() => DataListManager.Inst.GetData("GameConfig", "Channel_Debug")?.GetString("default") ?? "";

    public void SDKLog(string log)
    {
        if (SdkLogEnable) EngineLog.Info("[SDKUtil] " + log);
    }

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    // Once: a second time would start the game anew.
    void Finish()
    {
        // Taken and cleared before the call: a callback that itself calls SDKInit would otherwise
        // lose the one it has just set.
        var finish = mFinishEvent;
        mFinishEvent = null;
        finish?.Invoke();
    }

    /// <summary>
    /// Relies on the guard in UserExternalCall for a UserId that isn't empty. A message without a
    /// ChannelID empties the known channel, so the next read of CurChannelID asks the service
    /// again.
    /// </summary>
    void OnLogin(AccountMessage message)
    {
        SDKLog("LOGIN SUCCESS");
        IsLogin = true;
        (Timestamp, DrusSign) = ("", "");
        (Token, UserId, mCurChannelID) = (message.Token ?? "", message.UserId!, message.ChannelID ?? "");
        // The table's channel name follows the user id after a dollar sign: user 77 on channel
        // "abc" becomes "77$abc". Without a row or a name the id stands alone.
        PLAYER.accountName = ChannelRow?.GetString("channel") is { Length: > 0 } channel ? $"{UserId}${channel}" : UserId;
        DrusSDKUtil.SdkRealName();
        // Comes last, so that listeners find the flag, the token and the account name already set.
        EventManager.Dispatch(EventConst.ON_SDK_LOGIN_SUCCESS, PLAYER.accountName);
    }
}
