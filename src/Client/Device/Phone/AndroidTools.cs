using System.Diagnostics;

/// <summary>Small services of the device. This one serves a desktop.</summary>
public class AndroidTools
{
    const float DarkestShade = .8f;

    Image? shade;

    public static AndroidTools Current { get; set; } = new();

    static AndroidTools() => Statics.Reset(typeof(AndroidTools));

    /// <summary>0 to 1.</summary>
    public virtual float getBatteryLevel() => 1;
    /// <summary>Whether it is being charged.</summary>
    public virtual bool getBatteryState() => true;
    public virtual void exitGame() => App.Quit();
    public virtual void restartGame() => App.Quit(App.Restart);

    /// <summary>The screen's own light is out of reach: a sheet over the picture darkens it.</summary>
    /// <param name="brightness">0 to 1.</param>
    public virtual void setLight(float brightness)
    {
        if (shade == null) shade = MakeShade();
        if (shade != null) shade.Color = new Color(0, 0, 0, Math.Clamp(1 - brightness, 0, DarkestShade));
    }

    public virtual void recoveryLight() => Objects.Destroy(shade.OrNull()?.Object);
    public virtual bool isNotificationEnabled() => true;
    public virtual bool joinQQGroup(string key) => false;

    /// <summary>How many files are open.</summary>
    public virtual int getFdCount()
    {
        using var process = Process.GetCurrentProcess();
        return process.HandleCount;
    }

    public virtual string? getChannelCategery() => "";
    public virtual int getDeviceOrientation() => 0;
    public virtual bool notHasLightSensorManager() => false;

    static Image? MakeShade()
    {
        if (UGUIOverlayRoot.Inst == null) return null;
        var o = Objects.Copy(ResManager.Inst.ResLoad<SceneObject>("UI/Layer")!, UGUIOverlayRoot.Inst.Root);
        o.Name = "Brightness";
        var canvas = o.Add<Canvas>();
        (canvas.OverrideSorting, canvas.SortingOrder) = (true, int.MaxValue);
        var sheet = o.Add<Image>();
        sheet.TakesHits = false;
        return sheet;
    }
}
