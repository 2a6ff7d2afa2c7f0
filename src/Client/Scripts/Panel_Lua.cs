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

    bool isInitLua;
    LuaBridge? m_luaBridge;

    public LuaBridge? luaBridge => m_luaBridge;

    /// <summary>Sets the module up if that hasn't happened yet.</summary>
    public LuaTable? GetLuaModule()
    {
        if (!isInitLua) InitLuaModule();
        return m_luaBridge?.LuaModule;
    }

    [Unbuilt]
    void InitLuaModule()
    {
        isInitLua = true;
        m_luaBridge = null;
    }

    [Unbuilt] protected override void OnAwake() { }
    [Unbuilt] protected override void OnStart() { }
    [Unbuilt] protected override void OnOpen(object? param) { }
    [Unbuilt] protected override void OnClose() { }
    [Unbuilt] protected override void OnUpdate() { }
    [Unbuilt] protected override void OnSetDepth() { }
    [Unbuilt] public override void CloseAll() { }
    [Unbuilt] public override void OnLoadingAutoHide() { }
    [Unbuilt] public override void OnLoadingAutoShow() { }
    [Unbuilt] public override void OnLoadingAutoRefresh() { }

    /// <summary>The click calls the function with the module and the object; it replaces an earlier one.</summary>
    [Unbuilt] public UIEventListener? AddClick(SceneObject? go, LuaFunction? luafunc, string? soundName = "") => null;
    public UIEventListener? AddClick(Button? button, LuaFunction? luafunc, string? soundName = "") => AddClick(ObjectOf(button), luafunc, soundName);
    public UIEventListener? AddClick(Image? image, LuaFunction? luafunc, string? soundName = "") => AddClick(ObjectOf(image), luafunc, soundName);
    public UIEventListener? AddClick(Label? text, LuaFunction? luafunc, string? soundName = "") => AddClick(ObjectOf(text), luafunc, soundName);
    public UIEventListener? AddClick(NoDrawingRayCast? area, LuaFunction? luafunc, string? soundName = "") => AddClick(ObjectOf(area), luafunc, soundName);
    /// <param name="name">Path below the panel.</param>
    [Unbuilt] public UIEventListener? AddClick(string? name, LuaFunction? luafunc, string? soundName = "") => null;

    [Unbuilt] public void RemoveClick(SceneObject? go) { }
    public void RemoveClick(Button? button) => RemoveClick(ObjectOf(button));
    public void RemoveClick(Label? text) => RemoveClick(ObjectOf(text));
    public void RemoveClick(Image? image) => RemoveClick(ObjectOf(image));
    public void RemoveClick(NoDrawingRayCast? area) => RemoveClick(ObjectOf(area));
    [Unbuilt] public void ClearClick() { }

    /// <summary>Replaces all earlier listeners.</summary>
    [Unbuilt] public void OnToggleValueChange(Toggle? toggle, LuaFunction? luafunc) { }
    /// <summary>Replaces all earlier listeners.</summary>
    [Unbuilt] public void OnDropDownChange(Dropdown? dList, LuaFunction? luafunc) { }
    /// <summary>Earlier listeners stay.</summary>
    [Unbuilt] public void OnInputFieldEndEdit(InputField? inputField, LuaFunction? luafunc) { }
    /// <summary>Earlier listeners stay.</summary>
    [Unbuilt] public void OnSliderChange(Slider? dList, LuaFunction? luafunc) { }

    /// <param name="str">Options joined by "|"; they follow the present ones.</param>
    [Unbuilt] public void InitDropdownOptions(Dropdown? dList, string? str) { }

    static SceneObject? ObjectOf(Component? part) => part == null ? null : part.Object;
}
