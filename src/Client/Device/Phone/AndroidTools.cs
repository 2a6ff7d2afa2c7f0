/// <summary>Small services of the device. This one serves a desktop.</summary>
[Unbuilt]
public class AndroidTools
{
    public static AndroidTools Current { get; set; } = new();

    static AndroidTools() => Statics.Reset(typeof(AndroidTools));

    public virtual float getBatteryLevel() => 0;
    /// <summary>Whether it is being charged.</summary>
    public virtual bool getBatteryState() => false;
    public virtual void exitGame() => App.Quit();
    public virtual void setLight(float brightness) { }
    public virtual void recoveryLight() { }
    public virtual bool isNotificationEnabled() => false;
    public virtual bool joinQQGroup(string key) => false;
    /// <summary>How many files are open.</summary>
    public virtual int getFdCount() => 0;
    public virtual string? getChannelCategery() => null;
    public virtual int getDeviceOrientation() => 0;
    public virtual bool notHasLightSensorManager() => false;
}
