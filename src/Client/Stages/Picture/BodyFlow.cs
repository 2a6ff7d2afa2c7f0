using Looks;

/// <summary>Leads values of an actor's body along one of his clips, so that he comes out of wet ink or out of nothing.</summary>
public class BodyFlow : Script
{
    static readonly PropertyBlock block = new();
    static readonly int opacity = ShaderProperty.Id("_EffectOpacity");

    public string clip = "";
    /// <summary>Over the seconds of the clip; whatever else is played has the last ones.</summary>
    public List<FlowValue> Values = [];
    /// <summary>Begins with the clip.</summary>
    public SceneObject? scenery;

    readonly List<SkinnedRenderer> bodies = [];
    BaseActor? actor;
    int[] ids = [];
    float written = float.PositiveInfinity;

    protected override void OnCreate()
    {
        actor = Object.Get<BaseActor>();
        ids = [.. Values.ConvertAll(static v => ShaderProperty.Id(v.Name))];
    }

    // After the animations: who has begun in this frame isn't seen as he was before.
    protected override void OnLateUpdate()
    {
        if (actor == null || actor.mObject == null || actor.mAnimator == null) return;
        var seconds = actor.mAnimator.Current is { } state && state.Name == clip ? state.Time : float.PositiveInfinity;
        if (seconds == written) return;
        if (seconds < written) Begin(actor.mObject);
        written = seconds;
        foreach (var body in bodies)
        {
            if (body == null) continue;
            body.GetBlock(block);
            var seen = true;
            for (var i = 0; i < ids.Length; i++)
            {
                var value = Values[i].Over.Evaluate(seconds);
                block.Set(ids[i], value);
                seen &= ids[i] != opacity || value > 0;
            }
            body.SetBlock(block);
            // Clear as glass it would still cover what is behind it.
            body.Enabled = seen;
        }
    }

    void Begin(SceneObject body)
    {
        bodies.Clear();
        body.AllInChildren(bodies, true);
        if (scenery == null) return;
        scenery.SetActive(false);
        scenery.SetActive(true);
    }
}
