/// <summary>
/// Holds the names of panels as constants, so that a misspelt one stops the build instead of
/// failing in the running game. Each value begins with "Panel_", also those of PING and IPAD_MASK,
/// whose own names lack the prefix.
/// </summary>
public static class UIPanelName
{
    public const string PANEL_NAME = "Panel_Name";
    public const string PANEL_LOGIN = "Panel_Login";
    public const string PANEL_LOADING = "Panel_Loading";
    public const string PANEL_JOYSTICK = "Panel_Joystick";
    public const string PING = "Panel_Ping";
    public const string PANEL_WAIT = "Panel_Wait";
    public const string PANEL_SELECT_CHARACTER = "Panel_SelectCharacter";
    public const string PANEL_ENTER_ZONE = "Panel_EnterZone";
    public const string PANEL_COLLECTION = "Panel_Collection";
    public const string PANEL_ITEMTIPS = "Panel_ItemTips";
    public const string PANEL_SKILLTIP = "Panel_SkillTip";
    public const string PANEL_QUIT = "Panel_Quit";
    public const string PANEL_PICK_DATE = "Panel_PickDate";
    public const string PANEL_PICK_PICTURE = "Panel_PickPicture";
    public const string IPAD_MASK = "Panel_IPadMask";
}
