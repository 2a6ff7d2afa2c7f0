namespace EffectProfiler;

/// <summary>Counts how often each pixel is painted in a frame; there is one, made when first asked for.</summary>
[Unbuilt]
public class OverdrawMeter : Singleton<OverdrawMeter>
{
    public float MaxOverdraw => 0;
    public float AccumulatedAverageOverdraw => 0;

    public void StartMeasuring() { }
    public void ResetSampling() { }
    public void ResetExtremes() { }
}
