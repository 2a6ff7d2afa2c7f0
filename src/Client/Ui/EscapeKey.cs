/// <summary>What the key closes before it asks to leave the game: a field, an open list, the topmost panel.</summary>
public static class EscapeKey
{
    /// <summary>Whether the interface has used the key in this frame, or a place is on its way: then there is nothing to take back.</summary>
    public static bool IsTaken() => PanelKeys.IsEscapeUsed || PanelKeys.Topmost().OrNull()?.panelKey == UIPanelName.PANEL_LOADING;
}
