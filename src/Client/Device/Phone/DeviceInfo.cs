/// <summary>Facts about the device. This one describes a desktop.</summary>
[Unbuilt]
public class DeviceInfo
{
    public static DeviceInfo Current { get; set; } = new();

    static DeviceInfo() => Statics.Reset(typeof(DeviceInfo));

    /// <summary>In MB, as the next.</summary>
    public virtual long GetFreeDiskSpace() => Device.FreeDiskSpace >> 20;
    public virtual long GetRawSize() => Device.SystemMemory;
    public virtual int GetSystemSDKVersion() => 0;
    public virtual string GetSystemVersion() => Environment.OSVersion.VersionString;
    public virtual string GetPhoneModel() => Device.Model;
    public virtual string? GetCpuName() => null;
    public virtual int GetMaxCPU() => 0;
    public virtual int GetMinCPU() => 0;
    public virtual int GetCurCPU() => 0;
    public virtual int GetNumCores() => Device.ProcessorCount;
}
