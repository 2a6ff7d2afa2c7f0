/// <summary>Asks the player for a date.</summary>
[Unbuilt]
public class DatePickDialog
{
    public static DatePickDialog Current { get; set; } = new();

    static DatePickDialog() => Statics.Reset(typeof(DatePickDialog));

    /// <summary>Later the object's method gets the date as a text.</summary>
    public virtual void ShowDatePickDialog(string objectPath, string method) { }
}
