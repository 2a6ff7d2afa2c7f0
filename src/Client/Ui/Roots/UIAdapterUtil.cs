/// <summary>What the shape of the screen leaves to the interface, in reference units.</summary>
public static class UIAdapterUtil
{
    // Without a height the notch takes this much; else a little more than its height.
    const int UsualNotch = 90, Spare = 5;

    // The room that a notch takes from the left and, below zero, from the right; x of the left one is below zero until it is known.
    public static Vector2 adapterLeftSize = new(-1, 0);
    public static Vector2 adapterRightSize = new(-1, 0);

    static bool? isSpecialDevice;
    static string? deviceMode;
    static Vector2 adapterFullSize, adapterFullSizeIPhoneX;
    static SeenScreen screen, screenIPhoneX;

    static UIAdapterUtil() => Statics.Reset(typeof(UIAdapterUtil));

    public static void InitAdapterSize()
    {
        if (adapterLeftSize.X >= 0 && !CFG.notchDebug || !PhoneNativeUtil.IsAndroidNotchEnable()) return;
        var size = NotchRow()?.GetFloat("size") ?? (PhoneNativeUtil.GetNotchHeight() is >= 1 and var height ? height + Spare : UsualNotch);
        (adapterLeftSize.X, adapterRightSize.X) = (size, -size);
    }

    public static string GetDeviceModel()
    {
        if (CFG.notchDebug) return deviceMode = UGUIRoot.Inst.UIBangCtr.notchMode;
        return deviceMode ??= PhoneNativeUtil.GetPhoneModel();
    }

    /// <summary>The device has a notch.</summary>
    public static bool IsSpecialDevice() => isSpecialDevice ??= NotchRow() != null || PhoneNativeUtil.IsAndroidNotchEnable();

    public static Vector2 GetFullScreenSize()
    {
        if (!screen.IsNew()) return adapterFullSize;
        var height = (int)MathF.Ceiling(UGUIRoot.Inst.ReferenceResolution.Y);
        return adapterFullSize = new Vector2(Screen.Width * height / Screen.Height, height);
    }

    /// <summary>Without the notch: call it after <see cref="InitAdapterSize"/>.</summary>
    public static Vector2 GetFullScreenSizeIPhoneX()
    {
        if (!screenIPhoneX.IsNew()) return adapterFullSizeIPhoneX;
        var full = GetFullScreenSize();
        return adapterFullSizeIPhoneX = full with { X = full.X - adapterLeftSize.X + adapterRightSize.X };
    }

    static Data? NotchRow() => DataListManager.Inst.GetData("NotchAdapter", GetDeviceModel());
}
