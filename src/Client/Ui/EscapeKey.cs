/// <summary>What the key closes before it asks to leave the game: a field, an open list, the topmost panel.</summary>
public static class EscapeKey
{
    // Seconds in which a second press still means what the first one has closed.
    const float Habit = 0.5f;

    static float usedAt;

    static EscapeKey() => Statics.Reset(typeof(EscapeKey));

    /// <summary>Whether the interface has used the key in this frame, or a place is on its way: then there is nothing to take back.</summary>
    public static bool IsTaken() => PanelKeys.IsEscapeUsed || PanelKeys.Topmost().OrNull()?.panelKey == UIPanelName.PANEL_LOADING;

    /// <summary>For a frame in which the key went down.</summary>
    public static bool LeavesGame()
    {
        var isTaken = IsTaken();
        var isHabit = usedAt > 0 && Time.RealNow - usedAt < Habit;
        if (isTaken) usedAt = Time.RealNow;
        return !isTaken && !isHabit;
    }
}
