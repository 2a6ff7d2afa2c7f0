using Platform.Core;
using Platform.Interface;

namespace Gallery.Basics;

/// <summary>Shows how long frames take, as a tool does: over everything, named anew in each of them.</summary>
sealed class FrameMeter : Script
{
    float longest, mean;

    protected override void OnTool(ToolPanel panel)
    {
        longest = float.Max(longest, Time.UnscaledDelta);
        mean += (Time.UnscaledDelta - mean) * .1f;
        panel.Label($"{mean * 1000:0} ms，最长 {longest * 1000:0} ms");
        if (panel.Button("重置", 90, 40)) longest = 0;
    }
}
