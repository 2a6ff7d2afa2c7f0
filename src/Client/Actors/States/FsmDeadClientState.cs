/*
 * Plays the death clip and sends the events of a death at once, in Start. Update then waits for
 * the clip's callback and for the dissolution, and only after both calls OnDead. The flag
 * deadAnimEnd links the two.
 */
using CustomEventSystem;

namespace BattleClientLib;

/// <summary>Dies, and tells who must know that this was the last enemy.</summary>
public class FsmDeadClientState(Actor owner) : FsmBaseState(owner, FsmStateType.DEAD)
{
    bool deadAnimEnd;

    public override void Start(FsmStateType previous)
    {
        deadAnimEnd = false;
        Impact.Fell(owner);
        if (monster != null) EventManager.Dispatch(EventConst.UPDATE_UI_REMOVE_MONSTER, owner.GetId());
        // Monsters with the model of a player or hero fall like persons, with the other clip.
        var isPerson = monster == null || monster.IsPlayerModel() || monster.IsHeroModel();
        owner.PlayAnimDelay(isPerson ? "injured" : "died", 0, null, () => deadAnimEnd = true, null);
        if (monster == null && owner.IsMyActor) OnPlayerDead();
        var own = PLAYER.CurrentActor;
        // Only the death of an enemy of the current player can report the dungeon's last one.
        if (own != null && own.IsEnemy(owner) && !HasLivingEnemy(own)) EventManager.Dispatch(EventConst.DUNGEON_COMPLETE_FORCE_MONSTER, owner.Info.id);
    }

    public override void Update(float deltaTime)
    {
        if (!deadAnimEnd || owner.IsInDeadDissolution()) return;
        isEnd = true;
        owner.OnDead();
    }

    void OnPlayerDead()
    {
        EventManager.Dispatch(EventConst.UI_BATTLE_PLAYER_DEAD);
        EventManager.Dispatch(EventConst.UI_PROHIBIT_RELEASE_SKILL, owner.Info.id);
        owner.SkillManager?.ResetEnergy();
    }

    static bool HasLivingEnemy(Actor own)
    {
        // Players are passed over: a hostile one left alive doesn't hold the event back.
        foreach (var other in CharacterManager.Inst.ActorList.Values)
            if (other != null && !other.Info.IsPC && own.IsEnemy(other) && other.IsAlive()) return true;
        return false;
    }
}
