/// <summary>Cuts an image to the nearest <see cref="UIEffectMask"/> above it.</summary>
public class UIImageCustomMask : Script
{
    /// <summary>Shared by all, so the last image of a frame says where it cuts.</summary>
    public static Material? customImageMaskMat;

    static UIImageCustomMask() => Statics.Reset(typeof(UIImageCustomMask));

    public bool useMask;

    [Unbuilt] public void UseCustomMask(bool use) { }
}
