/// <summary>Prepares the interface at the start and tidies it up between scenes.</summary>
[Unbuilt]
static class UiScenes
{
    /// <summary>None before the start, or without an interface.</summary>
    public static Transform? Root { get; private set; }

    public static void InitScene() => Root = Objects.Find("UI Root").OrNull()?.Transform;
    public static void OnEndScene(bool removeAllPanel) { }
    public static void OnRestartLogin() { }
    public static void ClearTitle() { }
    public static void ChangeMainUIPos(bool isShow, bool isBattle) { }
}
