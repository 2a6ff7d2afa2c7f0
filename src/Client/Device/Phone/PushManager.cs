/*
 * Hands reminders to the system's notifications while the game is paused and clears them when it
 * returns. On a pause, SetPushMsg has GetPushList work out the table's reminders from the current
 * time, then passes on those and the ones scripts added through AddDynamicPush. On return, and at
 * the start, CleanNotification removes both the scheduled and the shown ones. Times are on the
 * player's wall clock, and table reminders that are not ahead are left out.
 */
using System.Globalization;
using System.Linq;
using ServerShared;

/// <summary>Leaves reminders with the system when the player turns away, and takes them back afterwards.</summary>
public class PushManager : Singleton<PushManager>
{
    const string CallbackObject = "GameManager/Managers", CampBattle = "CampBattle", Arena = "arena";
    /// <summary>
    /// Days is both how far ahead daily reminders reach and the table's number for Sunday.
    /// NextDayId keeps the ids of one row's days apart, which needs row ids below 100,000.
    /// </summary>
    const int Days = 7, NextDayId = 100_000, AfterQuiet = 60;

    public static readonly string FIXED_TIME_PUSH = "fixed_time";
    public static readonly string EVERY_DAY_PUSH = "every_day";
    public static readonly string WEEK_TIME_PUSH = "week_time";
    public static readonly string DYNAMIC_PUSH = "dynamic";

    public List<PushInfo> list = [];
    /// <summary>Added by scripts since the game was last away.</summary>
    public List<PushInfo> dynamicPushList = [];

    DataList? pushSteDataList;
    DateTime pushStopBeginTime, pushStopEndTime;
    string[] beginTimeStr = [], endTimeStr = [];

    static LocalNotifications System => LocalNotifications.Current;
    // Asked for each time: another language brings another table.
    static DataList? dataList => DataListManager.Inst.GetDataList("Push");

    protected override void InitAwake()
    {
        base.InitAwake();
        InitPush();
        pushSteDataList = DataListManager.Inst.GetDataList("SettingConfig");
        // Expects "h:m:s|h:m:s". With any other number of parts both arrays stay empty and there
        // are no quiet hours.
        if (pushSteDataList?.Get("PushStopTime")?.GetString("param").Split('|') is [var begin, var end])
            (beginTimeStr, endTimeStr) = (begin.Split(':'), end.Split(':'));
        // Removes what was left with the system when the game last ran.
        CleanNotification();
    }

    public void InitPush()
    {
        System.Init(CallbackObject);
        System.SetDebugMode(CFG.debugMode);
        EngineLog.Info("Get RegisterID: " + GetRegisterID());
        EngineLog.Info("IsPushStopped() " + IsPushStopped());
    }

    public void CleanNotification()
    {
        EngineLog.Info("CleanNotification");
        System.ClearScheduled();
        System.ClearShown();
    }

    public bool IsPushStopped() => System.IsPushStopped;
    public string GetRegisterID() => System.RegistrationId;

    public void GetPushList()
    {
        // Built from nothing each time, since the times depend on the current day.
        list.Clear();
        if (dataList == null) return;
        foreach (var row in dataList.AllData.Values)
        {
            if (row.GetInt("isOpen") != 1) continue;
            var (type, time) = (row.GetString("push_type"), row.GetString("time"));
            if (type == EVERY_DAY_PUSH)
            {
                var first = GetPushTime(time, type);
                // Row 5 gives ids 5, 100005 and so on up to 600005. If today's time has passed,
                // AddIfAhead drops it and six remain.
                for (var day = 0; day < Days; day++) AddIfAhead(row, first.AddDays(day), row.ID + NextDayId * day);
            }
            else if (type == WEEK_TIME_PUSH) AddWeekly(row, time.Split('|'));
            else if (type == FIXED_TIME_PUSH) AddIfAhead(row, GetPushTime(time, type), row.ID);
        }
    }

    public DateTime GetPushTime(string str, string type)
    {
        // Daily and weekly times are "h:m:s" and fall on today. A fixed one is
        // "year:month:day:h:m:s", whose last three parts go to At.
        var parts = str.Split(':');
        if (type.Contains(EVERY_DAY_PUSH) || type.Contains(WEEK_TIME_PUSH)) return At(LocalClock.Wall, parts);
        return type.Contains(FIXED_TIME_PUSH) ? At(new(Number(parts[0]), Number(parts[1]), Number(parts[2])), parts[3..]) : LocalClock.Wall;
    }

