namespace Platform.Interface;

/// <summary>What an object hands down to its children while a canvas collects its graphics.</summary>
readonly record struct DrawContext(float Alpha, int Clip, byte Level, bool TakesHits, SoftMask? Soft = null, CanvasShift? Shift = null);
