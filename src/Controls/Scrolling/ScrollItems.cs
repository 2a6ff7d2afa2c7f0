/// <summary>Gives lists and grids their items.</summary>
static class ScrollItems
{
    /// <summary>Drops what was destroyed behind the list's back.</summary>
    public static void Forget<T>(List<T> items) where T : Component => items.RemoveAll(static item => item == null);

    /// <summary>The one that has waited longest, else a new one; none without a fitting template.</summary>
    public static T? Take<T>(Queue<T> waiting, SceneObject? template, RectTransform? content, bool addsIndex = false) where T : Component, new()
    {
        while (waiting.TryDequeue(out var item))
            if (item != null) return item;
        if (template == null || !addsIndex && template.Get<T>() == null)
        {
            EngineLog.Error($"[{typeof(T).Name}] {(content == null ? "a list" : content.Object.Path)} has no item with such a component");
            return null;
        }
        // Keeps the template's own place, but lies on the content's layer.
        var made = Objects.Copy(template, content);
        if (content != null) made.Layer = content.Object.Layer;
        return made.GetOrAdd<T>();
    }
}
