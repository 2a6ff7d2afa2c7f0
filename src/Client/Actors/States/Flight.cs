using Engine;

namespace BattleClientLib;

/// <summary>One half of a flight: an animation with an effect round the player, and a notice to the server when it is over.</summary>
public abstract class Flight(Actor owner, FsmStateType type, string anim, string effect) : FsmBaseState(owner, type)
{
    // Seconds.
    float animLen, timer;
    bool isSend;
    BaseEffect? running;

    public override void Start(FsmStateType previous)
    {
        owner.PlayAnimDelay(anim, 0, null, null, null);
        animLen = owner.GetAnimLen(anim);
        (isSend, timer) = (true, 0);
        if (running?.Prefab != null) return;
        running = EffectFactory.GetEffect(effect, owner);
        running.Start();
    }

    public override void Update(float deltaTime)
    {
        if (!isSend) return;
        timer += deltaTime;
        if (timer < animLen) return;
        isSend = false;
        StopEffect();
        OnFlown();
    }

    public override void End(FsmStateType nextType) => StopEffect();

    protected abstract void OnFlown();

    void StopEffect()
    {
        running?.DestroyEffect();
        running = null;
    }
}
