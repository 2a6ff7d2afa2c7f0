/// <summary>Reminders that the system shows while the game is away.</summary>
[Unbuilt]
public class LocalNotifications
{
    public static LocalNotifications Current { get; set; } = new();

    static LocalNotifications() => Statics.Reset(typeof(LocalNotifications));

    public virtual string RegistrationId => "";
    public virtual bool IsPushStopped => true;

    /// <param name="receiver">Path of the object that gets the service's messages.</param>
    public virtual void Init(string receiver) { }
    public virtual void SetDebugMode(bool on) { }
    public virtual void ClearScheduled() { }
    public virtual void ClearShown() { }
    public virtual void Add(PushInfo info) { }
}
