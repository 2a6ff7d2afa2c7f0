/*
 * Checks that a message dispatcher calls its listeners as often as they are due, bears changes
 * during a dispatch and forgets them on Stop. The callbacks write to one list, which shows who was
 * called and in which order.
 */
namespace Zone.Tests.Messages;

public class MessageDispatcherTests
{
    const TriggerMessageType Type = TriggerMessageType.Dead;

    readonly MessageDispatcher dispatcher = new();
    readonly List<string> calls = [];

    void First(object? payload) => calls.Add($"first {payload}");

    /// <summary>
    /// Changes the list of listeners from inside a dispatch: it takes itself off and puts First on.
    /// </summary>
    void Leaving(object? payload)
    {
        calls.Add("leaving");
        dispatcher.RemoveListener(Type, Leaving);
        dispatcher.AddListener(Type, First);
    }

    [Fact]
    public void A_callback_counts_as_often_as_it_was_added()
    {
        dispatcher.AddListener(Type, First);
        dispatcher.AddListener(Type, First);
        dispatcher.RemoveListener(Type, First);
        dispatcher.Dispatch(Type, 1);
        Assert.Equal(["first 1"], calls);
        dispatcher.RemoveListener(Type, First);
        dispatcher.Dispatch(Type, 2);
        Assert.Single(calls);
        // The type still counts as subscribed after its last callback has gone; only Stop clears
        // that.
        Assert.True(dispatcher.Subscribed(Type));
    }

    [Fact]
    public void Changes_during_a_dispatch_count_from_the_next_one()
    {
        dispatcher.AddListener(Type, Leaving);
        dispatcher.Dispatch(Type, 1);
        Assert.Equal(["leaving"], calls);
        // First, added during the first dispatch, is called only now, and Leaving no longer is.
        dispatcher.Dispatch(Type, 2);
        Assert.Equal(["leaving", "first 2"], calls);
    }

    [Fact]
    public void Stopping_forgets_the_subscribers()
    {
        dispatcher.AddListener(Type, First);
        dispatcher.Stop();
        // Started again, so that the silence comes from the forgotten listeners and not from being
        // stopped.
        dispatcher.Start();
        dispatcher.Dispatch(Type, 1);
        Assert.Empty(calls);
        Assert.False(dispatcher.Subscribed(Type));
    }
}
