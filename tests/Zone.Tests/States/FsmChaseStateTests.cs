/*
 * Tests how a player's chase ends, either by reaching its target or for want of one. The target is
 * passed as an untyped state parameter, which is why a string can stand in for nobody.
 */
namespace Zone.Tests.States;

public class FsmChaseStateTests : DungeonTest
{
    readonly PlayerChar player;

    public FsmChaseStateTests()
    {
        player = Join(new FieldMap(Sample, 1), 1);
        player.SetNatureBaseValue(NatureType.PRO_SPD, 20000);
        // A step of no time lets any state left pending by the join take effect before a chase is
        // requested.
        player.FsmUpdate(0);
    }

    void Chase(object? target, int steps)
    {
        player.FsmManager!.SetNextFsmStateType(FsmStateType.CHASE, false, target);
        for (var i = 0; i < steps; i++)
            player.FsmUpdate(0.1f);
    }

    [Theory]
    [InlineData(5, 4.1f)]
    [InlineData(1, 0)] // the bodies touch already
    public void A_chase_ends_when_the_bodies_touch(float distance, float way)
    {
        var target = new Fighter();
        target.SetPosition(new(distance, 0));
        Chase(target, 40);
        Assert.Equal(FsmStateType.IDLE, player.CurFsmStateType);
        Assert.Equal(way, player.Position.x, 0.11f);
    }

    [Fact]
    public void A_chase_after_nobody_is_given_up()
    {
        Chase("nobody", 1);
        // The first update only enters the chase; the second gives it up.
        Assert.Equal(FsmStateType.CHASE, player.CurFsmStateType);
        player.FsmUpdate(0.1f);
        Assert.Equal(FsmStateType.IDLE, player.CurFsmStateType);
    }
}
