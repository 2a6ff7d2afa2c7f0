using Platform.Maths;

namespace Platform.Text;

/// <summary>A stretch of text that looks the same throughout, or one picture in the line.</summary>
/// <param name="Start">First character in the source text, tags included in the count.</param>
/// <param name="Color">Null takes the text's own colour.</param>
/// <param name="Link">Index of the link it belongs to, or -1.</param>
/// <param name="Picture">Name of the inline picture, or its number in the sheet.</param>
readonly record struct TextRun(int Start, int Length, Color32? Color, int Link, string? Picture = null);
