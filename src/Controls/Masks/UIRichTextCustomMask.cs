/// <summary>Cuts a rich text to the nearest <see cref="UIEffectMask"/> above it.</summary>
public class UIRichTextCustomMask : Script
{
    public bool useMask;

    public void UseCustomMask(bool use) => useMask = use;
}
