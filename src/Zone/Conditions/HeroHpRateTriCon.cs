namespace ZoneServerLib;

/// <summary>Base of the kinds that test a hero of the owner's player: "rate:hero".</summary>
public abstract class HeroHpRateTriCon : BaseTriCon
{
    readonly int rate;
    readonly int heroId;

    protected HeroHpRateTriCon(BaseTrigger trigger, TriggerCondition type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2, strict: true);
        rate = trigger.CalcParam(type, fields.Int());
        heroId = fields.Int();
    }

    protected abstract bool Compare(long hp, int threshold);

    // The share is one of the owner's hit points, not of the hero's.
    public override bool Check() => owner != null && (owner as PlayerChar ?? owner.GetOwner()) is PlayerChar player
        && player.HeroMng.GetHero(heroId) is { } hero && Compare(hero.GetHp(), Ratio.Threshold(owner.GetMaxHp(), rate));
}
