/// <summary>
/// Which way GestureScaleTool last zoomed; ResetState returns it to None.
/// </summary>
public enum GestureScaleMode { None = 0, Up = 1, Down = 2 }
