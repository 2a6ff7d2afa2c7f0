/// <summary>The camera's notch in the screen. A desktop has none.</summary>
public class NotchTools
{
    public static NotchTools Current { get; set; } = new();

    static NotchTools() => Statics.Reset(typeof(NotchTools));

    public virtual bool hasNotchInScreen_CurrentState() => false;
    /// <summary>In pixels.</summary>
    public virtual int getNotchPixelSize_height() => 0;
}
