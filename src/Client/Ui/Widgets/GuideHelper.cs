/// <summary>Finds the elements below it that guidance may point at.</summary>
public class GuideHelper : Script
{
    Dictionary<string, RectTransform>? guideTargets;

    /// <summary>Marks that came after the first call aren't found.</summary>
    public RectTransform? GetGuideTarget(string targetName) =>
        (guideTargets ??= UI.GetGuideRectTransform(Transform)).GetValueOrDefault(targetName).OrNull();
}
