/*
 * Tests when a state machine accepts a request for its next state. A request only stays pending
 * until Update makes it current, so several requests without an update compete for the same place.
 */
namespace Zone.Tests.States;

public class FsmManagerTests : ZoneTest
{
    readonly FsmManager machine = new(new Fighter());

    public FsmManagerTests()
    {
        foreach (var type in new[] { FsmStateType.IDLE, FsmStateType.WAIT, FsmStateType.DEAD })
            machine.AddFsmState(type);
    }

    [Fact]
    public void A_pending_state_gives_way_to_an_equal_one_but_death_to_none()
    {
        Assert.True(machine.SetNextFsmStateType(FsmStateType.IDLE));
        Assert.True(machine.SetNextFsmStateType(FsmStateType.WAIT));
        Assert.True(machine.SetNextFsmStateType(FsmStateType.DEAD));
        Assert.False(machine.SetNextFsmStateType(FsmStateType.IDLE));
        Assert.Equal(FsmStateType.DEAD, machine.NextStateType);
    }

    [Fact]
    public void A_request_for_the_pending_state_keeps_its_first_parameter()
    {
        machine.SetNextFsmStateType(FsmStateType.IDLE, false, "0.5");
        Assert.True(machine.SetNextFsmStateType(FsmStateType.IDLE, false, "9"));
        // The updates add up to 0.5, the first parameter. The state would not end here if "9" had
        // replaced it, although that request was accepted.
        machine.Update(0.4f);
        Assert.False(machine.CurFsmState.IsEnd);
        machine.Update(0.1f);
        Assert.True(machine.CurFsmState.IsEnd);
    }

    [Fact]
    public void The_current_state_starts_again_only_on_demand()
    {
        machine.SetNextFsmStateType(FsmStateType.IDLE, false, 0.1f);
        machine.Update(1);
        Assert.False(machine.SetNextFsmStateType(FsmStateType.IDLE));
        Assert.True(machine.SetNextFsmStateType(FsmStateType.IDLE, true));
        machine.Update(1);
        // Restarted without a parameter, the state outlasts a whole second, unlike the first run
        // of 0.1.
        Assert.False(machine.CurFsmState.IsEnd);
        // Refused because this state was never added to the machine.
        Assert.False(machine.SetNextFsmStateType(FsmStateType.HERO_WALK));
    }
}
