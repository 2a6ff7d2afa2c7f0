/// <summary>An item of a list or grid.</summary>
interface IScrollItem
{
    /// <summary>Of its entry.</summary>
    int Index { get; }
}

/// <summary>Gives lists and grids their items, in the order in which keys go through them: that of the hierarchy.</summary>
static class ScrollItems
{
    public static bool Has<T>(List<T> items, int index) where T : IScrollItem
    {
        foreach (var item in items)
            if (item.Index == index) return true;
        return false;
    }

    public static void PutInOrder<T>(List<T> items, T item, int index) where T : Component, IScrollItem
    {
        T? next = null;
        foreach (var other in items)
            if (other.Index > index && (next == null || other.Index < next.Index)) next = other;
        item.Transform.SetAsLastSibling();
        if (next != null) item.Transform.SiblingIndex = next.Transform.SiblingIndex;
    }

    public static void Retire<T>(List<T> items, int at, Queue<T> waiting) where T : Component
    {
        var item = items[at];
        items.RemoveAt(at);
        waiting.Enqueue(item);
        // The choice was the entry's, which this item will no longer show.
        if (InterfaceEvents.Selected.OrNull() is { } chosen && chosen.Transform.IsUnder(item.Transform)) InterfaceEvents.Select(null);
    }

    public static void Hide<T>(Queue<T> waiting) where T : Component
    {
        foreach (var item in waiting)
            if (item != null) item.Object.SetActive(false);
    }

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
