namespace EffectProfiler;

/// <summary>Shows how often the pixels of this view are painted over.</summary>
[Unbuilt]
public class EffectOverdrawTool : Script
{
    public bool isOverdrawMode;
}
