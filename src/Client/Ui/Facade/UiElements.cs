/// <summary>Collects the named elements of a panel. Of two with one key the later counts.</summary>
static class UiElements
{
    public static Dictionary<string, T> Collect<T>(Transform root) where T : Component => Collect<T, T>(root, static part => part);

    public static Dictionary<string, RectTransform> GuideTargets(Transform root) =>
        Collect<GuideTargetObj, RectTransform>(root, static target => (RectTransform)target.Transform);

    static Dictionary<string, TValue> Collect<T, TValue>(Transform root, Func<T, TValue> choose) where T : Component
    {
        Dictionary<string, TValue> found = [];
        foreach (var part in root.Object.AllInChildren<T>(true))
            if (part.Name.Split('_') is [_, var key, ..]) found[key] = choose(part);
        return found;
    }
}
