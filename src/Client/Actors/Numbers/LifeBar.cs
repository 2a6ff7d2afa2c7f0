/// <summary>Hit points and shield over a fighter, shown for two seconds after each change.</summary>
public class LifeBar : BaseTitle
{
    [Unbuilt] protected override void OnAwake() { }

    [Unbuilt] public override void Init(Actor actor, float offsetX, float offsetY) => base.Init(actor, offsetX, offsetY);

    [Unbuilt] public void SetLifeBarUI(Actor actor) { }

    [Unbuilt] public void UpdateHp(long curHp, long maxHp) { }

    [Unbuilt] public void UpdateShieldHp(long curShieldHp, long maxShieldHp) { }

    [Unbuilt] public void HideShield() { }
}
