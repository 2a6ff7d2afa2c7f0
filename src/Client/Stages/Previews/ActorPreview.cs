/// <summary>A hero as a live model on a screen of the interface: poses, weapons and battle souls, but no fight.</summary>
public class ActorPreview : BaseActor
{
    /// <summary>"NONE" lets the next call of <see cref="PlayAnim"/> start its state anew.</summary>
    protected internal string mCurrentAnimID = "NONE";
    protected int heroId;
    /// <summary>0 or less is the plain hero.</summary>
    protected int godId;
    /// <summary>Row of "HeroCardClient".</summary>
    protected Data? baseClientData;
    protected BattleSoulActorPreview? soulActor1, soulActor2;

    /// <summary>Builds the preview; it shows one hero for its whole life.</summary>
    /// <param name="godId">0 for the plain hero.</param>
    [Unbuilt]
    public void InitHeroActor(int heroId, int godId, Camera? camera, bool createSoulModel)
    {
        this.heroId = heroId;
        this.godId = godId;
    }

    public Data? GetBaseClientData() => baseClientData;
    public int GetHeroId() => heroId;
    public int GetHeroGodId() => godId;
    public override bool IsGodActor() => godId > 0;
    public string GetCurAnimId() => mCurrentAnimID;

    [Unbuilt] public void BindShadow() { }
    /// <param name="rank">Place among the statues, from 1.</param>
    [Unbuilt] public void SetPosByRank(int rank) { }

    /// <summary>The first soul's model while it stands in for the hero.</summary>
    [Unbuilt] public override SceneObject? GetModelRoot() => mObject;

    public void SetModelRootVisible(bool visible)
    {
        if (mObject != null) mObject.SetActive(visible);
    }

    [Unbuilt] public override float PlayAnim(string animID, bool isForced, bool isSyncSoul) => 0;
    [Unbuilt] public virtual void PlayIdleAnim() { }
    /// <summary>Seconds; 0 without such a clip.</summary>
    [Unbuilt] public float GetAnimLen(string animID) => 0;

    public override void StopAnim()
    {
        if (mAnimator != null) mAnimator.Enabled = false;
    }

    [Unbuilt] public void ResetCurAnim() => mCurrentAnimID = "NONE";
    public void ResetActorCue() => StopActorCue();

    /// <summary>True, too, for a hero without souls.</summary>
    public bool IsSoulActor() => soulActor1 == null || soulActor1.IsSoulActor;

    public void SetIsUseSoulActor(bool isUseSoulActor)
    {
        if (soulActor1 != null) soulActor1.IsUseSoulActor = isUseSoulActor;
        if (soulActor2 != null) soulActor2.IsUseSoulActor = isUseSoulActor;
    }

    [Unbuilt] public void ResetCurBattleSoulState() { }
    /// <summary>The armed pose, with the souls released.</summary>
    [Unbuilt] public void PlayCultivationAnimASTD(bool force) { }
    /// <summary>The standing pose, with the souls recalled.</summary>
    [Unbuilt] public void PlayCultivationAnimSTD(bool force) { }

    /// <summary>Both hands, at once.</summary>
    [Unbuilt] public void SetWeaponVisible(bool isVisible) { }
    /// <summary>One hand, after the delay of the table.</summary>
    [Unbuilt] protected void SetWeaponVisible(bool isLeftWeapon, bool isVisible) { }
    /// <summary>Loads the weapons once.</summary>
    [Unbuilt] protected void BindWeapon() { }
}
