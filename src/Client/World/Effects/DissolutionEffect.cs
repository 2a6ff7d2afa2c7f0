/*
 * Dissolves a body by swapping its first material for mat and moving shader values over time.
 * OnEnable finds the body and tells its owner; OnUpdate then drives two separate sequences, the
 * dissolution in state and the optional fade in fadeState, each with its own delay and countdown.
 * EndDissolution gives the materials back and reports to the owner, either when the time is up or
 * when the component is disabled.
 */
using SimpleEasing;

/// <summary>Dissolves the body of the character, or of the effect's own model, under which it hangs.</summary>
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

    [NotStored] public SkinnedRenderer? skinnedRender;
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

    readonly PropertyBlock materialBlock = new();
    DissolutionState state, fadeState;
    /// <summary>Seconds left of the present phase.</summary>
    float curDelayTime, curFadeTime;
    /// <summary>
    /// Copies of the body's own materials, held from TakeBody to EndDissolution; null means that
    /// the body has not been taken.
    /// </summary>
    Material?[]? defaultMats;
    BaseActor? owner;
    EffectLoadModel? effLoadModel;

    protected override void OnEnable()
    {
        FindBody();
        // Without a body both sequences stay stopped, and the writes do nothing.
        if (skinnedRender == null) return;
        if (delay <= 0) EnterDissolution();
        else (state, curDelayTime) = (DissolutionState.DELAY, delay);
        (fadeState, curFadeTime) = (useFade ? DissolutionState.FADE_DELAY : DissolutionState.STOP, fadeDelay);
        // No fade will set the alpha, so the body is made opaque here.
        if (!useFade) Write("_Alpha", 1);
    }

    protected override void OnUpdate()
    {
        if (state == DissolutionState.DELAY)
        {
            // The phase begins in the update after the countdown has reached zero or less: a delay
            // of .05 with frames of .02 enters on the fourth update.
            if (curDelayTime > 0) curDelayTime -= Time.Delta;
            else EnterDissolution();
        }
        else if (state == DissolutionState.DISSOLUTION) Dissolve();
        // Tested apart from the state above, so fade and dissolution can overlap and either may
        // begin first.
        if (fadeState == DissolutionState.FADE_DELAY)
        {
            if (curFadeTime > 0) curFadeTime -= Time.Delta;
            else EnterFade();
        }
        else if (fadeState == DissolutionState.FADE) Fade();
    }

    protected override void OnDisable()
    {
        EndDissolution();
        fadeState = DissolutionState.STOP;
        Write("_Alpha", 1);
    }

    void FindBody()
    {
        // Forgets the body of the last run, so that a search without result leaves none.
        skinnedRender = null;
        if (dissolutionType == DissolutionType.EFFECT_MODEL)
        {
            effLoadModel = Object.GetInParents<EffectLoadModel>();
            if (effLoadModel == null) return;
            skinnedRender = effLoadModel.GetBodyRenderer();
            effLoadModel.StartDissolution(dissolutionType);
            return;
        }
        owner = Object.GetInParents<BaseActor>();
        if (owner == null) return;
        skinnedRender = owner.GetBodyRenderer();
        owner.StartDissolution(dissolutionType);
    }

    void EnterDissolution()
    {
        (state, curDelayTime) = (DissolutionState.DISSOLUTION, duration);
        TakeBody();
        // The block carries the texture of the body's first material over to mat, so the
        // dissolving body keeps its look. TakeBody must have run before, since it fills
        // defaultMats.
        if (defaultMats is [{ IsDestroyed: false, MainTexture: { IsDestroyed: false } texture }, ..]) Write("_MainTex", texture);
        // At 0 the body is whole, at 1 it is gone; a reversed effect therefore starts at 1.
        Write("_DissolveThreshold", isReverse ? 1 : 0);
    }

    void EnterFade()
    {
        (fadeState, curFadeTime) = (DissolutionState.FADE, fadeDuration);
        TakeBody();
        Write("_Alpha", isReverse ? 0 : 1);
    }

    void Dissolve()
    {
        curDelayTime -= Time.Delta;
        var (from, to) = isReverse ? (1, 0) : (0, 1);
        // The share grows as the time left shrinks: with .5 of 2 seconds left it is .75, which
        // gives a threshold of .75, or .25 in reverse.
        Write("_DissolveThreshold", EasingFunctions.Linear(from, to, Share(curDelayTime, duration), false));
        if (curDelayTime <= 0) EndDissolution();
    }

    void Fade()
    {
        curFadeTime -= Time.Delta;
        // Runs from opaque to destAlpha: for a destAlpha of .2 the alpha is .6 halfway.
        Write("_Alpha", EasingFunctions.Linear(1, destAlpha, Share(curFadeTime, fadeDuration), false));
        if (curFadeTime <= 0) fadeState = DissolutionState.STOP;
    }

    // Copies, since a renderer drops materials of its own when it gets others.
    void TakeBody()
    {
        if (skinnedRender == null) return;
        // Dissolution and fade both come here. Only the first call copies; a second copy would
        // take mat for one of the body's own materials.
        defaultMats ??= Array.ConvertAll(skinnedRender.SharedMaterials, static m => m.Exists() ? new Material(m) : null);
        // Only the first slot changes, so a body with three materials gets mat and the copies of
        // its second and third. Math.Min keeps the slice valid for a body without materials.
        if (mat != null) skinnedRender.SharedMaterials = [mat, .. defaultMats.AsSpan(Math.Min(1, defaultMats.Length))];
    }

    void EndDissolution()
    {
        // May run twice, at the end of the time and again on disabling; the second time there are
        // no materials to return and nobody left to tell.
        if (skinnedRender == null) return;
        state = DissolutionState.STOP;
        if (defaultMats != null) skinnedRender.SharedMaterials = defaultMats;
        defaultMats = null;
        // The body's own shader reads it as well.
        Write("_DissolveThreshold", 0);
        // Let go first: whoever hides the character ends this effect once more.
        var (actor, model) = (owner, effLoadModel);
        (owner, effLoadModel) = (null, null);
        if (actor != null) actor.OnEndDissolution(dissolutionType);
        if (model != null) model.OnEndDissolution(isReverse, dissolutionType);
    }

    void Write(string name, float value)
    {
        if (skinnedRender == null) return;
        // Reads the renderer's present values first, because setting the block replaces all of
        // them and would lose those written under other names.
        skinnedRender.GetBlock(materialBlock);
        materialBlock.Set(name, value);
        skinnedRender.SetBlock(materialBlock);
    }

    void Write(string name, Texture value)
    {
        skinnedRender!.GetBlock(materialBlock);
        materialBlock.Set(name, value);
        skinnedRender.SetBlock(materialBlock);
    }

    /// <summary>
    /// A duration of zero counts as finished at once, which also avoids a division by zero.
    /// </summary>
    static float Share(float left, float whole) => whole > 0 ? 1 - left / whole : 1;
}
