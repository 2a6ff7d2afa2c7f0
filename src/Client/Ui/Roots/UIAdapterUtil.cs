/// <summary>What the shape of the screen leaves to the interface, in reference units.</summary>
public static class UIAdapterUtil
{
    // The room that a notch takes from the left and, below zero, from the right; x of the left one is below zero until it is known.
    public static Vector2 adapterLeftSize = new(-1, 0);
    public static Vector2 adapterRightSize = new(-1, 0);

    [Unbuilt] public static void InitAdapterSize() { }
    [Unbuilt] public static string GetDeviceModel() => "";
    /// <summary>The device has a notch.</summary>
    [Unbuilt] public static bool IsSpecialDevice() => false;
    [Unbuilt] public static Vector2 GetFullScreenSize() => UGUIRoot.Inst.ReferenceResolution;
    /// <summary>Without the notch: call it after <see cref="InitAdapterSize"/>.</summary>
    [Unbuilt] public static Vector2 GetFullScreenSizeIPhoneX() => UGUIRoot.Inst.ReferenceResolution;
}
