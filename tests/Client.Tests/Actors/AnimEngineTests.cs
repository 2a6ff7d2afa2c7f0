/*
 * Checks how the animation engine orders starts, takeovers, breaks and ends. The constructor moves
 * its clock to 10, so the times expected below are absolute and not counted from zero. Anim
 * registers a row and returns an animation whose callbacks write into told, while the figure notes
 * in Asked what it is told to play. The two lists together show the order of callbacks and of play
 * requests.
 */
using System.Collections.Generic;
using Engine;

namespace Client.Tests;

public sealed class AnimEngineTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly Figure figure = Figure.At(default);
    readonly AnimEngine engine = new();
    readonly List<string> told = [];

    public AnimEngineTests()
    {
        engine.SetCaster(figure);
        engine.Process(10);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void An_undelayed_animation_starts_within_the_call_and_tells_of_its_end()
    {
        var anim = Anim(1, "a", 3.5f);
        engine.AddAnim(anim);
        Assert.Equal((11, 12.8f, 13.5f), (anim.PreStageTime, anim.PostStageTime, anim.EndTime));
        Assert.Equal(["start a"], told);
        // The clock goes to 13.25, 13.375 and 13.5: past the post stage at 12.8, then onto the end
        // at 10 + 3.5. Eighths are exact in a float, so the last step meets 13.5 without rounding.
        engine.Process(3.25f);
        Assert.True(!anim.PreStageDone || anim.PostStageStart);
        engine.Process(0.125f);
        engine.Process(0.125f);
        Assert.Equal(["start a", "before a", "before a", "done a"], told);
        Assert.True(engine.Cur == null && anim.Done && engine.IsPlaying("a") && engine.GetPlayingName() == "");
    }

    [Fact]
    public void Who_takes_over_breaks_the_one_before_but_never_one_that_is_done()
    {
        engine.AddAnim(Anim(1, "a", 1));
        engine.AddAnim(Anim(2, "b", 1, 0.5f));
        engine.Process(0.5f);
        Assert.Equal(["start a", "start b", "break a"], told);
        // The loop that begins when a skill ends.
        engine.Cur!.OnCasterAnimDone += () => engine.AddAnim(Anim(3, "c", 1));
        // At 11.5 b ends, 10.5 + 1, and its handler adds c within the same call. As b is already
        // done, no "break b" may follow.
        engine.Process(1);
        Assert.Equal(["start a", "start b", "break a", "before b", "done b", "start c"], told);
        Assert.Equal("c", engine.GetPlayingName());
    }

    [Fact]
    public void A_start_that_queues_another_starts_each_once()
    {
        var outer = Anim(1, "a", 1);
        // The handler is appended, so "start a" is noted first. Then b starts inside a's start,
        // and a, which asks for its clip afterwards, breaks it.
        outer.OnAnimStart += () => engine.AddAnim(Anim(2, "b", 1));
        engine.AddAnim(outer);
        Assert.Equal(["start a", "start b", "break b"], told);
        Assert.Equal(["b", "a"], figure.Asked);
        Assert.Equal("a", engine.GetPlayingName());
    }

    [Fact]
    public void Stopping_breaks_the_current_one_and_forgets_what_waits()
    {
        engine.AddAnim(Anim(1, "a", 5));
        engine.AddAnim(Anim(2, "b", 5, 1));
        engine.StopAll();
        // Reaches 12, past the 11 at which b was due.
        engine.Process(2);
        Assert.Equal(["start a", "break a"], told);
        Assert.Equal(["a", "stop"], figure.Asked);
        Assert.False(engine.IsPlaying("a"));
    }

    BaseAnim Anim(int id, string name, float length, float delay = 0)
    {
        AnimDic.Dic[id] = new AnimInfo { ID = id, Name = name, During = length };
        return new(figure, id, false, delay)
        {
            OnAnimStart = () => told.Add("start " + name),
            OnCasterAnimBeforeDone = () => told.Add("before " + name),
            OnCasterAnimDone = () => told.Add("done " + name),
            OnBreakDone = () => told.Add("break " + name),
        };
    }
}
