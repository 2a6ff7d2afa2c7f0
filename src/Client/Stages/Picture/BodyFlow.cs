using Looks;

/// <summary>Leads values of a previewed hero's body, or of his soul's, along one of his clips: out of wet ink, out of nothing.</summary>
public class BodyFlow : Script
{
    const float AtRest = float.PositiveInfinity;

    static readonly PropertyBlock block = new();
    static readonly int opacity = ShaderProperty.Id("_EffectOpacity");

    public string clip = "";
    /// <summary>Over the seconds of the clip; with all others he has the last ones.</summary>
    public List<FlowValue> Values = [];
    /// <summary>Begins with the clip.</summary>
    public SceneObject? scenery;

    readonly List<Renderer> body = [];
    BaseActor? actor;
    ActorPreview? hero;
    int[] ids = [];
    float written = AtRest;

    protected override void OnCreate()
    {
        (actor, hero) = (Object.Get<BaseActor>(), Object.GetInParents<ActorPreview>());
        ids = [.. Values.ConvertAll(static v => ShaderProperty.Id(v.Name))];
    }

    // After the animations: who has begun in this frame isn't seen as he was before.
    protected override void OnLateUpdate()
    {
        if (actor == null || actor.mObject == null || hero == null) return;
        var seconds = hero.mAnimator.OrNull()?.Current is { } state && state.Name == clip ? state.Time : AtRest;
        if (seconds == written) return;
        if (seconds < written) Begin(actor.mObject);
        written = seconds;
        foreach (var part in body)
            if (part != null) Write(part, seconds);
    }

    void Begin(SceneObject figure)
    {
        body.Clear();
        figure.AllInChildren(body, true);
        // Effects go on to others.
        body.RemoveAll(static part => part.Object.GetInParents<RecycleObjectComponent>() != null);
        if (scenery == null) return;
        scenery.SetActive(false);
        scenery.SetActive(true);
    }

    void Write(Renderer part, float seconds)
    {
        var seen = true;
        part.GetBlock(block);
        for (var i = 0; i < ids.Length; i++)
        {
            var value = Values[i].Over.Evaluate(seconds);
            block.Set(ids[i], value);
            seen &= ids[i] != opacity || value > 0;
        }
        part.SetBlock(block);
        // Clear as glass it would still cover what is behind it.
        part.Enabled = seen;
    }
}
