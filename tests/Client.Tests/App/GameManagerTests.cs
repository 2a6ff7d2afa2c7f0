/*
 * Checks what GameManager and ServerPing tell about the ping, and the way back to the login, in an
 * EmptyWorld where parts of the start fail. Ping results are heard as REFRESH_SERVER_PING events.
 */
using CustomEventSystem;

namespace Client.Tests;

public sealed class GameManagerTests : IDisposable
{
    // There are no cameras, no interface and no tables, which costs a line each.
    readonly Logged log = new();
    readonly EmptyWorld world = new();

    public void Dispose()
    {
        // The log goes last, so that it still takes what is written while the world is cleared
        // away.
        world.Dispose();
        log.Dispose();
    }

    [Fact]
    public void Only_changes_worth_telling_are_told()
    {
        List<int> told = [];
        EventManager.AddListener("REFRESH_SERVER_PING", value => told.Add((int)value!));
        ServerPing ping = new(GameManager.Inst);
        // 40 is told, 55 isn't, 62 is although it lies only 7 above the 55 before it, and the
        // second 999 is silent.
        foreach (var time in new[] { 40, 55, 62, 999, 999, 62 }) ping.Refresh(time);
        Assert.Equal([40, 62, 999, 62], told);
        Assert.Equal(-1000, GameManager.Inst.GetPing());
    }

    [Fact]
    public void A_machine_that_answers_no_echo_is_not_called_slow()
    {
        List<object?> told = [];
        EventManager.AddListener("REFRESH_SERVER_PING", told.Add);
        new ServerPing(GameManager.Inst).Start("nowhere.invalid");
        // A hundred steps of 0.1 make ten seconds in which no ping may be told.
        for (var i = 0; i < 100; i++) FrameLoop.Step(.1f);
        Assert.Empty(told);
    }

    [Fact]
    public void The_way_back_to_the_login_works_although_steps_of_the_start_failed()
    {
        Assert.Equal(-1000, GameManager.Inst.GetPing());
        Assert.NotEmpty(log.Faults);
        PLAYER.uid = 12;
        FrameworkManager.Inst.ChangeScene(SceneType.SCENE_ZONE);
        EventManager.Dispatch("RESTART_LOGIN");
        Assert.Equal((-1, true), (PLAYER.uid, FrameworkManager.Inst.IsLeavingMaps));
    }
}
