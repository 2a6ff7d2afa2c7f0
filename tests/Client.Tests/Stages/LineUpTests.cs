/*
 * Checks how ArenaActorPreviewTool puts a line-up on its two stages and how the cameras paint
 * them. A line-up is a text of entries split by a bar, each with an identifier, a hero and a god
 * form. The heroes appear over several frames, so a test gives the text, runs frames and then
 * compares Shown, while log collects the faults reported on the way.
 */
using System.Linq;
using Engine;

namespace Client.Tests;

public sealed class LineUpTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly ArenaActorPreviewTool tool;
    readonly Logged log = new();

    public LineUpTests()
    {
        ResManager.Inst.InitResData();
        AnimDic.Init();
        _ = GameObjectPoolManager.Inst;
        SettingConfig.DisplayQuality = 1;
        tool = Objects.Copy(Resources.Load<SceneObject>("UI/Stage/Arena")!).Get<ArenaActorPreviewTool>()!;
    }

    public void Dispose()
    {
        log.Dispose();
        world.Dispose();
    }

    /// <summary>Stage, place, hero and god form of each.</summary>
    string[] Shown => [.. tool.Object.AllInChildren<ActorPreview>().Where(static hero => hero.GetHeroId() != 0)
        .Select(static hero => $"{hero.Transform.Parent!.Parent!.Name[^1]} {hero.Transform.Parent.Name} {hero.GetHeroId()} {hero.GetHeroGodId()}")];

    [Fact]
    public void Places_are_numbered_on_over_both_stages()
    {
        // The place comes from the order, not from the first number: 7, 8000000000 and 9 stand at
        // 1, 2 and 3. The second one is too large for 32 bits and must not spoil its entry.
        tool.ShowArenaActors("7,1002,0|8000000000,1005,5|9,1001,0");
        Frames.Run(0.2f);
        Assert.Equal(["1 Pos1 1002 0", "1 Pos2 1005 5", "2 Pos3 1001 0"], Shown);
        tool.SetShowState("Team");
        tool.UseArenaDetailPos(true);
        tool.ShowArenaActors("1,1001,0|2,1002,0|3,1003,0|4,1004,0");
        Frames.Run(0.2f);
        // The detail layout has three places on the first stage, so the fourth hero begins the
        // second one.
        Assert.Equal(["1 DetailPos1 1001 0", "1 DetailPos2 1002 0", "1 DetailPos3 1003 0", "2 DetailPos4 1004 0"], Shown);
        tool.ShowArenaActors("");
        Frames.Run(0.2f);
        // An empty text is no line-up and leaves the four heroes where they are, without a fault.
        Assert.Equal(4, Shown.Length);
        Assert.Empty(log.Faults);
    }

    /// <summary>
    /// Reading stops at the first broken entry: with "2,x,0" in the middle, the sound third entry
    /// isn't shown either. A bar at the end makes an empty entry, which also costs a line.
    /// </summary>
    [Theory]
    [InlineData("1,1001,0|", 1)]
    [InlineData("1,1001,0|2,x,0|3,1002,0", 1)]
    [InlineData("1,1001,0|2,1002|3,1003,0", 1)]
    // A hero without a place is left out.
    [InlineData("1,1001,0|2,1002,0|3,1003,0|4,1004,0|5,1005,0|6,1001,0|7,1002,0", 6)]
    public void A_broken_entry_costs_one_line(string heroes, int shown)
    {
        tool.SetShowState("Rank");
        tool.ShowArenaActors(heroes);
        Frames.Run(0.5f);
        Assert.Equal(shown, Shown.Length);
        Assert.Single(log.Faults);
    }

    [Fact]
    public void The_next_line_up_replaces_one_that_is_still_coming()
    {
        tool.ShowArenaActors("1,1001,0|2,1002,0|3,1003,0");
        Frames.Run(0.04f);
        // The time is long enough for one or two of the three, so the replacement meets a line-up
        // that is really half done.
        Assert.InRange(Shown.Length, 1, 2);
        tool.ShowArenaActors("4,1004,0");
        Frames.Run(0.3f);
        // Neither the heroes already shown nor those still due may turn up beside the new one.
        Assert.Equal(["1 Pos1 1004 0"], Shown);
    }

    [Fact]
    public void A_line_up_that_was_closed_halfway_is_complete_when_it_opens_again()
    {
        tool.ShowArenaActors("1,1001,0|2,1002,0|3,1003,0");
        Frames.Run(0.04f);
        tool.Object.SetActive(false);
        Frames.Run(0.3f);
        tool.Object.SetActive(true);
        Frames.Run(0.3f);
        Assert.Equal(["1 Pos1 1001 0", "1 Pos2 1002 0", "2 Pos3 1003 0"], Shown);
        tool.Object.SetActive(false);
        // Given while closed, the line-up has to wait and then replace the one that was complete
        // before.
        tool.ShowArenaActors("4,1004,0");
        tool.Object.SetActive(true);
        Frames.Run(0.3f);
        Assert.Equal(["1 Pos1 1004 0"], Shown);
        Assert.Empty(log.Faults);
    }

    [Fact]
    public void Only_the_chosen_layout_paints()
    {
        foreach (var state in (string[])["Rank", "Team", "Rank"])
        {
            tool.SetShowState(state);
            // Passing true finds the cameras of the hidden layouts too. A camera counts as
            // painting if it runs or merely holds a target, so a forgotten target is noticed.
            var painting = tool.Object.AllInChildren<Camera>(true).Where(static eye => eye.IsRunning || eye.Target != null).ToArray();
            Assert.Equal(2, painting.Length);
            Assert.All(painting, eye => Assert.Equal(state + "State", eye.Transform.Parent!.Parent!.Name));
            Assert.Equal([tool.targetImage1!.Texture, tool.targetImage2!.Texture], painting.Select(static eye => eye.Target));
        }
        tool.Object.SetActive(false);
        tool.SetShowState("Team");
        // Choosing a layout while the panel is closed must not create pictures.
        Assert.All(tool.Object.AllInChildren<Camera>(true), static eye => Assert.Null(eye.Target));
    }

    [Fact]
    public void New_pictures_are_painted_at_once_and_then_by_turns()
    {
        tool.SetShowState("Rank");
        // Each number is the sum of the stage numbers whose cameras run in that frame: 3 means
        // both, 1 or 2 means one alone. The expected course is 3, then 1 and 2 in either order,
        // then the first of these again.
        int[] painting = [.. Enumerable.Range(0, 4).Select(_ =>
        {
            Frames.Run(0.02f);
            return tool.Object.AllInChildren<Camera>().Sum(static eye => !eye.IsRunning ? 0 : eye.Transform.Parent!.Name[^1] - '0');
        })];
        Assert.Equal(3, painting[0]);
        Assert.Equal([1, 2], painting[1..3].Order());
        Assert.Equal(painting[1], painting[3]);
    }
}
