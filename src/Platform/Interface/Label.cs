namespace Platform.Interface;

/// <summary>A plain text.</summary>
public sealed class Label : TextGraphic;
