/// <summary>Builds panels, widgets and list items from their templates.</summary>
[Unbuilt]
static class UiTemplates
{
    public static T? GetPanel<T>(string panelName) where T : Component => null;
    /// <summary>Of a template: in the folder that "UIMapping" names, else in the given one.</summary>
    public static string GetPath(string folder, string name) => folder + name;
    /// <returns>The module of the object's script.</returns>
    public static LuaTable? CreateLuaObject(string path, Transform group, Vector3? localPosition) => null;
}
