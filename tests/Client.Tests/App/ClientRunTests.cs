/*
 * Drives a complete client on a NullWindow from the login through character selection, a zone,
 * battles and a battle video, and back to the login. Lead is the shared route, which PackTests
 * also runs against packed bundles. Its steps end in Reach, which waits for an event and then
 * checks the mode; Enter starts the loading of a map before that wait.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace Client.Tests;

public sealed class ClientRunTests : IDisposable
{
    readonly TempFolder data = new();

    public void Dispose() => data.Dispose();

    [Fact]
    public void The_whole_client_leads_through_all_modes_and_back_time_and_again()
    {
        List<string> first = [];
        // The faults of the first round are the measure for the later ones, so a fault that only a
        // repeated run brings fails the test.
        for (var round = 0; round < 5; round++)
        {
            using Logged log = new();
            Screen.Window = new NullWindow();
            using ClientRun run = new(EmptyWorld.Content, System.IO.Path.Combine(data.Path, round.ToString()));
            Lead(run);
            Assert.DoesNotContain(log.Faults, line => line.Contains("Exception"));
            if (round == 0) first = log.Faults;
            else Assert.Equal(first, log.Faults);
        }
    }

    /// <summary>From before the login through everything and back.</summary>
    internal static void Lead(ClientRun run)
    {
        Reach(run, EventConst.OPEN_UI, UIPanelName.PANEL_LOGIN, manager => manager.IsLoginFramework());
        PLAYER.InitPlayer(new ActorInfo { uid = 5, id = 8 });
        EventManager.Dispatch(EventConst.CHANGE_SELECT_CHARACTER);
        Reach(run, EventConst.UI_ENTER_ZONE_PLAY_ANIM, null, manager => manager.IsSelectedFramework());
        Enter(run, 1001, manager => manager.IsZoneFramework() && PLAYER.CurrentActor);
        Enter(run, 9002, manager => manager.IsBattleFramework());
        Enter(run, 1301, manager => manager.IsBattleFramework());
        Enter(run, 2801, manager => manager.IsBattleVideoFramework());
        EventManager.Dispatch(EventConst.RESTART_LOGIN);
        Reach(run, EventConst.OPEN_UI, UIPanelName.PANEL_LOGIN, manager => manager.IsLoginFramework());
    }

    static void Enter(ClientRun run, int zone, Predicate<FrameworkManager> isThere)
    {
        LoadingManager.Inst.StartLoading(new MSG_GC_ENTER_ZONE { MapId = zone });
        Reach(run, EventConst.CLOSE_UI, UIPanelName.PANEL_LOADING, isThere);
    }

    static void Reach(ClientRun run, string name, object? value, Predicate<FrameworkManager> isThere)
    {
        var isHeard = false;
        // Hearing begins after the caller has set the step going, so only what is dispatched from
        // here on counts.
        EventManager.AddListener(name, Hear);
        Assert.True(run.StepUntil(() => isHeard, 60), $"{name} {value} doesn't come");
        EventManager.RemoveListener(name, Hear);
        Assert.True(isThere(FrameworkManager.Inst));

        // A match stays once made, and the same event with another value is passed over. A null
        // value waits for an event that carries none.
        void Hear(object? heard) => isHeard |= Equals(heard, value);
    }
}
