/// <summary>The letter that unfolds; a tap hurries it to its end.</summary>
public class THLetter : Script
{
    public ClipPlayer? ani;

    ClipState? Unfolding => ani == null || ani.Clip == null ? null : ani[ani.Clip.Name];

    /// <summary>Still unfolding.</summary>
    public bool IsPlayer() => Unfolding is { } state && state.Time < state.Length;

    public void OnSpeedClick()
    {
        if (Unfolding is { } state) state.Time = state.Length;
    }

    protected override void OnCreate()
    {
        var effect = UI.AddEffect(Transform, "Eff_UI_xinjian");
        if (effect != null && effect.Transform.ChildCount > 0) ani = effect.Transform.Child(0).Object.Get<ClipPlayer>();
    }
}
