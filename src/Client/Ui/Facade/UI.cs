/*
 * Gives scripts and the client one place to reach the interface, passing each call on to a
 * specialised class: UiScenes for roots and scene changes, UiElements for named parts, UiTemplates
 * for panels and Lua objects, UiPictures for images, UiEffects for effects. It holds almost no
 * logic of its own, so a change in behaviour belongs in those classes, while the signatures here
 * are what callers depend on. Waiting is shown and ended through events. InitScene has to run
 * before GetRoot can return anything.
 */
using CustomEventSystem;

/// <summary>The everyday work with the interface, for scripts and the client. The work is done by the classes beside it.</summary>
public static class UI
{
    /// <summary>Far away, for scripts that hide something.</summary>
    public static Vector3 hidePosition = new(0, 10000, 0);
    /// <summary>Kept for scripts.</summary>
    public static IPanel? curDungeonResPanel;

    static UI() => Statics.Reset(typeof(UI));

    /// <summary>
    /// Null until InitScene has found the object "UI Root".
    /// </summary>
    public static Transform? GetRoot() => UiScenes.Root;
    public static void InitScene() => UiScenes.InitScene();
    /// <summary>
    /// The counterpart, CheckLoadingAutoHide, is called inside UiScenes.OnEndScene.
    /// </summary>
    public static void OnStartScene() => UIManager.Inst.CheckLoadingAutoShow();
    /// <param name="removeAllPanel">Also the panels that would outlive the scene.</param>
    public static void OnEndScene(bool removeAllPanel) => UiScenes.OnEndScene(removeAllPanel);
    /// <summary>
    /// Destroys what hangs under the main interface, the announcements and the messages, in both
    /// roots; the nodes themselves stay.
    /// </summary>
    public static void OnRestartLogin() => UiScenes.OnRestartLogin();
    /// <summary>
    /// Destroys the titles at once, so a caller must not go on using one it still holds.
    /// </summary>
    public static void ClearTitle() => UiScenes.ClearTitle();
    /// <summary>Moves the main interface and the titles out of sight or back.</summary>
    /// <param name="isBattle">Also numbers, marks and messages.</param>
    public static void ChangeMainUIPos(bool isShow, bool isBattle) => UiScenes.ChangeMainUIPos(isShow, isBattle);
    /// <summary>Texts draw their pictures from the currencies.</summary>
    public static void InitTMPDefaultAssets() => UiTexts.InitDefaults();

    // By the second piece of their names: "Text_Title_1" is found under "Title".
    public static Dictionary<string, Image> GetImageElement(Transform root) => UiElements.Collect<Image>(root);
    /// <summary>
    /// Inactive objects are searched too. A name without an underscore has no second piece and is
    /// left out; if two share a key, the later one replaces the earlier.
    /// </summary>
    public static Dictionary<string, NoDrawingRayCast> GetNoDrawElement(Transform root) => UiElements.Collect<NoDrawingRayCast>(root);
    public static Dictionary<string, Label> GetTextElement(Transform root) => UiElements.Collect<Label>(root);
    public static Dictionary<string, Button> GetButtonElement(Transform root) => UiElements.Collect<Button>(root);
    public static Dictionary<string, RichLabel> GetTmpTextElement(Transform root) => UiElements.Collect<RichLabel>(root);
    /// <summary>
    /// Finds objects by their GuideTargetObj but returns their RectTransform, under the same naming
    /// rule as the element methods above.
    /// </summary>
    public static Dictionary<string, RectTransform> GetGuideTargetElement(Transform root) => UiElements.GuideTargets(root);
    public static Dictionary<string, RectTransform> GetGuideRectTransform(Transform root) => UiElements.GuideTargets(root);

