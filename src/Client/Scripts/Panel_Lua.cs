using CustomEventSystem;
using RazAderureru;

/// <summary>A panel whose behaviour is a script module: each hook calls the module's function of the same name.</summary>
public class Panel_Lua : IPanel
{
    /// <summary>Folder of the module, unless "UIMapping" names another.</summary>
    public string luaFilePath = "UI/Panel/";
    /// <summary>Name of the module; without one all hooks are silent.</summary>
    public string? panelName;
    public bool isLuaClass = true;
    public bool returnLuaTable = true;
    public UIAnimationMode animationMode = UIAnimationMode.None;
    /// <summary>The background that keeps its size while the panel grows.</summary>
    public string maskName = "";

    readonly Dictionary<SceneObject, LuaFunction> buttons = [];
    readonly List<LuaFunction> answers = [];
    bool isInitLua, hasFailed, hasTold;
    LuaBridge? m_luaBridge;

    public LuaBridge? luaBridge => m_luaBridge;

    /// <summary>Sets the module up if that hasn't happened yet.</summary>
    public LuaTable? GetLuaModule()
    {
        InitLuaModule();
        return m_luaBridge?.LuaModule;
    }

    // A failure costs this panel only: its buttons would be dead, so the player never gets to see it.
    void InitLuaModule()
    {
        if (isInitLua) return;
        isInitLua = true;
        if (panelName == null) return;
        try
        {
            m_luaBridge = LuaModules.Open(ref luaFilePath, panelName, isLuaClass, returnLuaTable);
        }
        catch (Exception e) when (e is ScriptException or ScriptArgumentException)
        {
            hasFailed = true;
            EngineLog.Error($"{panelName}: {(e is ScriptException ? e : e.Message)}");
        }
    }

    protected override void OnAwake()
    {
        InitLuaModule();
        if (isIPadMask && UIManager.Inst.isOpenIpadMask) FitToTablet();
        m_luaBridge?.Call("OnAwake", Object, this);
    }

    protected override void OnStart() => m_luaBridge?.Call("OnStart");
    protected override void OnUpdate() => m_luaBridge?.Call("OnUpdate");
    protected override void OnSetDepth() => m_luaBridge?.Call("OnSetDepth");
    public override void OnLoadingAutoHide() => m_luaBridge?.Call("OnLoadingAutoHide");
    public override void OnLoadingAutoShow() => m_luaBridge?.Call("OnLoadingAutoShow");
    public override void OnLoadingAutoRefresh() => m_luaBridge?.Call("OnLoadingAutoRefresh");

    protected override void OnOpen(object? param)
    {
        if (hasFailed) Refuse();
        if (m_luaBridge == null) return;
        m_luaBridge.Call("OnOpen", param);
        if (animationMode != UIAnimationMode.None) UIAnimationController.OpenUI(animationMode, Object, maskName);
    }

    protected override void OnClose()
    {
        if (m_luaBridge == null) return;
        m_luaBridge.Call("OnClose");
        if (animationMode != UIAnimationMode.None) UIAnimationController.CloseUI(animationMode, Object, maskName);
    }

    public override void CloseAll()
    {
        if (m_luaBridge == null) return;
        base.CloseAll();
        m_luaBridge.Call("CloseAll");
    }

    protected override void OnDestroy()
    {
        ClearClick();
        try
        {
            m_luaBridge?.Call("OnDestroy");
        }
        finally
        {
            // Else function, module and controls keep each other, and neither side's collector sees the whole ring.
            foreach (var function in answers) LuaManager.Release(function);
            m_luaBridge?.Dispose();
            base.OnDestroy();
        }
    }

    /// <summary>The click calls the function with the module and the object; it replaces an earlier one.</summary>
    public UIEventListener? AddClick(SceneObject? go, LuaFunction? luafunc, string? soundName = "")
    {
        if (go == null || luafunc == null) return null;
        Forget(go);
        buttons[go] = luafunc;
        var listener = UIEventListener.GetButton(go);
        listener.onClick = clicked =>
        {
            if (!luafunc.IsAlive) return;
            if (soundName != "") SoundManager.Inst.PlayCue(soundName);
            luafunc.Call(m_luaBridge?.LuaModule, clicked);
        };
        return listener;
    }

