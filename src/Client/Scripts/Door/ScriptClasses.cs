/*
 * Builds the list of types that ScriptDoor.Register makes known to a script state. The arrays name
 * the classes by area; All joins them and adds the enumerations that reflection finds on their
 * public members. Register then groups the result by bare name, so a class added here that shares
 * its bare name with another costs both the extra short name. Nothing but the arrays is kept: each
 * reading of All works the list out anew.
 */
using System.Linq;
using Battle;
using CustomEventSystem;
using Formation;
using HotFix;
using Looks;
using RazAderureru;
using Resonance;

/// <summary>The classes that scripts may reach, with all their public members unless <see cref="ScriptDoor"/> says otherwise.</summary>
/// <remarks>Never let in here: whatever leads to types, files, processes, downloads or stored settings.</remarks>
static class ScriptClasses
{
    /// <summary>
    /// DataListManager can read files too, so ScriptDoor pairs it with DataListManagerFront, which
    /// puts a path through PlayerFolders.Check when no text comes with it.
    /// </summary>
    static readonly Type[] tables = [typeof(DataListManager), typeof(DataList), typeof(Data)];

    static readonly Type[] session = [typeof(NET), typeof(ServerManager), typeof(ServerItem)];

    static readonly Type[] battle = [typeof(BattleManager), typeof(PlayerSkillManager), typeof(BattleGuideManager)];

    static readonly Type[] actors =
    [
        typeof(BaseActor), typeof(Actor), typeof(PCActor), typeof(HeroActor), typeof(MonsterActor), typeof(NPCActor), typeof(GoodsActor),
        typeof(ActorInfo), typeof(PlayerInfo), typeof(BattleClientLib.HeroInfo), typeof(MonsterInfo), typeof(NPCInfo), typeof(GoodsInfo),
        typeof(Engine.BaseAnim), typeof(CharacterManager), typeof(VideoManager), typeof(PlayEmoticon), typeof(ActorPreview), typeof(ActorPreviewTool),
        typeof(ArenaActorPreviewTool), typeof(CardActorPreviewTool), typeof(SoulRingTool), typeof(BattleSoulDraw),
    ];

    /// <summary>
    /// AssetsUtil, CFG, SDKUtil, PhotoPickManager and PictureCutter touch files, settings or the
    /// login, and stand here only because ScriptDoor gives each a front, and hides textSignKey and
    /// Choose besides. Another class of that kind needs the same there before it is listed.
    /// </summary>
    static readonly Type[] application =
    [
        typeof(LoadingPhase), typeof(LoginPlayVideo), typeof(EventConst), typeof(EventManager), typeof(SoundManager), typeof(VideoPlayerManager),
        typeof(PlayVideoController), typeof(QualityManager), typeof(AssetsUtil), typeof(ResManager), typeof(SettingConfig), typeof(CFG),
        typeof(LocalizationUtil), typeof(TEXT), typeof(Words), typeof(COLOR), typeof(StringCompare), typeof(PLAYER), typeof(OBJ), typeof(INTERACTION),
        typeof(THLetter), typeof(GameUtil), typeof(KibUtil), typeof(SDKUtil), typeof(SDKUtil.InitFinishCB), typeof(PushManager), typeof(PushInfo), typeof(DateTime),
        typeof(PhotoPickManager), typeof(ClipboardUtil), typeof(PictureCutter), typeof(SGPlayerController),
    ];

    /// <summary>
    /// LuaEventListenerRef has its own entry because nested types come along by themselves only if
    /// they are enumerations, and scripts hold one from AddListener until they hand it to
    /// RemoveListener.
    /// </summary>
    static readonly Type[] scripts =
    [
        typeof(LuaConst), typeof(Panel_Lua), typeof(LuaBehaviour), typeof(UILuaInterface), typeof(LuaEventManager), typeof(LuaEventManager.LuaEventListenerRef), typeof(LuaNetUtil),
        typeof(LuaUIDelayComponent), typeof(LuaUtil), typeof(LuaStringUtil),
    ];

    static readonly Type[] panels =
    [
        typeof(IPanel), typeof(UIPanelName), typeof(UGUIRoot), typeof(UGUIOverlayRoot), typeof(UIDepth), typeof(UIAdapterUtil), typeof(UI),
        typeof(UGUITools), typeof(ComponentExtensions), typeof(NoDrawingRayCast), typeof(UnregularButtonWithCollider), typeof(UIEventListener),
        typeof(BaseImage), typeof(UIAnimationController), typeof(UIAnimationMode), typeof(ScrollRectDrag), typeof(UIScroller), typeof(UIScrollIndex),
        typeof(UIMultiScroller), typeof(UIMultiScrollIndex), typeof(ScrollSnapY), typeof(UIShake), typeof(GestureScaleTool), typeof(UITouchInArea),
        typeof(LimitEmojiInputField), typeof(TMPUTextLinkSelector), typeof(CustomDropdown), typeof(CustomDropdownItem), typeof(GuideMask),
        typeof(Stillness), typeof(CaricaturePlotAniController), typeof(CaricaturePlotClipAniController),
        typeof(KeyListener), typeof(InterfaceKeys), typeof(PanelKeys), typeof(GuideHelper), typeof(TowerAnim), typeof(TowerAnim.SpriteData), typeof(CircleImage),
        typeof(UIEffectMask), typeof(UIImageCustomMask), typeof(UIRichTextCustomMask),
    ];

