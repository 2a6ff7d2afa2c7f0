/*
 * Checks how scripts listen to game events and how the timers of LuaUIDelayComponent run. Scripts
 * add listeners by number, and both Lua and C# dispatch to them. The timer tests hang the
 * component on a SceneObject, hand it to Lua as timers and move the clock with Frames. What was
 * called is written to Lua globals such as heard, log and calls, so order and count can be read
 * afterwards.
 */
using CustomEventSystem;
using Platform.Core;

namespace Client.Tests.Scripts;

public sealed class EventTests : ScriptTest
{
    [Fact]
    public void ScriptsHearEventsByNumberUntilTheyStop()
    {
        Run("""
            heard = ''
            function hear(...) heard = heard .. select('#', ...) end
            module = { hear = function(self, value) heard = heard .. (self == module and 'm' or '?') .. tostring(value) end }
            first = LuaEventManager.AddListener(Event.START_INIT_GAME, hear)
            second = LuaEventManager.AddListener(Event.START_INIT_GAME, hear)
            third = LuaEventManager.AddListener(Event.START_INIT_GAME, module.hear, module)
            LuaEventManager.Dispatch(Event.START_INIT_GAME)
            LuaEventManager.RemoveListener(first)
            LuaEventManager.RemoveListener(first)
            """);
        EventManager.Dispatch(EventConst.START_INIT_GAME, 7);
        // The first dispatch gives 0, 0 and mnil, as no argument was sent and the module came as
        // self. After first is removed, twice without harm, the 7 from C# gives 1 and m7.
        Assert.Equal("00mnil1m7", Run("return heard"));
        Assert.Equal(true, Run("return second.evtType == 'START_INIT_GAME' and second.luaFunc == hear and first.luaFunc == nil"));
        Run("LuaEventManager.ClearAllEventListener() LuaEventManager.Dispatch(Event.START_INIT_GAME) LuaEventManager.RemoveListener(second)");
        Assert.Equal("00mnil1m7", Run("return heard"));
        // Clearing silenced the scripts' listeners, and yet HasListener still answers true for
        // this event.
        Assert.Equal(true, Run("return LuaEventManager.HasListener(Event.START_INIT_GAME)"));
    }

    /// <summary>
    /// A number without a name comes back as its own digits, as 500 does.
    /// </summary>
    [Theory]
    [InlineData(14, "START_INIT_GAME")]
    [InlineData(49, "UI_BOSS_DEAD")]
    [InlineData(64, "UI_SELECT_CAMP_LEADER_STATUE")]
    [InlineData(500, "500")]
    public void ANumberNamesAnEvent(short id, string type)
    {
        _ = Lua;
        LuaEventManager.GetEvtTypeByDict(id, out var found);
        Assert.Equal(type, found);
    }

    [Fact]
    public void TimersFollowTheClockOfTheirObject()
    {
        var o = new SceneObject("Clock");
        Lua.Set("timers", o.Add<LuaUIDelayComponent>());
        Run("""
            log = ''
            function tell(text) return function() log = log .. text end end
            now = timers:AddDelayAction(0, tell 'now ')
            timers:AddDelayAction(0.5, tell 'half ')
            timers:AddRepeatAction(1, tell 'second ', false)
            stopped = timers:AddDelayAction(0.5, tell 'never ')
            timers:RemoveAction(stopped)
            own = timers:AddRepeatAction(0, function() log = log .. 'own ' timers:RemoveAction(own) end, false)
            """);
        // A delay of 0 is called at once, within AddDelayAction, and gives 0 in place of a handle.
        Assert.Equal("now ", Run("return log"));
        Assert.Equal(0, Run("return now"));
        var log = "";
        Time.Scale = 2;
        // At double speed a frame of 0.1875 lasts 0.375 seconds of game time. So 0.5 is passed in
        // frame 2 (0.75), and the seconds in frames 3 (1.125), 6 (2.25) and 8 (3.0). own removes
        // itself in its first call.
        for (var i = 1; i <= 8; i++)
        {
            Frames(1, 0.1875f);
            log += i + Lua.Get<string>("log")!;
            Run("log = ''");
        }
        Assert.Equal("1now own 2half 3second 456second 78second ", log);
    }

    [Fact]
    public void ARepeatedCallKeepsItsPeriodOverLongFrames()
    {
        Lua.Set("timers", new SceneObject("Clock").Add<LuaUIDelayComponent>());
        Run("frame, log = 0, '' timers:AddRepeatAction(1, function() log = log .. frame end, false)");
        for (var i = 1; i <= 8; i++)
        {
            Lua.Set("frame", i);
            Frames(1, 0.375f);
        }
        // The calls fall due at 1, 2 and 3 seconds, reached in frames 3, 6 and 8. Counting anew
        // from each late call would put the third at 3.375, in frame 9.
        Assert.Equal("368", Run("return log"));
    }

    [Fact]
    public void ATimerMayAddOneForTheSameFrameButNeverHoldsUpTheGame()
    {
        Lua.Set("timers", new SceneObject("Clock").Add<LuaUIDelayComponent>());
        Run("calls = 0 function again() calls = calls + 1 timers:AddDelayAction(0.001, again) end timers:AddDelayAction(0.001, again)");
        Frames(1);
        // The timer and the one that it adds run in the same frame, but the next has to wait. That
        // makes two calls a frame, and 8 after four frames.
        Assert.Equal(2, Run("return calls"));
        Frames(3);
        Assert.Equal(8, Run("return calls"));
    }

    [Fact]
    public void AFailingTimerIsToldAndOnesOfADisabledObjectEnd()
    {
        var o = new SceneObject("Clock");
        var timers = o.Add<LuaUIDelayComponent>();
        Lua.Set("timers", timers);
        Run("calls = 0 timers:AddDelayAction(0.1, function() calls = calls + 1 error('late') end)");
        Frames(3, 0.2f);
        // An error does not use up the delayed call: it is tried again in each of the three
        // frames, though the log tells of it once.
        Assert.Equal(3, Run("return calls"));
        Assert.Contains("Clock  ---> test:1: late\n", Assert.Single(Log));
        o.SetActive(false);
        // Switching off removed the timer, so switching on again must not revive it.
        o.SetActive(true);
        Frames(3);
        Assert.Equal(3, Run("return calls"));
        // From here timers outlast the disabling, so the call may still come once the object is
        // active again.
        timers.IsRemoveOnDisable = false;
        Run("timers:AddDelayAction(1, function() calls = 10 end)");
        o.SetActive(false);
        Frames(8);
        o.SetActive(true);
        Frames(4);
        Assert.Equal(10, Run("return calls"));
    }
}
