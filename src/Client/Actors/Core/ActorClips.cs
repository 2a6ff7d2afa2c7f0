/// <summary>Plays the body's clips by name; weapons and souls follow.</summary>
[Unbuilt]
sealed class ActorClips(Actor actor) : ActorSide(actor)
{
    /// <summary>Name of "none playing".</summary>
    public const string None = "NONE";

    public string mCurrentAnimID { get; private set; } = None;
    /// <summary>Asked for before there was a model.</summary>
    public string mSavedAnimID { get; set; } = None;
    /// <summary>Real-body clips have names of their own, with "WH" before them.</summary>
    public bool isReplaceWHAnim { get; set; }
    /// <summary>What a buff puts in the place of "astd".</summary>
    public string? repleaceAstdAnim { get; set; }

    public float PlayAnim(string animID, bool isForced, bool isSyncSoul) => 0;
    public void StopAnim() { }
    public void ResetCurAnim() { }
    public float GetAnimLen(string animID) => 0;
    public bool HasAnim(string animID) => false;
}