    static readonly Type[] world =
    [
        typeof(CameraController), typeof(BaseCamera), typeof(MainCameraController), typeof(BattleCameraController), typeof(BattleCameraType),
        typeof(MapManager), typeof(TouchMiniMap), typeof(MapPicture),
        typeof(MiniMapInfo), typeof(WorshipShowData), typeof(FormationController), typeof(ResonanceController), typeof(SceneEffectManager),
        typeof(SceneLightController),
    ];

    /// <summary>
    /// Open generic types get "Of" in place of the mark in their runtime name: Signal&lt;&gt;
    /// becomes "SignalOf", so it doesn't clash with the plain Signal.
    /// </summary>
    static readonly Type[] engine =
    [
        typeof(EngineObject), typeof(SceneObject), typeof(Objects), typeof(Component), typeof(Transform), typeof(RectTransform), typeof(Time),
        typeof(Canvas), typeof(CanvasGroup), typeof(Graphic), typeof(Image), typeof(RawImage), typeof(TextGraphic), typeof(Label), typeof(RichLabel),
        typeof(RectMask), typeof(Mask), typeof(Selectable), typeof(Button), typeof(Toggle), typeof(ToggleGroup), typeof(Slider), typeof(Scrollbar),
        typeof(Dropdown), typeof(InputField), typeof(ScrollView), typeof(LayoutGroup), typeof(LineLayout), typeof(RowLayout), typeof(ColumnLayout),
        typeof(GridLayout), typeof(LayoutElement), typeof(ContentFitter), typeof(Sprite), typeof(Texture), typeof(Camera), typeof(AnimController),
        typeof(ClipPlayer), typeof(FilmPlayer), typeof(PointerEvent), typeof(Signal), typeof(Signal<>), typeof(Tween), typeof(ValueTween<>),
        typeof(Sequence), typeof(Shake), typeof(PathTween), typeof(TransformTweens), typeof(InterfaceTweens), typeof(Ease), typeof(Rect), typeof(Color),
        typeof(Color32), typeof(Palette), typeof(Vector2), typeof(Vector3), typeof(Vec2), typeof(Quaternion),
    ];

    // Numbers of tables and messages.
    static readonly Type[] vocabulary =
    [
        typeof(ConsumableType), typeof(CounterType), typeof(CurrenciesType), typeof(DungeonResult), typeof(ErrorCode), typeof(FindPathType), typeof(MainType),
        typeof(RewardType), typeof(SkillType), typeof(SoulRingAbsorbState), typeof(TaskTipState), typeof(TaskType), typeof(PlayerAutoAttack.AutoAttackMode),
    ];

    /// <summary>With the enumerations that their members use.</summary>
    public static IEnumerable<Type> All
    {
        get
        {
            // An array that isn't spread here has no effect: its classes stay unknown to scripts.
            Type[] classes = [.. tables, .. session, .. battle, .. actors, .. application, .. scripts, .. panels, .. world, .. engine, .. vocabulary];
            // Many classes use the same enumeration, and some may be listed by hand as well.
            // Without Distinct such a type would be in its name group twice, and Register, which
            // wants a count of 1, would deny it the bare name.
            return classes.Concat(classes.SelectMany(Enumerations)).Distinct();
        }
    }

    /// <summary>
    /// Looks at public properties, fields, method parameters and nested types, one step deep. An
    /// enumeration that occurs only as a method's return type, as nullable, in an array or as an
    /// out parameter isn't found and must be listed by hand. Those of the System namespaces are
    /// dropped: DateTime doesn't bring in DayOfWeek. One without a namespace stays, since null
    /// differs from true.
    /// </summary>
    static IEnumerable<Type> Enumerations(Type type) => type.GetProperties().Select(p => p.PropertyType)
        .Concat(type.GetFields().Select(f => f.FieldType))
        .Concat(type.GetMethods().SelectMany(m => m.GetParameters()).Select(p => p.ParameterType))
        .Concat(type.GetNestedTypes())
        .Where(t => t.IsEnum && t.Namespace?.StartsWith("System") != true);
}
