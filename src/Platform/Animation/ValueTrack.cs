namespace Platform.Animation;

/// <summary>A number of a component that follows a curve, as "CanvasGroup.Alpha", "RectTransform.AnchoredPosition.X" or "Object.Active".</summary>
/// <param name="Path">From the animated object; empty for that one itself.</param>
sealed record ValueTrack(string Path, string Member, Curve Curve);
