/// <summary>Greys, fades and fills objects of the interface.</summary>
public static class UGUITools
{
    static Material? grayMat;

    static UGUITools() => Statics.Reset(typeof(UGUITools));

    public static void SetImageAlpha(Image image, float alpha) => image.Color = image.Color with { A = alpha };

    /// <summary>One for all.</summary>
    public static Material? GetUIGrayMat()
    {
        // A failed search leaves the field null, so the next call looks for the shader again.
        if (grayMat != null) return grayMat;
        var shader = ShaderHelper.Find("UI/Gray");
        return grayMat = shader == null ? null : new Material(shader);
    }

    public static void SetImageGray(Image? image, bool isGray) => SetGray(image, isGray);
    public static void SetRawImageGray(RawImage? image, bool isGray) => SetGray(image, isGray);
    public static void SetCircleImageGray(CircleImage? image, bool isGray) => SetGray(image, isGray);

    /// <param name="path">Of the template.</param>
    public static SceneObject? AddChild(SceneObject? parent, string path) => AddChild(parent, ResManager.Inst.ResLoad<SceneObject>(path));
    public static SceneObject? AddChild(SceneObject? parent, SceneObject? template) => AddChild(parent.OrNull()?.Transform, template);

    public static SceneObject? AddChild(Transform? parent, SceneObject? template)
    {
        if (template == null) return null;
        // Without a parent there is no layer to take over, so the copy is returned as it was made.
        if (parent == null) return Objects.Copy(template);
        var copy = Objects.Copy(template, parent);
        // Done after attaching, so that the copy sits at its parent's origin whatever place the
        // template had.
        copy.Transform.ResetLocal();
        copy.Layer = parent.Object.Layer;
        return copy;
    }

    /// <summary>
    /// Takes the first child until none is left. The loop ends only because DestroyNow removes a
    /// child at once; a delayed destruction would leave the count unchanged.
    /// </summary>
    public static void ClearAllChildren(Transform? parent)
    {
        if (parent == null) return;
        while (parent.ChildCount > 0) Objects.DestroyNow(parent.Child(0).Object);
    }

    public static T? FindInParents<T>(SceneObject? go) where T : Component => go.OrNull()?.GetInParents<T>();
    public static T? FindInParents<T>(Transform? t) where T : Component => FindInParents<T>(t.OrNull()?.Object);

    static void SetGray(Graphic? graphic, bool isGray)
    {
        // Null takes the grey away again. If the grey shader is missing, the material is null as
        // well and the graphic keeps its colours.
        if (graphic != null) graphic.Material = isGray ? GetUIGrayMat() : null;
    }
}
