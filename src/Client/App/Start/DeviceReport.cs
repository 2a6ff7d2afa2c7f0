/// <summary>What the log says about the machine, for those who look for a fault.</summary>
static class DeviceReport
{
    public static string Text() => $"""
        设备信息： [Screen Solution] ==> {Screen.Width}x{Screen.Height}
        [Device Model] ==> {Device.Model}
        [Device Name] ==> {Device.Name}
        [Device Type] ==> {Device.Type}
        [Device UId] ==> {Masked(Device.UniqueId)}
        [Graphics Memory Size] ==> {Device.GraphicsMemory}
        [System Memory Size] ==> {Device.SystemMemory}

        """;

    // Enough to tell two machines apart, too little to pass for one.
    static string Masked(string id) => id[..Math.Min(4, id.Length)] + "****";
}
