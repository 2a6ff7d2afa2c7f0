/// <summary>A list that opens above all else and closes with a click beside it. Its entries stand in the template.</summary>
public class CustomDropdown : Script
{
    /// <summary>A click on an entry closes the list.</summary>
    public bool isSelectAndHide = true;
    public SceneObject? dropdownPanel;
    /// <summary>Opens and closes with a short move.</summary>
    public bool IsUIAnimation;
    /// <summary>Gets the index of the chosen entry.</summary>
    public Action<int>? onValueChanged;
    public Action? onHide;

    [Unbuilt] public void ChangeVisible() { }
    /// <summary>Collects the entries again.</summary>
    [Unbuilt] public void UpdateDropdownOption() { }
    [Unbuilt] public void ResetCurSelect() { }
    [Unbuilt] public void SetCurSelected(int index) { }
    [Unbuilt] public void SetVisible(bool isVisible, bool isClick) { }
    [Unbuilt] public void OnOptionSelected(int index, bool isClick) { }
    [Unbuilt] public void SetItemActive(bool state) { }
    [Unbuilt] public void OnSetDepth(int order) { }
}
