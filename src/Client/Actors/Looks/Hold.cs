/// <summary>Holds time for a blink, unless somebody else has slowed it.</summary>
public class Hold : Script
{
    /// <summary>The clock's speed meanwhile, and its length in seconds of the real clock.</summary>
    const float Slowed = .05f, Blink = .08f;

    float left;

    public void Begin()
    {
        if (Time.Scale != 1) return;
        (Time.Scale, left, Enabled) = (Slowed, Blink, true);
    }

    protected override void OnUpdate()
    {
        left -= Time.UnscaledDelta;
        if (left <= 0) Enabled = false;
    }

    protected override void OnDisable()
    {
        if (Time.Scale == Slowed) Time.Scale = 1;
    }
}
