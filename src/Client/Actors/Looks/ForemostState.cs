/// <summary>Of several states on one body only the strongest shows in full; it thins out the strokes of the others.</summary>
public sealed class ForemostState : Script
{
    const float Faint = 0.2f;

    /// <summary>
    /// Holds the enabled states of all bodies in the order of enabling; of equal ranks the earlier
    /// one wins.
    /// </summary>
    static readonly List<ForemostState> shown = [];

    public int Rank;

    Actor? body;
    ParticleSystem strokes = null!;
    /// <summary>
    /// The full rate, read once at creation; thinning starts from it, so repeated settling doesn't
    /// add up.
    /// </summary>
    float rate;

    static ForemostState() => Statics.Reset(typeof(ForemostState));

    protected override void OnCreate()
    {
        strokes = Object.Get<ParticleSystem>()!;
        rate = strokes.Rate;
    }

    protected override void OnEnable()
    {
        body = Object.GetInParents<Actor>();
        shown.Add(this);
        Settle(body);
    }

    protected override void OnDisable()
    {
        shown.Remove(this);
        // Runs after the removal, so the next strongest state gets its full rate back.
        Settle(body);
    }

    static void Settle(Actor? body)
    {
        ForemostState? first = null;
        foreach (var state in shown)
            if (ReferenceEquals(state.body, body) && (first == null || state.Rank > first.Rank)) first = state;
        // A rate of 10 drops to 2 for a weaker state; states without a body keep theirs.
        foreach (var state in shown)
            if (ReferenceEquals(state.body, body)) state.strokes.Rate = body == null || state == first ? state.rate : state.rate * Faint;
    }
}
