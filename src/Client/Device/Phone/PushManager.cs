/// <summary>Leaves reminders with the system when the player turns away, and takes them back afterwards.</summary>
[Unbuilt]
public class PushManager : Singleton<PushManager>
{
    public static readonly string FIXED_TIME_PUSH = "fixed_time";
    public static readonly string EVERY_DAY_PUSH = "every_day";
    public static readonly string WEEK_TIME_PUSH = "week_time";
    public static readonly string DYNAMIC_PUSH = "dynamic";

    public List<PushInfo> list = [];
    /// <summary>Added by scripts since the game was last away.</summary>
    public List<PushInfo> dynamicPushList = [];

    public void InitPush() { }
    public void CleanNotification() { }
    public bool IsPushStopped() => LocalNotifications.Current.IsPushStopped;
    public string GetRegisterID() => LocalNotifications.Current.RegistrationId;
    public void GetPushList() { }
    public DateTime GetPushTime(string str, string type) => DateTime.Now;
    /// <param name="second">From now on.</param>
    public void AddDynamicPush(int id, double second) { }
    /// <summary>The hours without reminders, on the day of the given time.</summary>
    public void InitPushStopTime(DateTime now) { }
    public void NotificationMessage(PushInfo info, bool isRepeatDay) { }
    public void SetPushMsg() { }
}
