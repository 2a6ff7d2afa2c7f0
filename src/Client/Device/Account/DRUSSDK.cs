using System.Text.Json.Nodes;
using CustomEventSystem;

/// <summary>The publisher's account and payment service. This one, for a desktop, has no publisher behind it: the player is whoever plays at this machine.</summary>
/// <remarks>Answers come later, as messages to <see cref="DrusSDKUtil.OnSDKActionResult"/>.</remarks>
public class DRUSSDK
{
    public static DRUSSDK Current { get; set; } = new();

    static DRUSSDK() => Statics.Reset(typeof(DRUSSDK));

    public virtual void setLogEnable(bool enable) { }
    public virtual void showProtocol() { }

    /// <summary>With the name that the login screen has put into <see cref="CFG.loginID"/>, else with the last one.</summary>
    public virtual void sdkLogin()
    {
        if ((CFG.loginID != "" ? CFG.loginID : CFG.lastLoginedID) is { Length: > 0 } name && LocalAccount.Secret() is { } secret)
            Answer(UserActionResultCode.LOGIN_SUCCESS, new() { ["UserId"] = name, ["ChannelID"] = "", ["Token"] = secret });
        else Answer(UserActionResultCode.LOGIN_FAILED);
    }

    /// <summary>No answer: nobody's age is known.</summary>
    public virtual void sdkRealName() { }
    public virtual void showAccountCenter() => Refuse();
    public virtual void sdkLogout() => Answer(UserActionResultCode.LOGOUT_SUCCESS);
    public virtual void sdkShowKF(string json) => Refuse();
    /// <summary>Asks first.</summary>
    public virtual void onGameQuit() => EventManager.Dispatch(EventConst.OPEN_UI, new UIParams(UIPanelName.PANEL_QUIT, (Action)App.Quit));
    public virtual void recordUserRole(string json) { }

    public virtual void pay(string json)
    {
        Refuse();
        Answer(UserActionResultCode.PAY_FAILED);
    }

    /// <summary>0: no channel, and nobody to wait for at the start.</summary>
    public virtual int getChannelId() => 0;
    public virtual string? getChannelSortId() => "";
    public virtual bool isCanShowServicer() => false;
    public virtual string? getUuid() => "";
    public virtual string? getAdId() => "";
    public virtual bool getSDKExit() => false;

    /// <summary>In a later frame.</summary>
    protected static void Answer(UserActionResultCode code, JsonObject? with = null)
    {
        var receiver = DrusSDKUtil.Inst;
        if (receiver == null) return;
        var message = with ?? [];
        message["code"] = (int)code;
        Objects.Send(receiver.Object, nameof(DrusSDKUtil.OnSDKActionResult), message.ToJsonString());
    }

    static void Refuse() => EventManager.Dispatch(EventConst.FLOATING_TIPS, "not_on_desktop");
}
