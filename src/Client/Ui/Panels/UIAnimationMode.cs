/// <summary>
/// With None, IPanel deactivates a closing panel at once.
/// </summary>
public enum UIAnimationMode { None = 0, PanelScale = 1 }
