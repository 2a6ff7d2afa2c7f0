/// <summary>An entry of a <see cref="CustomDropdown"/>, with a look for each state: its children "Selected" and "UnSelected".</summary>
public class CustomDropdownItem : Script
{
    /// <summary>In the list; -1 outside.</summary>
    [NotStored] public int index = -1;
    /// <summary>Takes the clicks.</summary>
    public SceneObject? raycastObject;
    /// <summary>Off: the list leaves it out.</summary>
    public bool isActiveItem = true;
    /// <summary>Gets the index and whether it was clicked.</summary>
    public Action<int, bool>? onOptionSelected;

    LuaFunction? onSelectedLuaFunc;
    LuaFunction? onUnselectedLuaFunc;
    SceneObject? selectedNode, unselectedNode;
    bool isSelected;

    public void SetSelectedCallback(LuaFunction? function) => onSelectedLuaFunc = function;
    public void SetUnselectedCallback(LuaFunction? function) => onUnselectedLuaFunc = function;
    public void OnSelect() => Change(true, onSelectedLuaFunc);
    public void OnUnselect() => Change(false, onUnselectedLuaFunc);

    protected override void OnCreate()
    {
        if (raycastObject == null)
        {
            EngineLog.Error($"[CustomDropdownItem] '{Name}' raycastObject is null");
            return;
        }
        UIEventListener.GetButton(raycastObject).onClick = _ => onOptionSelected?.Invoke(index, true);
        InitChildNode();
    }

    protected override void OnDestroy() => DropCallbacks();

    /// <summary>Gives the scripts' functions back.</summary>
    internal void DropCallbacks()
    {
        onSelectedLuaFunc?.Dispose();
        onUnselectedLuaFunc?.Dispose();
        onSelectedLuaFunc = onUnselectedLuaFunc = null;
    }

    void InitChildNode()
    {
        selectedNode = Transform.Find("Selected").OrNull()?.Object;
        unselectedNode = Transform.Find("UnSelected").OrNull()?.Object;
        ShowState();
    }

    // Before the list was first opened there is nothing to show, and nobody to tell.
    void Change(bool selected, LuaFunction? tell)
    {
        isSelected = selected;
        if (selectedNode == null || unselectedNode == null) return;
        ShowState();
        tell?.Call();
    }

    void ShowState()
    {
        if (selectedNode != null) selectedNode.SetActive(isSelected);
        if (unselectedNode != null) unselectedNode.SetActive(!isSelected);
    }
}
