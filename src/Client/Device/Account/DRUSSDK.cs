/// <summary>The publisher's account and payment service. This one, for a desktop, has no publisher behind it.</summary>
/// <remarks>Answers come later, as messages to <see cref="DrusSDKUtil.OnSDKActionResult"/>.</remarks>
public class DRUSSDK
{
    public static DRUSSDK Current { get; set; } = new();

    static DRUSSDK() => Statics.Reset(typeof(DRUSSDK));

    public virtual void setLogEnable(bool enable) { }
    public virtual void showProtocol() { }
    public virtual void sdkLogin() { }
    public virtual void sdkRealName() { }
    public virtual void showAccountCenter() { }
    public virtual void sdkLogout() { }
    public virtual void sdkShowKF(string json) { }
    public virtual void onGameQuit() { }
    public virtual void recordUserRole(string json) { }
    public virtual void pay(string json) { }
    /// <summary>0: no channel, and nobody to wait for at the start.</summary>
    public virtual int getChannelId() => 0;
    public virtual string? getChannelSortId() => null;
    public virtual bool isCanShowServicer() => false;
    public virtual string? getUuid() => null;
    public virtual string? getAdId() => null;
    public virtual bool getSDKExit() => false;
}
