/// <summary>Facts about the device. This one describes a desktop.</summary>
public class DeviceInfo
{
    public static DeviceInfo Current { get; set; } = new();

    static DeviceInfo() => Statics.Reset(typeof(DeviceInfo));

    /// <summary>In MB, as the next.</summary>
    public virtual long GetFreeDiskSpace() => Device.FreeDiskSpace >> 20;
    public virtual long GetRawSize() => Device.SystemMemory;
    public virtual int GetSystemSDKVersion() => 1;
    public virtual string GetSystemVersion() => Environment.OSVersion.VersionString;
    public virtual string GetPhoneModel() => Device.Model;
    public virtual string? GetCpuName() => Processor.Name;
    /// <summary>In MHz, as the next two.</summary>
    public virtual int GetMaxCPU() => Processor.Frequency("cpuinfo_max_freq");
    public virtual int GetMinCPU() => Processor.Frequency("cpuinfo_min_freq");
    public virtual int GetCurCPU() => Processor.Frequency("scaling_cur_freq");
    public virtual int GetNumCores() => Device.ProcessorCount;
}
