public enum BattleCameraType
{
    /// <summary>Follows behind the character.</summary>
    FREE_CAMERA = 0,
    /// <summary>Keeps its place beside the heroes.</summary>
    FIXED_CAMERA = 1,
}
