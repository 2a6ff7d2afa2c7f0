using CustomEventSystem;

namespace Client.Tests;

public sealed class GameManagerTests : IDisposable
{
    // There are no cameras, no interface and no tables, which costs a line each.
    readonly Logged log = new();
    readonly EmptyWorld world = new();

    public void Dispose()
    {
        world.Dispose();
        log.Dispose();
    }

    [Fact]
    public void Only_changes_worth_telling_are_told()
    {
        List<int> told = [];
        EventManager.AddListener("REFRESH_SERVER_PING", value => told.Add((int)value!));
        ServerPing ping = new(GameManager.Inst);
        foreach (var time in new[] { 40, 55, 62, 999, 999, 62 }) ping.Refresh(time);
        Assert.Equal([40, 62, 999, 62], told);
        Assert.Equal(-1000, GameManager.Inst.GetPing());
    }

    [Fact]
    public void One_failing_step_does_not_keep_the_next_from_running()
    {
        Assert.NotNull(GameManager.Inst);
        Assert.True(EventManager.HasListener("RESTART_LOGIN"));
        Assert.NotEmpty(log.Faults);
    }
}