    public UIEventListener? AddClick(Button? button, LuaFunction? luafunc, string? soundName = "") => AddClick(ObjectOf(button), luafunc, soundName);
    public UIEventListener? AddClick(Image? image, LuaFunction? luafunc, string? soundName = "") => AddClick(ObjectOf(image), luafunc, soundName);
    public UIEventListener? AddClick(Label? text, LuaFunction? luafunc, string? soundName = "") => AddClick(ObjectOf(text), luafunc, soundName);
    public UIEventListener? AddClick(NoDrawingRayCast? area, LuaFunction? luafunc, string? soundName = "") => AddClick(ObjectOf(area), luafunc, soundName);
    /// <param name="name">Path below the panel.</param>
    public UIEventListener? AddClick(string? name, LuaFunction? luafunc, string? soundName = "") =>
        name == null ? null : AddClick(ObjectOf(Transform.Find(name)), luafunc, soundName);

    public void RemoveClick(SceneObject? go)
    {
        if (go == null) return;
        Forget(go);
        // At once: until the frame's end a new click would be bound to the doomed listener.
        Objects.DestroyNow(go.Get<UIEventListener>());
    }

    public void RemoveClick(Button? button) => RemoveClick(ObjectOf(button));
    public void RemoveClick(Label? text) => RemoveClick(ObjectOf(text));
    public void RemoveClick(Image? image) => RemoveClick(ObjectOf(image));
    public void RemoveClick(NoDrawingRayCast? area) => RemoveClick(ObjectOf(area));

    public void ClearClick()
    {
        foreach (var function in buttons.Values) LuaManager.Release(function);
        buttons.Clear();
    }

    /// <summary>Replaces all earlier listeners.</summary>
    public void OnToggleValueChange(Toggle? toggle, LuaFunction? luafunc)
    {
        if (toggle == null) return;
        toggle.OnChanged.Clear();
        Bind(toggle.OnChanged, toggle, luafunc);
    }

    /// <summary>Replaces all earlier listeners.</summary>
    public void OnDropDownChange(Dropdown? dList, LuaFunction? luafunc)
    {
        if (dList == null) return;
        dList.OnChanged.Clear();
        Bind(dList.OnChanged, dList, luafunc);
    }

    /// <summary>Earlier listeners stay.</summary>
    public void OnInputFieldEndEdit(InputField? inputField, LuaFunction? luafunc)
    {
        if (inputField != null) Bind(inputField.OnEndEdit, inputField, luafunc);
    }

    /// <summary>Earlier listeners stay.</summary>
    public void OnSliderChange(Slider? dList, LuaFunction? luafunc)
    {
        if (dList != null) Bind(dList.OnChanged, dList, luafunc);
    }

    /// <param name="str">Options joined by "|"; they follow the present ones.</param>
    public void InitDropdownOptions(Dropdown? dList, string? str)
    {
        if (dList != null && !string.IsNullOrEmpty(str)) dList.AddOptions(str.Split('|'));
    }

    void Bind<TControl, T>(Signal<T> signal, TControl control, LuaFunction? luafunc)
    {
        if (luafunc == null) return;
        answers.Add(luafunc);
        signal.Add(value =>
        {
            if (luafunc.IsAlive) luafunc.Call(m_luaBridge?.LuaModule, control, value);
        });
    }

    void Forget(SceneObject go)
    {
        if (buttons.Remove(go, out var function)) LuaManager.Release(function);
    }

    void Refuse()
    {
        if (!hasTold) EventManager.Dispatch(EventConst.FLOATING_TIPS, "panel_failed");
        hasTold = true;
        SetVisible(false);
    }

    void FitToTablet()
    {
        var rect = (RectTransform)Transform;
        (rect.AnchorMin, rect.AnchorMax) = (new(0, 0.5f), new(1, 0.5f));
        rect.SizeDelta = rect.SizeDelta with { Y = 1080 };
    }

    static SceneObject? ObjectOf(Component? part) => part == null ? null : part.Object;
}
