/// <summary>Builds panels, widgets and list items from their templates.</summary>
static class UiTemplates
{
    const string PanelFolder = "UI/Panel/";

    public static T? GetPanel<T>(string panelName) where T : Component
    {
        if (string.IsNullOrEmpty(panelName)) panelName = typeof(T).Name;
        var panel = CreatePanel<T>(PanelFolder + panelName);
        if (panel == null && MappedFolder(panelName) is { } folder) panel = CreatePanel<T>(folder + panelName);
        return panel;
    }

    /// <summary>Of a template: in the folder that "UIMapping" names, else in the given one.</summary>
    public static string GetPath(string folder, string name) => (MappedFolder(name) ?? folder) + name;

    /// <returns>The module of the object's script.</returns>
    public static LuaTable? CreateLuaObject(string path, Transform group, Vector3? localPosition)
    {
        var made = OBJ.CreateUIObject(path, group, false);
        if (made == null) return null;
        if (localPosition is { } position) made.Transform.LocalPosition = position;
        Straighten(made);
        var script = made.Get<LuaBehaviour>();
        return script == null ? null : script.GetLuaModule();
    }

    static DataList? uiPrefabPath => DataListManager.Inst.GetDataList("UIMapping");

    static string? MappedFolder(string name) => uiPrefabPath?.Get(name)?.GetString("path") is { Length: > 0 } folder ? folder : null;

    static T? CreatePanel<T>(string path) where T : Component
    {
        var made = OBJ.CreateUIObject(path, UiScenes.Root, false);
        if (made == null) return null;
        Straighten(made);
        var panel = made.Get<T>();
        // A panel of another kind: nobody could ever close this one.
        if (panel == null) Objects.DestroyNow(made);
        return panel;
    }

    static void Straighten(SceneObject made) => (made.Transform.LocalRotation, made.Transform.LocalScale) = (Quaternion.Identity, Vector3.One);
}