    /// <param name="second">From now on.</param>
    public void AddDynamicPush(int id, double second)
    {
        if (dataList?.Get(id) is not { } row || row.GetString("push_type") != DYNAMIC_PUSH || row.GetInt("isOpen") != 1) return;
        // What the clock on the wall will show then.
        var time = LocalClock.Wall.ToUniversalTime().AddSeconds(second).ToLocalTime();
        // Must come before the comparison, as it sets the quiet hours for the very day on which
        // the reminder falls.
        InitPushStopTime(time);
        // With quiet hours from 23:00:00 to 08:00:00, a reminder for 02:00:00 moves to 08:01:00.
        // One exactly at the beginning stays, one exactly at the end moves.
        if (time > pushStopBeginTime && time <= pushStopEndTime) time = pushStopEndTime.AddSeconds(AfterQuiet);
        dynamicPushList.Add(Make(row, time, row.ID));
    }

    /// <summary>The hours without reminders, on the day of the given time.</summary>
    public void InitPushStopTime(DateTime now)
    {
        // Without the setting both times keep DateTime's smallest value, and no reminder falls
        // between them.
        if (beginTimeStr.Length == 3) pushStopBeginTime = At(now, beginTimeStr);
        if (endTimeStr.Length == 3) pushStopEndTime = At(now, endTimeStr);
        // An end with a smaller hour means that the span crosses midnight, so its beginning is put
        // on the day before.
        if (pushStopEndTime.Hour < pushStopBeginTime.Hour) pushStopBeginTime = pushStopBeginTime.AddDays(-1);
    }

    public void NotificationMessage(PushInfo info, bool isRepeatDay)
    {
        var t = info.Time;
        EngineLog.Info($"Android Push  {t.Year}-{t.Month}-{t.Day} {t.Hour}:{t.Minute}:{t.Second}");
        System.Add(info);
    }

    public void SetPushMsg()
    {
        GetPushList();
        foreach (var info in list) NotificationMessage(info, false);
        foreach (var info in dynamicPushList) NotificationMessage(info, false);
        // Emptied after the handover, or the next pause would leave the scripts' reminders a
        // second time. As the return clears the system's copies, scripts have to add theirs again.
        list.Clear();
        dynamicPushList.Clear();
    }

    protected override void OnAppPause(bool paused)
    {
        if (paused) SetPushMsg();
        else CleanNotification();
    }

    // A part that is missing, no number or out of range ends the whole pass.
    static DateTime At(DateTime day, string[] parts) => new(day.Year, day.Month, day.Day, Number(parts[0]), Number(parts[1]), Number(parts[2]));
    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    static PushInfo Make(Data row, DateTime time, int id) => new() { ID = id, Title = row.GetString("title"), Msg = row.GetString("msg"), Time = time };

    // The task that opens it is done; without such a task it is open from the beginning.
    static bool IsArenaOpen() =>
        DataListManager.Inst.GetDataList("Task")?.AllData.Values.FirstOrDefault(static row => row.GetString("Opens").Split('|').Contains(Arena)) is not { } opener
        || opener.ID < PLAYER.mainTaskId;

    void AddWeekly(Data row, string[] parts)
    {
        var day = LocalClock.Wall.DayOfWeek;
        // DayOfWeek counts Sunday as 0, the table as 7. The other days agree, from Monday as 1.
        var today = day == DayOfWeek.Sunday ? Days : (int)day;
        var time = GetPushTime(parts[1], WEEK_TIME_PUSH);
        // "3|20:00:00" is added only on a Wednesday, so weekly reminders are not prepared for
        // later days. Rows with CampBattle in their name also need that setting on and the arena
        // open.
        if (today != IMCUtil.ToInt(parts[0]) || row.Name.Contains(CampBattle) && !(SettingConfig.CampBattleOn && IsArenaOpen())) return;
        AddIfAhead(row, time, row.ID);
    }

    void AddIfAhead(Data row, DateTime time, int id)
    {
        if (time > LocalClock.Wall) list.Add(Make(row, time, id));
    }
}
