/// <summary>Plays the body's clips by name; weapons and souls follow.</summary>
sealed class ActorClips(Actor actor) : ActorSide(actor)
{
    /// <summary>Name of "none playing".</summary>
    public const string None = "NONE";

    /// <summary>Of the new clip: so long one pose goes over into the other.</summary>
    public const float FadeShare = 0.03f;

    bool wasHidden;

    public string mCurrentAnimID { get; private set; } = None;
    /// <summary>Asked for while there was no model, or none to be seen.</summary>
    public string mSavedAnimID { get; private set; } = None;
    /// <summary>Real-body clips have names of their own, with "WH" before them.</summary>
    public bool isReplaceWHAnim { get; set; }
    /// <summary>What a buff puts in the place of "astd", at once for whoever stands so.</summary>
    public string? repleaceAstdAnim
    {
        get;
        set
        {
            var isStanding = mSavedAnimID == None && mCurrentAnimID != None && mCurrentAnimID == KeyOf("astd");
            field = value;
            if (isStanding) PlayAnim("astd", false, false);
        }
    }

    bool IsShown => actor.isCreatedActor && actor.Object.ActiveInHierarchy && (actor.mAnimator == null || actor.mAnimator.Object.ActiveInHierarchy);

    public float PlayAnim(string animID, bool isForced, bool isSyncSoul)
    {
        if (actor == null) return 0;
        var length = 0f;
        if (!IsShown) mSavedAnimID = animID;
        else if (actor.mOverrideController == null) return 0;
        else length = PlayBody(KeyOf(animID));
        if (isSyncSoul) actor.Souls.PlaySoulAnim(animID, isForced);
        return length;
    }

    public void StopAnim()
    {
        if (actor.mAnimator != null) actor.mAnimator.Enabled = false;
    }

    public void ResetCurAnim()
    {
        mCurrentAnimID = None;
        if (actor.soulActor1 != null) actor.soulActor1.ResetCurAnim();
        if (actor.soulActor2 != null) actor.soulActor2.ResetCurAnim();
    }

    public float GetAnimLen(string animID) => ListedClip(animID)?.Length ?? 0;
    public bool HasAnim(string animID) => ListedClip(animID) != null;

    public void PlaySaved()
    {
        if (mSavedAnimID == None) return;
        var saved = mSavedAnimID;
        mSavedAnimID = None;
        actor.PlayAnim(saved, false, true);
    }

    /// <summary>The model begins anew when it comes back.</summary>
    public void OnHidden() => wasHidden = true;

    /// <summary>Whoever is shown again plays what was asked of him meanwhile, else what he played before.</summary>
    public void CheckShown()
    {
        if (!wasHidden || !IsShown) return;
        if (mSavedAnimID != None) PlaySaved();
        else if (mCurrentAnimID != None)
        {
            CrossFade(mCurrentAnimID);
            actor.Weapons.PlayWeaponAnim(mCurrentAnimID);
        }
        wasHidden = false;
    }

    string KeyOf(string animID)
    {
        var key = animID;
        if (isReplaceWHAnim && actor.InRealBody)
        {
            var real = "WH" + animID;
            if (actor.mOverrideController![real] != null && HasAnim(real)) key = real;
        }
        return key == "astd" && !string.IsNullOrEmpty(repleaceAstdAnim) ? repleaceAstdAnim : key;
    }

    // Who plays it already goes on: a forced request only wants to know the length.
    float PlayBody(string key)
    {
        mSavedAnimID = None;
        if (actor.mAnimator != null) actor.mAnimator.Enabled = true;
        if (key != mCurrentAnimID || wasHidden)
        {
            wasHidden = false;
            mCurrentAnimID = key;
            CrossFade(key);
            actor.Weapons.PlayWeaponAnim(key);
            actor.PlayCue(key);
        }
        return actor.mOverrideController![key].OrNull()?.Length ?? 0;
    }

    void CrossFade(string key)
    {
        if (actor.mAnimator != null) actor.mAnimator.CrossFade(key, FadeShare);
    }

    AnimClip? ListedClip(string animID) => actor.animClips == null ? null : actor.animClips.GetAnimClip(animID);
}
