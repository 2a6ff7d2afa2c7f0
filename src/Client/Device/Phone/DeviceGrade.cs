/// <summary>How rich a picture the device can bear.</summary>
static class DeviceGrade
{
    const string Low = "Android_Low", Middle = "Android_Middle", High = "high";

    /// <summary>
    /// The first test that decides wins: light sensor, listed processor, memory, frequency, and
    /// last the system's version.
    /// </summary>
    public static string Of(DeviceInfo device, AndroidTools tools)
    {
        if (tools.notHasLightSensorManager()) return Middle;
        if (device.GetCpuName() is { } processor && Listed(processor) is { } grade) return grade;
        var (least, enough) = Limits("RawSize");
        var memory = PhoneNativeUtil.GetPhoneRawSize();
        // With limits "3000,6000", 3000 gives Low and 3001 to 6000 Middle. More than that, or 0,
        // leaves the choice to the frequency.
        if (memory > 0 && memory <= enough) return memory <= least ? Low : Middle;
        (least, enough) = Limits("MaxCpu");
        var frequency = device.GetMaxCPU();
        if (frequency <= enough) return frequency >= 1 && frequency <= least ? Low : Middle;
        return device.GetSystemSDKVersion() > IMCUtil.ToInt(Value("SDKVersion")) ? High : Low;
    }

    /// <summary>
    /// An exact name goes before one merely contained in the processor's, where the first match in
    /// the table wins.
    /// </summary>
    static string? Listed(string processor)
    {
        if (DataListManager.Inst.GetDataList("CPUModel") is not { } models) return null;
        if (models.Get(processor) is { } same) return same.GetString("value");
        foreach (var row in models.AllData.Values)
            if (row.Name != "" && processor.Contains(row.Name, StringComparison.Ordinal)) return row.GetString("value");
        return null;
    }

    /// <summary>
    /// Unless the text has exactly two parts both limits are 0, which no positive memory or
    /// frequency falls under.
    /// </summary>
    static (int Least, int Enough) Limits(string row) =>
        Value(row).Split(',') is [var least, var enough] ? (IMCUtil.ToInt(least), IMCUtil.ToInt(enough)) : default;

    static string Value(string row) => DataListManager.Inst.GetData("AndroidDevices", row)?.GetString("value") ?? "";
}