    /// <param name="panelName">Empty: the name of the type.</param>
    public static T? GetPanel<T>(string panelName = "") where T : Component => UiTemplates.GetPanel<T>(panelName);
    public static string GetPath(string rootPath, string name) => UiTemplates.GetPath(rootPath, name);
    /// <summary>
    /// Passes null as the position, which keeps "none given" apart from a position of zero.
    /// </summary>
    public static LuaTable? CreateLuaBehaviourObj(string path, Transform group) => UiTemplates.CreateLuaObject(path, group, null);
    public static LuaTable? CreateLuaBehaviourObj(string path, Transform group, Vector3 localPosition) => UiTemplates.CreateLuaObject(path, group, localPosition);
    /// <summary>
    /// The name is resolved below "UI/Widget/" first; from there it is the same as creating by
    /// path.
    /// </summary>
    public static LuaTable? CreateLuaWidget(string name, Transform group) => CreateLuaBehaviourObj(GetPath("UI/Widget/", name), group);
    public static LuaTable? CreateLuaWidget(string name, Transform group, Vector3 localPosition) => CreateLuaBehaviourObj(GetPath("UI/Widget/", name), group, localPosition);
    public static LuaTable? CreateLuaListItem(string name, Transform group) => CreateLuaBehaviourObj(GetPath("UI/ListItem/", name), group);
    public static LuaTable? CreateLuaListItem(string name, Transform group, Vector3 localPosition) => CreateLuaBehaviourObj(GetPath("UI/ListItem/", name), group, localPosition);

    public static string WordWrap(string text, int width) => TextWrap.WordWrap(text, width);
    public static int BreakLine(string text, int pos, int max) => TextWrap.BreakLine(text, pos, max);

    /// <summary>
    /// If the atlas is not found, an error is logged and the image keeps what it shows.
    /// </summary>
    public static void UpdateSpriteImage(Image image, string atlasName, string spriteName) => UiPictures.SetSprite(image, atlasName, spriteName);
    public static void UpdateSpriteImage(CircleImage image, string atlasName, string spriteName) => UiPictures.SetSprite(image, atlasName, spriteName);
    /// <summary>
    /// Replaces only the pressed sprite; the button's other state sprites stay.
    /// </summary>
    public static void UpdateSpriteStatePressed(Button button, string atlasName, string spriteName) => UiPictures.SetPressedSprite(button, atlasName, spriteName);
    /// <summary>
    /// Also drops an asynchronous texture that the image is still waiting for, so it cannot cover
    /// the sprite later.
    /// </summary>
    public static void UpdateRawImageImage(RawImage image, string atlasName, string spriteName) => UiPictures.SetTexture(image, atlasName, spriteName);
    public static void UpdateRawImageImage(RawImage image, string imagePath) => UiPictures.LoadTexture(image, imagePath);
    /// <summary>
    /// Returns before the texture is there. If the image is asked for another one meanwhile, the
    /// earlier answer is ignored.
    /// </summary>
    public static void UpdateRawImageTextureAsync(RawImage? image, string imagePath) => UiPictures.LoadTextureAsync(image, imagePath);

    /// <summary>
    /// Null if the table "UIEffect" has no such row or the object cannot be created; both are
    /// logged.
    /// </summary>
    public static SceneObject? AddEffect(Transform t, string effectName) => UiEffects.Add(t, effectName);
    public static SceneObject? AddEffect(Transform t, string effectName, Vector3 pos) => UiEffects.Add(t, effectName, pos);
    /// <summary>
    /// The effect is created either way and placed at the origin of t; with isOpen false it is
    /// merely inactive until someone turns it on.
    /// </summary>
    public static SceneObject? AddEffect(Transform t, string effectName, bool isOpen) => UiEffects.Add(t, effectName, isOpen);
    /// <summary>Plays on while the game is paused.</summary>
    public static SceneObject? AddEffectUnscaleTime(Transform t, string effectName) => UiEffects.AddUnscaled(t, effectName);
    /// <summary>On a character's model inside a panel.</summary>
    public static SceneObject? AddCharacterEffect(Transform t, string effectName) => UiEffects.AddToCharacter(t, effectName);

    /// <param name="time">Seconds.</param>
    public static void Wait(float time) => EventManager.Dispatch(EventConst.OPEN_UI, new UIParams(UIPanelName.PANEL_WAIT, time));
    /// <summary>
    /// Takes the bare panel name, while opening needs UIParams to carry the seconds.
    /// </summary>
    public static void CloseWait() => EventManager.Dispatch(EventConst.CLOSE_UI, UIPanelName.PANEL_WAIT);

    public static void RefershLayout(RectTransform rect) => CanvasUpdates.RebuildNow(rect);
    public static bool CheckIdleMode() => false;
}
