using System.Collections.Generic;
using Platform.Devices;

namespace Platform.Core;

/// <summary>An error that may come in every frame: the same line is written once a second at most.</summary>
public static class RepeatedError
{
    // When each line was last written, in real seconds.
    static readonly Dictionary<string, float> written = [];

    static RepeatedError() => FrameLoop.Resetting += written.Clear;

    public static void Report(string text)
    {
        if (written.TryGetValue(text, out var last) && Time.RealNow - last is >= 0 and < 1) return;
        if (written.Count == 100) written.Clear();
        written[text] = Time.RealNow;
        EngineLog.Error(text);
    }
}
