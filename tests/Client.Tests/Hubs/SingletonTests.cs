/*
 * Checks how a manager derived from Singleton comes to be: made on demand, taken from the scene,
 * or made again after its destruction. Counted is the probe. It counts its own InitAwake calls, so
 * a test can tell a real waking from a mere lookup.
 */
namespace Client.Tests;

public sealed class SingletonTests : IDisposable
{
    readonly EmptyWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_manager_is_made_on_the_host_when_first_asked_for()
    {
        var made = Counted.Inst;
        Assert.Same(world.Managers, made.Object);
        Assert.Equal(1, made.Wakings);
        Assert.Same(made, Counted.Inst);
    }

    [Fact]
    public void The_scenes_own_counts_and_a_second_one_stays_asleep()
    {
        var own = new SceneObject("own").Add<Counted>();
        var second = new SceneObject("second").Add<Counted>();
        Assert.Same(own, Counted.Inst);
        Assert.Equal((1, 0), (own.Wakings, second.Wakings));
    }

    [Fact]
    public void A_destroyed_manager_comes_back_but_not_while_the_game_quits()
    {
        Objects.DestroyNow(Counted.Inst);
        Assert.True(Counted.Inst);
        // The check above has already made a new one. It must go too, or the next read would find
        // it and tell nothing about the flag.
        Objects.DestroyNow(Counted.Inst);
        CFG.IsApplicationQuit = true;
        Assert.False(Counted.Inst);
    }

    sealed class Counted : Singleton<Counted>
    {
        public int Wakings;

        protected override void InitAwake() => Wakings++;
    }
}
