namespace ZoneServerLib;

/// <summary>Lets a moment pass before the death takes effect, and wakes whoever may be revived.</summary>
public class FsmDeadState(FieldObject owner) : FsmBaseState(owner, FsmStateType.DEAD)
{
    const float delayTime = 0.2f;

    bool processDeath;

    protected override void Start(FsmStateType prevState) => processDeath = false;

    protected override void Update(float dt)
    {
        elapsedTime += dt;
        if (elapsedTime >= delayTime) Die();
    }

    protected override void End(FsmStateType nextState)
    {
        Die();
        if (owner.CanBeRevived()) owner.OnRevived();
        base.End(nextState);
    }

    void Die()
    {
        if (processDeath) return;
        processDeath = true;
        owner.OnDead();
    }
}
