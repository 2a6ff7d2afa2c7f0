namespace Platform.Animation;

/// <summary>Calls the function with the text on a component of the animated object when the clip passes the time, in seconds.</summary>
public sealed record ClipEvent(float Time, string Function, string Text = "");
