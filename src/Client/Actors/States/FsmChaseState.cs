/*
 * Runs the owner toward the target in the start parameter until the saved skill can reach it.
 * Start fixes the squared reach and the first destination; Update moves, aims anew once
 * checkDestTime has passed, and uses FreePlace to avoid spots that others hold. End lowers the
 * path flag and, for the player's own actor, casts the saved skill or hands over to automatic
 * fighting.
 */
using Battle;

namespace BattleClientLib;

/// <summary>The player runs until a target is in reach of the skill that waits for it.</summary>
public class FsmChaseState(Actor owner, float checkDestTime, float errorRange) : FsmBaseState(owner, FsmStateType.CHASE)
{
    // Distances are in map units.
    const float Margin = 0.1f;

    readonly float checkDestTime = checkDestTime;
    readonly float errorRange = errorRange;
    readonly FreePlace places = new(owner);

    Actor? target;
    float totalDuringTime, ownerAndChaseTargetRange;

    static Skill? SavedSkill => PlayerSkillManager.Inst.GetSavedSkill();
    static float SavedRange => SavedSkill?.SkillModel.CastRange ?? 0;

    public override void Start(FsmStateType previous)
    {
        PLAYER.isFindPathInClient = true;
        totalDuringTime = 0;
        target = startParam as Actor;
        if (target == null)
        {
            // The manager has already emptied its request slot when Start runs, so this one is
            // kept for the next update.
            owner.FsmManager.SetNextFsmStateType(FsmStateType.IDLE, false, null);
            owner.BroadCastStop();
            return;
        }
        ownerAndChaseTargetRange = Reach(target);
        if (IsInRange(target)) return;
        SetMonsterTargetPosition(target);
        owner.OnMoveStart();
        owner.BroadCastMove();
    }

    public override void Update(float deltaTime)
    {
        if (target == null)
        {
            isEnd = true;
            return;
        }
        if (!IsInRange(target))
        {
            if (totalDuringTime >= checkDestTime) CheckPlayerCollision(target);
            if (owner.CheckDestination())
            {
                owner.OnMoveStart();
                totalDuringTime = 0;
            }
            totalDuringTime += deltaTime;
            owner.OnMove(deltaTime);
            if (!owner.CheckMoveEnd()) return;
        }
        // Reached in range or at the end of the way. A taken destination is replaced and keeps the
        // state open; only a free one ends the chase.
        if (CheckPlayerCollision(target))
        {
            totalDuringTime = 0;
            return;
        }
        isEnd = true;
        owner.OnMoveStop();
    }

    public override void End(FsmStateType nextType)
    {
        target = null;
        PLAYER.isFindPathInClient = false;
        // Also runs when another state cuts the chase short.
        if (player != null && owner.IsMyActor) PlayerOnChaseEnd(player);
    }

    // Squared.
    float Reach(Actor target)
    {
        var radii = owner.Radius + target.Radius;
        if (!owner.IsMyActor || SavedSkill == null) return (errorRange + radii) * (errorRange + radii);
        // With a cast range of 3, radii of 0.5 each and an errorRange of 0.5, the reach is 3.5,
        // kept as 12.25. The floor of 1 keeps it from shrinking below one map unit.
        var reach = SavedRange + radii - errorRange;
        return MathF.Max(reach * reach, 1);
    }

    bool IsInRange(Actor target) => GameUtil.DisPower(target.Position, owner.Position) <= ownerAndChaseTargetRange;

    void SetMonsterTargetPosition(Actor target)
    {
        var way = target.Position - owner.Position;
        var distance = way.magnitude;
        way.Normalize();
        // Same numbers, 10 units apart: the owner walks 6.5 and stops 3.5 from the target, just at
        // its reach.
        owner.SetDestination(owner.Position + way * (distance - target.Radius - owner.Radius - SavedRange + errorRange));
    }

    /// <returns>Whether somebody stands where the owner wants to go.</returns>
    bool CheckPlayerCollision(Actor target)
    {
        // More than a test: either branch sets a destination, so each call also follows a target
        // that has moved.
        var isTaken = places.CheckCollision(owner.Info.dPos);
        if (isTaken) owner.SetDestination(places.GetNonCollisionPos(target, SavedRange, Margin));
        else SetMonsterTargetPosition(target);
        return isTaken;
    }

    static void PlayerOnChaseEnd(PCActor player)
    {
        if (PlayerAutoAttack.Inst.IsUseAutoAllSkill())
        {
            PlayerAutoAttack.Inst.AutoAttack();
            return;
        }
        var skills = PlayerSkillManager.Inst;
        var saved = skills.GetSavedSkill();
        // Taken out before the joystick is checked, so a player who steers drops the skill for
        // good.
        skills.ClearSavedSkill();
        if (saved == null || PLAYER.IsUsingJoystick) return;
        if (saved.IsNormalAttack()) skills.DoAttack();
        else if (!skills.DoSkillBasic((int)saved.SkillModel.Type)) player.SetUISkillMask(false, player.Info.baseId, false);
    }
}
