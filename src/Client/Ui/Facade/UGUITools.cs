/// <summary>Greys, fades and fills objects of the interface.</summary>
public static class UGUITools
{
    public static void SetImageAlpha(Image image, float alpha) => image.Color = image.Color with { A = alpha };

    /// <summary>One for all.</summary>
    [Unbuilt] public static Material? GetUIGrayMat() => null;
    [Unbuilt] public static void SetImageGray(Image? image, bool isGray) { }
    [Unbuilt] public static void SetRawImageGray(RawImage? image, bool isGray) { }
    [Unbuilt] public static void SetCircleImageGray(CircleImage? image, bool isGray) { }

    /// <param name="path">Of the template.</param>
    [Unbuilt] public static SceneObject? AddChild(SceneObject? parent, string path) => null;
    public static SceneObject? AddChild(SceneObject? parent, SceneObject template) => AddChild(parent.OrNull()?.Transform, template);
    [Unbuilt] public static SceneObject? AddChild(Transform? parent, SceneObject template) => null;

    public static void ClearAllChildren(Transform? parent)
    {
        if (parent == null) return;
        while (parent.ChildCount > 0) Objects.DestroyNow(parent.Child(0).Object);
    }

    public static T? FindInParents<T>(SceneObject? go) where T : Component => go.OrNull()?.GetInParents<T>();
    public static T? FindInParents<T>(Transform? t) where T : Component => FindInParents<T>(t.OrNull()?.Object);
}
