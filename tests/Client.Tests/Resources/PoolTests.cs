/*
 * Exercises GameObjectPool on templates written into a temporary folder, which App.ContentFolder
 * must point at before anything is taken. Tests take objects by path and give them back with
 * Recycle, at once or after some seconds. They then check who is handed out next and what still
 * hangs below the pool's node. Frames are stepped by hand, so the times are exact and need no real
 * waiting.
 */
using System.Linq;

namespace Client.Tests;

public sealed class PoolTests : IDisposable
{
    const string Path = "test";

    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();
    readonly GameObjectPool pool;

    public PoolTests()
    {
        // Gives five templates, test and test0 to test3. The four numbered ones are one more than
        // the three paths the pool keeps.
        foreach (var name in Enumerable.Range(0, 4).Select(i => Path + i).Prepend(Path)) folder.Write(name + ".template", "object " + name);
        App.ContentFolder = folder.Path;
        pool = new(new SceneObject("pools").Transform, PoolType.EFFECT_POOL, 3);
    }

    public void Dispose()
    {
        world.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void What_comes_back_is_handed_out_again()
    {
        var first = pool.GetObject(Path)!;
        var returns = 0;
        first.SetRecycleCallback(() => returns++);
        Assert.True(first is EffectRecycleObject && first.Object.ActiveSelf && first.IsEnabled());
        first.Recycle();
        // Giving back twice must count once. Otherwise the callback would run again and two takers
        // could get the same object.
        first.Recycle();
        Assert.Equal(1, returns);
        Assert.Same(pool.GetPoolNode(), first.Transform.Parent);
        Assert.Same(first, pool.GetObject(Path));
        // A new object comes out active, a reused one inactive but enabled, so its taker has to
        // switch it on.
        Assert.True(!first.Object.ActiveSelf && first.IsEnabled());
        Assert.NotSame(first, pool.GetObject(Path));
        Assert.Null(pool.GetObject("nothing"));
    }

    [Fact]
    public void It_goes_back_by_itself_when_its_time_is_over()
    {
        var timed = pool.GetObject(Path)!;
        timed.Recycle(2);
        var kept = pool.GetObject(Path)!;
        // A time of 0 sets no end: this one is still enabled after 2.1 seconds, when the other has
        // gone back.
        kept.Recycle(0);
        Frames.Run(1.9f);
        Assert.True(timed.IsEnabled());
        Frames.Run(0.2f);
        Assert.Equal((false, true), (timed.IsEnabled(), kept.IsEnabled()));
    }

    sealed class Brief : RecycleObjectComponent
    {
        protected override void OnStart() => Recycle(0.18f);
    }

    [Fact]
    public void What_is_brief_outlives_the_slow_frame_in_which_it_began()
    {
        var brief = new SceneObject().Add<Brief>();
        brief.SetPool(pool);
        // The frame in which OnStart asks for 0.18 seconds lasts 0.3. If it counted, the object
        // would vanish before it was ever seen, so only the next frame may end it.
        FrameLoop.Step(0.3f);
        Assert.True(brief.IsEnabled());
        FrameLoop.Step(0.3f);
        Assert.False(brief.IsEnabled());
    }

    sealed class Busy : RecycleObjectComponent
    {
        public int Updates { get; private set; }
        /// <summary>
        /// Does not call the base, and still the object must go back in time: the countdown may not
        /// depend on this override.
        /// </summary>
        protected override void OnUpdate() => Updates++;
    }

    [Fact]
    public void Who_derives_from_it_has_the_update_to_itself()
    {
        var busy = new SceneObject().Add<Busy>();
        busy.SetPool(pool);
        busy.Recycle(0.1f);
        Frames.Run(0.2f);
        Assert.Equal((false, true), (busy.IsEnabled(), busy.Updates > 0));
    }

    [Fact]
    public void Copies_that_nobody_can_get_any_more_are_gone_after_a_minute()
    {
        // Of twelve copies given back ten can be had again. The two beyond that stay for the time
        // being, and are gone between 59 and 61 seconds.
        var copies = Enumerable.Range(0, 12).Select(_ => pool.GetObject(Path)!).ToArray();
        foreach (var copy in copies) copy.Recycle();
        Frames.Run(59, 0.1f);
        Assert.Equal(12, pool.GetPoolNode().ChildCount);
        Frames.Run(2, 0.1f);
        Assert.Equal(10, pool.GetPoolNode().ChildCount);
        // The last one kept comes out first: copies 9, 8 and so on down to 0.
        Assert.Equal(copies[..10].Reverse(), Enumerable.Range(0, 10).Select(_ => pool.GetObject(Path)!));
    }

    [Fact]
    public void One_path_too_many_is_not_kept()
    {
        for (var i = 0; i < 4; i++) pool.GetObject(Path + i)!.Recycle();
        // The object of the fourth path is gone from the node only once a frame has passed.
        FrameLoop.Step(0.02f);
        Assert.Equal(3, pool.GetPoolNode().ChildCount);
    }

    [Fact]
    public void Clearing_spares_what_is_in_use()
    {
        var used = pool.GetObject(Path)!;
        var idle = pool.GetObject(Path)!;
        idle.Recycle();
        pool.ClearAllObject();
        FrameLoop.Step(0.02f);
        // A destroyed object counts as false. The one in use outlives the clearing and can still
        // be given back and taken again.
        Assert.True(used && !idle);
        used.Recycle();
        Assert.Same(used, pool.GetObject(Path));
    }

    [Fact]
    public void Taking_and_giving_back_makes_no_garbage()
    {
        // Builds the object beforehand, so that the measured round only reuses it.
        pool.GetObject(Path)!.Recycle();
        Assert.Equal(0, Garbage.Of(() =>
        {
            var taken = pool.GetObject(Path)!;
            taken.SetActive(true);
            taken.Recycle();
        }));
    }
}
