/// <summary>Lets an effect play on while the game rests.</summary>
public class EffectUnscaleTimeUtil : Script
{
    [Unbuilt] public void SetUnscaleTime(bool useUnscaledTime) { }
}
