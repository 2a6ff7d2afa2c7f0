/// <summary>Fades a whole effect.</summary>
public class EffectFade : Script
{
    /// <summary>Seconds that stand for at once.</summary>
    const float Shortest = .001f;

    /// <summary>
    /// Changing this during a fade or its wait sets a start taken from one clock against the
    /// present of the other, so choose it before FadeTo.
    /// </summary>
    public bool useUnscaledTime;

    readonly PropertyBlock materialBlock = new();
    List<Renderer> renderers = [];
    /// <summary>Below 0: none to wait for, and no fade.</summary>
    float delayTime = -1, startTime = -1;
    float fadeTime, startOpacity = 1, destOpacity = 1, curOpacity = 1;

    float Now => useUnscaledTime ? Time.RealNow : Time.Now;

    /// <summary>
    /// A running fade isn't stopped by this and overwrites the value at its next update. A later
    /// FadeTo starts from the opacity given here.
    /// </summary>
    public void SetEffectOpacity(float opacity)
    {
        curOpacity = opacity;
        foreach (var renderer in renderers)
        {
            if (renderer == null) continue;
            // The single block is refilled from each renderer before the write, so other
            // properties of that renderer stay and nothing carries over from the one before.
            renderer.GetBlock(materialBlock);
            materialBlock.Set("_EffectOpacity", opacity);
            renderer.SetBlock(materialBlock);
        }
    }

    public void FadeTo(float duration, float destOpacity) => FadeTo(0, duration, destOpacity);

    /// <summary>
    /// The fade starts from the present opacity, so one that interrupts another goes on without a
    /// jump. A duration of 0 is replaced, since the elapsed time is divided by it.
    /// </summary>
    public void FadeTo(float delay, float duration, float destOpacity)
    {
        (delayTime, fadeTime, startTime) = (delay, duration == 0 ? Shortest : duration, Now);
        (startOpacity, this.destOpacity) = (curOpacity, destOpacity);
    }

    protected override void OnCreate() => renderers = Object.AllInChildren<Renderer>(true);

    protected override void OnUpdate()
    {
        // The end of the wait becomes the new start. With a delay of 2 and a duration of 4 called
        // at 10, startTime turns to 12 and half the way is reached at 14.
        if (delayTime > 0)
        {
            if (Now - startTime >= delayTime) (startTime, delayTime) = (Now, -1);
            return;
        }
        if (startTime <= 0) return;
        var t = (Now - startTime) / fadeTime;
        SetEffectOpacity(float.Lerp(startOpacity, destOpacity, Math.Clamp(t, 0, 1)));
        // The goal has just been written exactly, because t was clamped to 1, so the fade can
        // rest.
        if (t >= 1) startTime = -1;
    }

    // What it shows stays; the next fade begins at the goal of this one.
    protected override void OnDisable()
    {
        if (startTime > 0) (startTime, delayTime, curOpacity) = (-1, -1, destOpacity);
    }
}
