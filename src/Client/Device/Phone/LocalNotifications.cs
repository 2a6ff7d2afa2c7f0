using ServerShared;

/// <summary>Reminders that the system shows while the game is away. On a desktop the window's title shows them, and with it the task bar.</summary>
public class LocalNotifications
{
    readonly List<PushInfo> waiting = [];
    string? title;

    public static LocalNotifications Current { get; set; } = new();

    static LocalNotifications()
    {
        Statics.Reset(typeof(LocalNotifications));
        FrameLoop.Add(FramePhase.Update, static () => Current.ShowDue());
    }

    public virtual string RegistrationId => "";
    public virtual bool IsPushStopped => false;

    /// <param name="receiver">Path of the object that gets the service's messages.</param>
    public virtual void Init(string receiver) { }
    public virtual void SetDebugMode(bool on) { }
    public virtual void ClearScheduled() => waiting.Clear();

    public virtual void ClearShown()
    {
        if (title != null) Screen.Window.Title = title;
        title = null;
    }

    public virtual void Add(PushInfo info) => waiting.Add(info);

    protected virtual void ShowDue()
    {
        for (var i = 0; i < waiting.Count; i++)
        {
            if (waiting[i].Time > LocalClock.Wall) continue;
            title ??= Screen.Window.Title;
            Screen.Window.Title = $"{waiting[i].Title}: {waiting[i].Msg}";
            waiting.RemoveAt(i--);
        }
    }
}
