/*
 * Checks how FsmManager decides between requested states. A request through SetNextFsmStateType,
 * often by way of Ask, is accepted or refused at once but entered in the next Update, which also
 * passes time to the current state. The constructor registers the states that can be asked for, on
 * an owner with 10 hit points.
 */
using BattleClientLib;

namespace Client.Tests;

public sealed class StateTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly GoodsActor owner = new SceneObject("owner").Add<GoodsActor>();
    readonly FsmManager states;

    public StateTests()
    {
        owner.Info = new ActorInfo { type = ActorType.Hero, id = 3, hp = 10, maxHp = 10 };
        states = owner.fsmManager = new(owner);
        foreach (var type in (FsmStateType[])[FsmStateType.IDLE, FsmStateType.RUN_IN_BATTLE, FsmStateType.REAL_BODY_RESET_CLIENT, FsmStateType.DEAD, FsmStateType.CHASE, FsmStateType.RISE, FsmStateType.FALL]) states.AddFsmState(type);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_more_urgent_request_wins_and_of_equal_ones_the_later()
    {
        Assert.True(Ask(FsmStateType.IDLE));
        Assert.True(Ask(FsmStateType.REAL_BODY_RESET_CLIENT, 1f));
        Assert.True(Ask(FsmStateType.REAL_BODY_RESET_CLIENT, 9f));
        Assert.False(Ask(FsmStateType.IDLE));
        // SKILL isn't among the states that the constructor registered, so it is refused.
        Assert.False(Ask(FsmStateType.SKILL));
        states.Update(0.5f);
        Assert.Equal(FsmStateType.REAL_BODY_RESET_CLIENT, states.CurFsmState.FsmStateType);
        // The parameter of the first request counts.
        states.Update(0.5f);
        // The update that enters a state already counts toward its time: 0.5 and 0.5 make the 1 of
        // the first request, while 9 would still be running.
        Assert.True(states.CurFsmState.IsEnd);
        Assert.True(Ask(FsmStateType.RUN_IN_BATTLE));
        // Equally urgent, so both are accepted and the later one replaces the earlier.
        Assert.True(Ask(FsmStateType.IDLE));
        states.Update(0);
        Assert.Equal(FsmStateType.IDLE, states.CurFsmState.FsmStateType);
    }

    [Fact]
    public void Who_is_in_a_state_enters_it_anew_only_if_asked_to()
    {
        Ask(FsmStateType.IDLE, "1.5");
        states.Update(1);
        Assert.False(Ask(FsmStateType.IDLE));
        // Entering anew restarts the clock: after the next second 1 of 1.5 has passed, not 2, and
        // another half ends it.
        Assert.True(states.SetNextFsmStateType(FsmStateType.IDLE, true, "1.5"));
        states.Update(1);
        Assert.False(states.CurFsmState.IsEnd);
        states.Update(0.5f);
        Assert.True(states.CurFsmState.IsEnd);
        // A parameter that gives no duration leaves the state without an end.
        states.SetNextFsmStateType(FsmStateType.IDLE, true, owner);
        states.Update(1000);
        Assert.False(states.CurFsmState.IsEnd);
    }

    [Fact]
    public void The_dead_stay_dead_until_they_have_life_again()
    {
        Ask(FsmStateType.DEAD);
        states.Update(0);
        owner.Info.hp = 0;
        // With 0 hit points even a forced request fails; a single point is enough to leave.
        Assert.False(states.SetNextFsmStateType(FsmStateType.DEAD, true, null));
        Assert.False(Ask(FsmStateType.IDLE));
        owner.Info.hp = 1;
        Assert.True(Ask(FsmStateType.IDLE));
    }

    [Fact]
    public void Who_has_taken_off_can_only_land()
    {
        Ask(FsmStateType.RISE);
        states.Update(0);
        PLAYER.isAloft = true;
        Assert.False(Ask(FsmStateType.RUN_IN_BATTLE));
        Assert.False(Ask(FsmStateType.IDLE));
        Assert.True(Ask(FsmStateType.FALL));
    }

    [Fact]
    public void A_chase_of_nobody_asks_to_stand()
    {
        Ask(FsmStateType.CHASE);
        states.Update(0.1f);
        // The chase is entered and gives up within one update; what it asked for is entered in the
        // next.
        Assert.Equal(FsmStateType.IDLE, states.NextStateType);
        states.Update(0.1f);
        Assert.Equal((FsmStateType.IDLE, false), (states.CurFsmState.FsmStateType, PLAYER.isFindPathInClient));
    }

    bool Ask(FsmStateType type, object? param = null) => states.SetNextFsmStateType(type, false, param);
}
