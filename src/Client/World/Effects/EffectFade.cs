/// <summary>Fades a whole effect.</summary>
public class EffectFade : Script
{
    public bool useUnscaledTime;

    [Unbuilt] public void SetEffectOpacity(float opacity) { }
    public void FadeTo(float duration, float destOpacity) => FadeTo(0, duration, destOpacity);
    [Unbuilt] public void FadeTo(float delay, float duration, float destOpacity) { }
}
