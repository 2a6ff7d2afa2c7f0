/*
 * Checks the timing of the stage that shows won cards, hero after hero. A test starts a show on
 * the tool, lets frames run, and compares the heroes now visible with the events noted in told.
 * Times are chosen 0.2 seconds before or after a multiple of Slot, to see both sides of a change.
 * Ending a show early must also silence its events.
 */
using System.Linq;
using CustomEventSystem;
using Engine;

namespace Client.Tests;

public sealed class CardShowTests : IDisposable
{
    // Seconds from one hero to the next.
    const float Slot = 2;

    readonly EmptyWorld world = new();
    readonly CardActorPreviewTool tool;
    /// <summary>
    /// Notes each finished card by its number, counted from 1, and then "end", in the order in
    /// which the events come.
    /// </summary>
    readonly List<string> told = [];
    readonly Logged log = new();

    public CardShowTests()
    {
        ResManager.Inst.InitResData();
        AnimDic.Init();
        _ = GameObjectPoolManager.Inst;
        tool = Objects.Copy(Resources.Load<SceneObject>("UI/Stage/Card")!).Get<CardActorPreviewTool>()!;
        EventManager.AddListener(EventConst.REFRESH_CARD_DATA, card => told.Add($"{(int)card!}"));
        EventManager.AddListener(EventConst.REFRESH_CARD_FINISHED, _ => told.Add("end"));
        tool.ResetActor();
    }

    public void Dispose()
    {
        log.Dispose();
        world.Dispose();
    }

    /// <summary>
    /// Previews without a hero report id 0 and are left out, so an empty stage gives an empty list.
    /// </summary>
    int[] Shown => [.. tool.Object.AllInChildren<ActorPreview>().Select(static hero => hero.GetHeroId()).Where(static id => id != 0)];

    /// <summary>
    /// At 1.8 seconds the first hero still stands alone; at 2.2 the second is there and card 1 is
    /// told. The third follows at 4.2, and at 6.2 both "3" and "end" have come.
    /// </summary>
    [Fact]
    public void Heroes_come_one_by_one_and_each_card_is_told_when_the_next_one_enters()
    {
        tool.ShowCardActors("1003|1001|1005");
        Frames.Run(Slot - 0.2f);
        Assert.Equal([1003], Shown);
        Assert.Empty(told);
        Frames.Run(0.4f);
        Assert.Equal([1001], Shown);
        Assert.Equal(["1"], told);
        Frames.Run(Slot);
        Assert.Equal([1005], Shown);
        Assert.Equal(["1", "2"], told);
        Frames.Run(Slot);
        // He stays in his armed pose.
        Assert.Equal([1005], Shown);
        Assert.Equal(["1", "2", "3", "end"], told);
        tool.CloseSeq();
        tool.ResetActor();
        Frames.Run(0.1f);
        // Still the four entries from before: clearing the stage tells nothing more.
        Assert.Equal(4, told.Count);
        Assert.Empty(Shown);
        Assert.Empty(log.Faults);
    }

    /// <summary>
    /// The bad card takes no slot of its own: at 2.2 seconds cards 1 and 2 are both told and the
    /// third hero stands there. It leaves a single line in the log.
    /// </summary>
    [Theory]
    [InlineData("9999")]
    [InlineData("")]
    [InlineData("x")]
    public void A_card_without_a_hero_costs_one_line_and_the_show_goes_on(string card)
    {
        tool.ShowCardActors($"1003|{card}|1001");
        Frames.Run(Slot + 0.2f);
        Assert.Equal(["1", "2"], told);
        Assert.Equal([1001], Shown);
        Frames.Run(Slot);
        Assert.Equal(["1", "2", "3", "end"], told);
        Assert.Single(log.Faults);
    }

    /// <summary>
    /// A show that is hidden neither goes on unseen nor resumes when its panel returns. After a
    /// reset only the newest show may tell anything, hence one "1" and one "end".
    /// </summary>
    [Fact]
    public void A_show_ends_with_its_panel_and_with_the_next_one()
    {
        tool.ShowCardActors("1003|1001|1005");
        Frames.Run(0.5f);
        tool.Object.SetActive(false);
        Frames.Run(Slot * 3);
        tool.Object.SetActive(true);
        Frames.Run(Slot * 3);
        Assert.Empty(told);
        tool.ResetActor();
        tool.ShowCardActors("1001|1005");
        Frames.Run(0.5f);
        tool.ResetActor();
        tool.ShowCardActors("1002");
        Frames.Run(0.5f);
        Assert.Equal([1002], Shown);
        Frames.Run(Slot * 3);
        Assert.Equal(["1", "end"], told);
        tool.ShowCardActors("1001|1005");
        tool.ResetActor();
        tool.ShowComposeCard(1004);
        Frames.Run(Slot * 3);
        Assert.Equal(["1", "end"], told);
        Assert.Equal([1004], Shown);
    }

    /// <summary>
    /// The soul's object exists from early on, but its renderer is off at 0.8 seconds and on by
    /// 1.4.
    /// </summary>
    [Fact]
    public void A_soul_is_unseen_until_its_hero_throws_his_arms_open()
    {
        tool.ShowComposeCard(1003);
        Frames.Run(0.8f);
        var soul = tool.Object.AllInChildren<BattleSoulActorPreview>().Single(static soul => soul.mObject != null).mObject!.GetInChildren<SkinnedRenderer>()!;
        Assert.False(soul.Enabled);
        Frames.Run(0.6f);
        Assert.True(soul.Enabled && soul.Object.ActiveInHierarchy);
    }
}
