namespace BattleClientLib;

/// <summary>A short halt before the walk through a door, whose figure the start parameter names.</summary>
public class FSMTransfor(Actor owner, float delayTime) : FsmBaseState(owner, FsmStateType.PC_TRANFOR)
{
    float delayTime = delayTime;
    int npcId;

    public override void Start(FsmStateType previous)
    {
        (npcId, delayTime) = (startParam as int? ?? 0, 0.2f);
        isEnd = startParam is not int;
        if (!isEnd) owner.PlayIdleAnim(false);
    }

    public override void Update(float deltaTime)
    {
        elapsedTime += deltaTime;
        if (elapsedTime >= delayTime) isEnd = true;
    }

    public override void End(FsmStateType nextType)
    {
        if (npcId != 0) NET.GAME_REQ.ReqAutoPathFinding(npcId, FindPathType.Npc);
    }
}
