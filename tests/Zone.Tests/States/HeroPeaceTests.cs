/*
 * Follows a hero outside battle as it keeps near its owner on a field map. Each step updates the
 * owner before the hero, so the hero reacts to where the owner has just moved.
 */
namespace Zone.Tests.States;

public class HeroPeaceTests : DungeonTest
{
    readonly PlayerChar player;
    readonly Hero hero;

    public HeroPeaceTests()
    {
        Load("Zone", "<z id='1' fileName='field' MapType='1' PvpType='0' AOIType='1' MaxNum='4' BeginPosX='8' BeginPosY='15'/>");
        var map = new FieldMap(1, 1);
        player = Join(map, 1);
        // The owner is faster than the hero, 30000 against 20000, so the hero falls behind during
        // the run and catches up only after it.
        player.SetNatureBaseValue(NatureType.PRO_SPD, 30000);
        player.SetPosition(new(8, 15));
        var info = new HeroInfo { Id = 1001 };
        info.Nature.SetNatureBaseValue(NatureType.PRO_SPD, 20000);
        hero = new(player, info);
        hero.Init(info);
        map.AddHero(hero);
    }

    void Run(float seconds)
    {
        for (var time = 0f; time < seconds; time += 0.1f)
        {
            player.Update(0.1f);
            hero.Update(0.1f);
        }
    }

    [Fact]
    public void A_hero_far_away_jumps_next_to_its_owner_and_wanders_on()
    {
        // This is 26 away from the owner. Each Run(0.1f) makes exactly one step, so idling, the
        // jump and the walk are seen one by one.
        hero.SetPosition(new(34, 15));
        Run(0.1f);
        Assert.Equal(FsmStateType.HERO_IDLE, hero.CurFsmStateType);
        Run(0.1f);
        Assert.Equal(FsmStateType.HERO_TRANSMIT, hero.CurFsmStateType);
        Assert.True(Vec2.GetDistance(hero.Position, player.Position) <= 2.01f);
        Run(0.1f);
        Assert.Equal(FsmStateType.HERO_WALK, hero.CurFsmStateType);
    }

    [Fact]
    public void A_hero_catches_up_with_an_owner_that_runs()
    {
        var followed = false;
        player.SetDestination(new(28, 15), MoveType.COMMON);
        player.FsmManager!.SetNextFsmStateType(FsmStateType.RUN);
        for (var i = 0; i < 60; i++)
        {
            Run(0.1f);
            // Looked at after each step, since the hero may have left the follow state by the end.
            followed |= hero.CurFsmStateType == FsmStateType.HERO_FOLLOW;
        }
        Assert.True(followed);
        Run(6);
        Assert.True(hero.InFollowDis());
        Assert.Contains(hero.CurFsmStateType, new[] { FsmStateType.HERO_WALK, FsmStateType.HERO_IDLE });
    }
}
