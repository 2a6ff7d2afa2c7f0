/*
 * Tests the resonance scene, where ResonanceController puts heroes on a row of stands, fits the
 * camera to the window and plays timed effects. The constructor adds the scene, steps frames until
 * it is loaded and opens it; only then can Stage be used. The tests compare Shown or the number of
 * children under the stands before and after a call.
 */
using System.Linq;
using Resonance;

namespace Client.Tests;

public sealed class ResonanceTests : IDisposable
{
    readonly EmptyWorld world = new();

    public ResonanceTests()
    {
        ResManager.Inst.InitResData();
        var load = Scenes.Load("Scene_Resonance", add: true);
        Frames.Until(() => load.Done, .02f);
        Stage.OpenResonanceScene();
    }

    static ResonanceController Stage => ResonanceController.Inst;
    /// <summary>
    /// Gives the hero of each stand in order and 0 for an empty one, so a gap stays visible.
    /// </summary>
    static int[] Shown => [.. Stage.positionGrid.Select(static stand => stand.IsEmpty() ? 0 : stand.CurHero!.GetHeroId())];

    public void Dispose()
    {
        // The window is shared with other tests, so its size has to be put back.
        Screen.Window.Resize(1280, 720, false);
        world.Dispose();
    }

    [Fact]
    public void Heroes_stand_in_the_order_of_the_list()
    {
        Stage.InitLineupHero("1003,0|broken|1002,0|1003,0");
        // The broken entry keeps its stand empty instead of moving the others up, and the same
        // hero may stand twice.
        Assert.Equal([1003, 0, 1002, 1003, 0], Shown);
        var first = Stage.GetHeroTransformByHeroId(1003)!;

        // Of the two 1003 the first one goes and the other stays.
        Stage.RemoveHero(1003);
        Assert.Equal([0, 0, 1002, 1003, 0], Shown);
        // In the picture of this frame already.
        Assert.False(first.Object.ActiveSelf);

        Stage.CreateHero(2, 1001, 0);
        Stage.CreateHero(5, 1001, 0);
        FrameLoop.Step(.02f);
        // Stands count from 0: number 2 is the third, where 1001 replaces 1002. Number 5 lies past
        // the end and changes nothing.
        Assert.Equal([0, 0, 1001, 1003, 0], Shown);
        Assert.Equal(2, Stage.Object.AllInChildren<ActorPreview>(true).Count);
    }

    [Theory]
    [InlineData(2560, 1080)]
    [InlineData(1280, 800)]
    [InlineData(960, 1040)]
    [InlineData(600, 1080)]
    public void All_stands_are_in_the_picture_whatever_the_window(int width, int height)
    {
        Screen.Window.Resize(width, height, false);
        FrameLoop.Step(.02f);
        foreach (var stand in Stage.positionGrid)
            foreach (var side in (float[])[-1.2f, 1.2f])
                Assert.InRange(Stage.curCamera!.WorldToViewport(stand.Transform.ToWorld(new(side, 0, 0))).X, 0, 1);
    }

    [Fact]
    public void Effects_end_after_their_time_and_unknown_ones_make_nothing()
    {
        var stands = Stage.positionGrid.Select(static stand => stand.Transform.ChildCount).ToArray();
        var spirit = Stage.AddEffect("Spirit", new(0, 0, -2))!;
        Assert.Equal(new Vector3(0, 0, -2), Stage.sceneEffectNode!.Transform.LocalPosition);
        Stage.AddUIEffect("Resonance", default);
        // One effect is made for each stand, as its child.
        Assert.Equal(stands.Select(static count => count + 1), Stage.positionGrid.Select(static stand => stand.Transform.ChildCount));
        Assert.Null(Stage.AddEffect("nobody", default));
        Stage.AddUIEffect("nobody", default);
        // Lets 9 seconds pass, after which both effects must be gone and the stands have their old
        // children.
        for (var i = 0; i < 90; i++) FrameLoop.Step(.1f);
        Assert.True(spirit == null);
        Assert.Equal(stands, Stage.positionGrid.Select(static stand => stand.Transform.ChildCount));
    }
}
