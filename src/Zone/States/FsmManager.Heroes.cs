namespace ZoneServerLib;

public partial class FsmManager
{
    FsmBaseState? CreateHeroState(FsmStateType type) => type switch
    {
        _ => null,
    };
}
