/*
 * Makes the panel for UIManager and gives it the name as its key. The joystick has a class of its
 * own; if that yields nothing, it too is built as Panel_Lua.
 */
namespace Engine;

/// <summary>Builds the panel that a name stands for.</summary>
public static class UIFactory
{
    public static IPanel? GetPanel(string? panelName)
    {
        if (string.IsNullOrEmpty(panelName)) return null;
        IPanel? panel = panelName == UIPanelName.PANEL_JOYSTICK ? UI.GetPanel<Panel_Joystick>() : null;
        if (panel == null) panel = UI.GetPanel<Panel_Lua>(panelName);
        if (panel != null) panel.SetPanelKey(panelName);
        return panel;
    }

    /// <summary>
    /// Sets no key, unlike GetPanel; IPanel reports its destruction to UIManager only under a key.
    /// </summary>
    public static IPanel? GetLuaPanel(string panelName) => UI.GetPanel<Panel_Lua>(panelName);
}
