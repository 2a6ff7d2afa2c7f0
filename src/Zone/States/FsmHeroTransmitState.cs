namespace ZoneServerLib;

/// <summary>Jumps next to the owner, or to the place given as parameter.</summary>
public class FsmHeroTransmitState(Hero hero) : FsmHeroState(hero, FsmStateType.HERO_TRANSMIT)
{
    Vec2? tempPos;

    protected override void Start(FsmStateType prevState) => tempPos = startParam as Vec2;

    protected override void Update(float dt)
    {
        // Drawn in any case: the draws are part of the rules.
        var spot = CalcAppearancePosition();
        hero.Transmit(tempPos ?? spot);
        isEnd = true;
    }

    Vec2 CalcAppearancePosition() =>
        hero.FindWalkablePos(hero.Owner.Position, 2) ?? Vec2.GetRandomPos(hero.Owner.Position, 1);
}
