using CustomEventSystem;

/// <summary>Asks the player for a date.</summary>
public class DatePickDialog
{
    public static DatePickDialog Current { get; set; } = new();

    static DatePickDialog() => Statics.Reset(typeof(DatePickDialog));

    /// <summary>Later the object's method gets the date as a text, such as "2031-05-09".</summary>
    public virtual void ShowDatePickDialog(string objectPath, string method) =>
        EventManager.Dispatch(EventConst.OPEN_UI, new UIParams(UIPanelName.PANEL_PICK_DATE, (Action<string>)(date => Objects.Send(objectPath, method, date))));
}
