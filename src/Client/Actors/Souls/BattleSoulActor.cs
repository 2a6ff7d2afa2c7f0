using Engine;

/// <summary>A battle soul of a fighter, with a model and animations of its own.</summary>
public class BattleSoulActor : BaseActor
{
    Actor owner = null!;
    BattleSoulType soulType;
    bool isUseBattleSoul;

    /// <param name="soulIndex">0 for the fighter's first soul, 1 for the second.</param>
    [Unbuilt]
    public void Init(Actor owner, int soulIndex)
    {
        this.owner = owner;
        soulType = (BattleSoulType)(owner.GetBaseClientData()?.GetInt("SoulType_" + (soulIndex + 1)) ?? 0);
    }

    /// <param name="soulModel">A model id; anything from a "|" on is ignored.</param>
    /// <param name="soundSoulModel">The model that the sound cues are named after.</param>
    [Unbuilt] public void CreateSoulModel(string soulModel, string soundSoulModel, ActorShaderManager sm, float scale) { }

    [Unbuilt] public void UseBattleSoulState() => isUseBattleSoul = true;

    [Unbuilt] public void CancleBattleSoulState() => isUseBattleSoul = false;

    [Unbuilt] public void OnBodyAttackStart() { }

    [Unbuilt] public void PlayPoseAnim() { }

    [Unbuilt] public void ResetCurAnim() { }

    public override int GetTargetId() => owner.GetTargetId();

    [Unbuilt] public override float PlayAnim(string animID, bool isForced, bool isSyncSoul) => 0;

    [Unbuilt]
    public override void PlayAnimDelay(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone) =>
        base.PlayAnimDelay(name, delay, start, done, breakDone);

    public bool IsBeastSoul() => soulType is BattleSoulType.BEAST_SOUL or BattleSoulType.NEW_BEAST_SOUL;

    public bool IsNewBeastSoul() => soulType == BattleSoulType.NEW_BEAST_SOUL;

    /// <summary>Whether it follows the fighter's animations and effects.</summary>
    public bool IsActorSyncSoul() => soulType switch
    {
        BattleSoulType.BEAST_SOUL or BattleSoulType.WARE_SOUL_HIDE or BattleSoulType.WARE_SOUL_ISMERT
            or BattleSoulType.NEW_BEAST_SOUL => isUseBattleSoul,
        _ => true,
    };
}
