/// <summary>Makes scene objects from the paths of their templates.</summary>
public static class OBJ
{
    /// <summary>None if there is no such template.</summary>
    public static SceneObject? CreateObject(string path, Transform? parent, bool isResetTransform)
    {
        var made = Copy(path);
        if (made == null || parent == null) return made;
        made.Transform.SetParent(parent);
        if (isResetTransform) made.Transform.ResetLocal();
        return made;
    }

    /// <summary>Below a parent the copy is active, and keeps its place in its own rectangle.</summary>
    public static SceneObject? CreateUIObject(string path, Transform? parent, bool isResetTransform)
    {
        var made = Copy(path);
        if (made == null || parent == null) return made;
        made.Transform.SetParent(parent as RectTransform, false);
        if (!made.ActiveSelf) made.SetActive(true);
        if (isResetTransform) made.Transform.ResetLocal();
        return made;
    }

    static SceneObject? Copy(string path)
    {
        var template = ResManager.Inst.ResLoad(path, typeof(SceneObject)) as SceneObject;
        return template == null ? null : Objects.Copy(template);
    }
}
