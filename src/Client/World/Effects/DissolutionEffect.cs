/// <summary>Dissolves the body of the character, or of the effect's own model, under which it hangs.</summary>
[Unbuilt]
public class DissolutionEffect : Script
{
    public enum DissolutionType
    {
        DEAD = 1,
        REAL_BODY_SHOW = 2,
        REAL_BODY_HIDE = 3,
        EFFECT_MODEL = 4,
        KEEP_MODEL = 5,
    }

    public enum DissolutionState
    {
        STOP = 0,
        DELAY = 1,
        DISSOLUTION = 2,
        FADE_DELAY = 3,
        FADE = 4,
    }

    public SkinnedRenderer? skinnedRender;
    public DissolutionType dissolutionType = DissolutionType.DEAD;
    /// <summary>On the body while the effect runs.</summary>
    public Material? mat;
    /// <summary>Seconds.</summary>
    public float delay;
    public float duration;
    /// <summary>The body appears instead.</summary>
    public bool isReverse;
    public bool useFade;
    public float fadeDelay;
    public float fadeDuration;
    public float destAlpha = 1;
}
