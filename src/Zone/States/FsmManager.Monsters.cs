namespace ZoneServerLib;

public partial class FsmManager
{
    FsmBaseState? CreateMonsterState(FsmStateType type) => type switch
    {
        FsmStateType.MONSTER_BORN => new FsmMonsterBorn(owner),
        _ => null,
    };
}
