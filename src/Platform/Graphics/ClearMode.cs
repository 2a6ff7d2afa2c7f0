namespace Platform.Graphics;

/// <summary>What a camera does before it draws. Nothing also keeps the depth, so that the cameras share one space.</summary>
public enum ClearMode : byte { Sky, Color, Depth, Nothing }
