/// <summary>What the key closes before it asks to leave the game: a field, an open list, the topmost panel.</summary>
public static class EscapeKey
{
    /// <summary>Whether the interface has used the key in this frame.</summary>
    public static bool IsTaken() => PanelKeys.IsEscapeUsed;
}
