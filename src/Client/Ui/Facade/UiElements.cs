/// <summary>Collects the named elements of a panel. Of two with one key the later counts.</summary>
[Unbuilt]
static class UiElements
{
    public static Dictionary<string, T> Collect<T>(Transform root) where T : Component => [];
    public static Dictionary<string, RectTransform> GuideTargets(Transform root) => [];
}
