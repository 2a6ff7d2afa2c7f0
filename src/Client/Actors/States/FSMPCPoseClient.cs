/*
 * Plays the pose of a character, holds the state for a time that depends on the hero, then returns
 * to idle.
 */
namespace BattleClientLib;

/// <summary>The pose of a character that can be chosen.</summary>
public class FSMPCPoseClient(Actor owner, float bornTime) : FsmBaseState(owner, FsmStateType.PC_POSE)
{
    // Seconds left.
    float bornTime = bornTime;

    public override void Start(FsmStateType previous)
    {
        if (player != null) player.PlayPoseAnim();
        // Replaces the constructor's value: hero 5 poses for 2 seconds.
        bornTime = BarrackManager.curHeroId switch
        {
            7 => 7,
            5 => 2,
            _ => 3,
        };
    }

    public override void Update(float deltaTime)
    {
        bornTime -= deltaTime;
        if (bornTime <= 0) isEnd = true;
    }

    public override void End(FsmStateType nextType) => owner.PlayIdleAnim(false);
}
