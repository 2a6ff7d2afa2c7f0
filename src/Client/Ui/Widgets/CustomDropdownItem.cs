/// <summary>An entry of a <see cref="CustomDropdown"/>, with a look for each state.</summary>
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

    public void SetSelectedCallback(LuaFunction? function) => onSelectedLuaFunc = function;
    public void SetUnselectedCallback(LuaFunction? function) => onUnselectedLuaFunc = function;
    [Unbuilt] public void OnSelect() { }
    [Unbuilt] public void OnUnselect() { }

    protected override void OnDestroy()
    {
        onSelectedLuaFunc?.Dispose();
        onUnselectedLuaFunc?.Dispose();
        onSelectedLuaFunc = onUnselectedLuaFunc = null;
    }
}
