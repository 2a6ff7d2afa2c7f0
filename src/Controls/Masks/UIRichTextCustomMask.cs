/// <summary>Cuts a rich text to the nearest <see cref="UIEffectMask"/> above it.</summary>
public class UIRichTextCustomMask : Script
{
    public bool useMask;

    RichLabel? text;
    UIEffectMask? mask;
    /// <summary>All other texts share theirs, and would be cut, too.</summary>
    Material? material;

    public void UseCustomMask(bool use) => useMask = use;

    protected override void OnStart()
    {
        text = Object.Get<RichLabel>();
        mask = Object.GetInParents<UIEffectMask>();
    }

    protected override void OnLateUpdate()
    {
        if (!useMask || text == null || mask == null) return;
        if (material == null) text.Material = material = new Material(text.SharedFontMaterial);
        mask.Write(material.Values);
    }

    protected override void OnDestroy() => Objects.DestroyNow(material);
}
