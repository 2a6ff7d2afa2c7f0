using CustomEventSystem;

namespace Client.Tests.Scripts;

/// <summary>The book of heroes and the cards before a real home server.</summary>
public sealed class HeroTests : ScreenTest
{
    [Fact]
    public void Cards_bring_a_hero_and_then_a_ring_which_is_absorbed()
    {
        Ui.Desk.Show("Panel_Cards");
        Draw();
        Assert.Equal("裴惊鸿", Text("Panel_Cards", "Result/Scroll/Name"));
        Assert.Equal(true, Run("return require 'Game.Me'.heroes[1002] ~= nil and not require 'UI.Heroes.Cards'.IsFree()"));
        Press("Panel_Cards", "Confirm");
        Draw();
        var hero = Convert.ToInt32(Run("local _, ring = next(require 'Game.Me'.rings) return ring.EquipedHeroId"));
        Assert.Equal("200", Text("Panel_Cards", "Jade/Number"));
        Ui.Desk.Close("Panel_Cards");

        EventManager.Dispatch(EventConst.OPEN_UI, new UIParams("Panel_Collection", hero));
        Frame(0.1f);
        Press("Panel_Collection", "Confirm");
        Until(() => Convert.ToInt32(Run($"return #require 'UI.Heroes.Rings'.WornBy({hero})")) == 1);
        Until(() => Text("Panel_Collection", "Window/Ring").StartsWith("学会"));
        Press("Panel_Collection", "Walk");
        Until(() => Convert.ToInt32(Run("return require 'Game.Me'.info.HeroId")) == hero);
        Assert.True(log.Count == 0, string.Join("\n", log));
    }

    [Fact]
    public void A_free_card_that_was_drawn_is_known_before_the_time_of_day()
    {
        Assert.Equal(false, Run("""
            TimeManager:SetServerTime '0'
            require 'Game.News'.Tell('World', { TaskList = {}, Counter = { Counters = { { CounterType = 42, CounterCount = 1 } } } })
            TimeManager:SetServerTime '1893456000'
            return require 'UI.Heroes.Cards'.IsFree()
            """));
    }

    [Theory]
    // The server's next midnight, or UTC's when it tells of none.
    [InlineData(1893484800)]
    [InlineData(0)]
    public void The_next_free_card_comes_with_the_servers_day(int nextDay)
    {
        const int midnight = 1893456000;
        Run($$"""
            TimeManager:SetServerTime '{{midnight + 60}}'
            require 'Game.News'.Tell('MSG_ZGC_COUNTER_INFO', { Counters = { { CounterType = 42, CounterCount = 1, NextTime = {{nextDay}} } } })
            """);
        var end = nextDay > 0 ? nextDay : midnight + 86_400;
        bool IsFreeAt(int time) => Run($"TimeManager:SetServerTime '{time}' return require 'UI.Heroes.Cards'.IsFree()") is true;
        Assert.Equal((false, false, true), (IsFreeAt(midnight + 60), IsFreeAt(end - 1), IsFreeAt(end)));
    }

    void Draw()
    {
        Press("Panel_Cards", "Confirm");
        Until(() => Ui.Desk.Panel("Panel_Cards").Transform.Find("Result")!.Object.ActiveSelf);
    }
}
