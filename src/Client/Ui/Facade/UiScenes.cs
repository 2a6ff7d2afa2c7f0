/// <summary>Prepares the interface at the start and tidies it up between scenes.</summary>
[Unbuilt]
static class UiScenes
{
    /// <summary>None before the start, or without an interface.</summary>
    public static Transform? Root { get; private set; }

    // The roots lie side by side, away from the world.
    public static void InitScene()
    {
        Root = Keep("UI Root", new(1000, 1000, -200));
        if (Root == null) EngineLog.Error("[ERROR] Can not find [UI Root]");
        else Keep("UGUIEventSystem", null);
        Keep("UIRoot_Overlay", new(2000, 1000, -200));
    }

    public static void OnEndScene(bool removeAllPanel) { }
    public static void OnRestartLogin() { }
    public static void ClearTitle() { }
    public static void ChangeMainUIPos(bool isShow, bool isBattle) { }

    static Transform? Keep(string name, Vector3? position)
    {
        var root = Objects.Find(name);
        if (root == null) return null;
        if (position is { } place) root.Transform.LocalPosition = place;
        Objects.KeepOverScenes(root);
        return root.Transform;
    }
}
