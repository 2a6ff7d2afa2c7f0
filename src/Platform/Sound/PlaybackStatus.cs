namespace Platform.Sound;

/// <summary>Removed: nothing plays under this handle, be it over, stopped or never begun.</summary>
public enum PlaybackStatus { Removed, Playing, Paused }
