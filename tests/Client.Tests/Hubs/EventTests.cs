/*
 * Pins down the rules of the static EventManager: the order of listeners, errors, changes during
 * an event, the places of event names and the cost of raising. First and Second write their name
 * and the event's value to "heard", whose order is then compared. Listeners outlive a test unless
 * they are cleared, so each test has its own empty world, which is reset at the end.
 */
using CustomEventSystem;

namespace Client.Tests;

public sealed class EventTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly List<string> heard = [];

    public void Dispose() => world.Dispose();

    [Fact]
    public void Listeners_hear_in_their_order_and_as_often_as_they_asked()
    {
        EventManager.AddListener("E", First);
        EventManager.AddListener("E", Second);
        EventManager.AddListener("E", First);
        EventManager.Dispatch("E", 1);
        Assert.Equal(["first 1", "second 1", "first 1"], heard);
        heard.Clear();
        // One removal takes away one registration, the latest: First is still heard before Second.
        EventManager.RemoveListener("E", First);
        EventManager.Dispatch("E", 2);
        Assert.Equal(["first 2", "second 2"], heard);
    }

    [Fact]
    public void An_error_keeps_the_event_from_the_rest_and_reaches_the_raiser()
    {
        EventManager.AddListener("E", _ => throw new InvalidOperationException());
        EventManager.AddListener("E", First);
        // The exception passes through Dispatch, and the listeners after the failing one are not
        // called.
        Assert.Throws<InvalidOperationException>(() => EventManager.Dispatch("E"));
        Assert.Empty(heard);
    }

    [Fact]
    public void Who_joins_or_leaves_during_an_event_does_so_from_the_next_one()
    {
        EventManager.AddListener("E", Swap);
        EventManager.AddListener("E", First);
        // The first event goes to the listeners as they were when it was raised. First is heard
        // although Swap has just removed it, and Second waits for the next event.
        EventManager.Dispatch("E", 1);
        EventManager.Dispatch("E", 2);
        Assert.Equal(["first 1", "second 2"], heard);

        void Swap(object? _)
        {
            EventManager.RemoveListener("E", Swap);
            EventManager.RemoveListener("E", First);
            EventManager.AddListener("E", Second);
        }
    }

    [Fact]
    public void Scripts_know_events_by_their_place()
    {
        EventManager.Init();
        // Scripts use the position as the number of an event, so a name inserted or removed in the
        // middle would shift those after it.
        var names = EventManager.GetEventDefDict();
        Assert.Equal(144, names.Count);
        Assert.Equal(("UPDATE_LOADING_PHASE", "PANEL_LOADING_FINISHED", "SHOVELGAME_REVIVE"), (names[34], names[36], names[143]));
        // Exactly two names carry a value that differs from the name itself.
        Assert.Equal(
            [new("UI_BOSS_CANCEL", "UI_BOSS_DEAD"), new("UI_WORSHIP_CAMP_LEADER_STATUE_END", "UI_SELECT_CAMP_LEADER_STATUE")],
            EventManager.GetEventName2Value());
    }

    [Fact]
    public void Raising_makes_no_garbage()
    {
        EventManager.AddListener("E", static _ => { });
        // One event goes ahead, so that costs of the first call are not measured. The static
        // lambdas capture nothing and add no garbage of their own.
        EventManager.Dispatch("E");
        Assert.Equal(0, Garbage.Of(static () => EventManager.Dispatch("E")));
    }

    void First(object? value) => heard.Add($"first {value}");
    void Second(object? value) => heard.Add($"second {value}");
}
