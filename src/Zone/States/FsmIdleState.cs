using System.Globalization;

namespace ZoneServerLib;

/// <summary>Stands still for the seconds given as parameter, else until somebody asks for more.</summary>
public class FsmIdleState(FieldObject owner) : FsmBaseState(owner, FsmStateType.IDLE)
{
    float idleTime;
    bool forever;

    protected override void Start(FsmStateType prevState) =>
        forever = !Parse.TryFloat(Convert.ToString(startParam, CultureInfo.InvariantCulture), out idleTime);

    protected override void Update(float dt)
    {
        if (forever) return;
        elapsedTime += dt;
        isEnd = elapsedTime >= idleTime;
    }
}
