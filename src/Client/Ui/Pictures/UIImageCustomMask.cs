/// <summary>Cuts an image to the nearest <see cref="UIEffectMask"/> above it.</summary>
public class UIImageCustomMask : Script
{
    /// <summary>Shared by all, so the last image of a frame says where it cuts.</summary>
    public static Material? customImageMaskMat;

    static UIImageCustomMask() => Statics.Reset(typeof(UIImageCustomMask));

    public bool useMask;

    Image? image;
    UIEffectMask? mask;

    public void UseCustomMask(bool use)
    {
        if (image == null) image = Object.Get<Image>();
        if (image == null) return;
        if (!use)
        {
            image.Material = null;
            return;
        }
        if (customImageMaskMat == null) customImageMaskMat = ResManager.Inst.ResLoad<Material>("UI/Material/ImageMaskMat/CustomImageMaskMat");
        image.Material = customImageMaskMat;
        if (mask == null) mask = Object.GetInParents<UIEffectMask>();
    }

    protected override void OnStart() => UseCustomMask(useMask);

    protected override void OnLateUpdate()
    {
        if (image == null || mask == null || image.Material == null) return;
        // All grey images of the game share theirs.
        if (image.Material != UGUITools.GetUIGrayMat()) mask.Write(image.Material.Values);
    }
}
