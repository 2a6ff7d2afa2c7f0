/// <summary>Rights and identifiers that a phone's system hands out. A desktop has nothing to ask for and tells nothing.</summary>
public class PhoneActivity
{
    public static PhoneActivity Current { get; set; } = new();

    static PhoneActivity() => Statics.Reset(typeof(PhoneActivity));

    public virtual void requestPermission() { }
    public virtual string getIMEI() => "";
    public virtual string getIMSI() => "";
    public virtual string getAndroidId() => "";
}
