using System.Linq;
using CustomEventSystem;
using Helpers;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using static CustomEventSystem.EventConst;

namespace Client.Tests.Stages;

/// <summary>The digging game, led by its events, before a server that writes down what it is told.</summary>
public sealed class ShovelTests : IDisposable
{
    /// <summary>
    /// The length of one step. Times in the tests are reached in whole steps, so they are chosen
    /// with a margin around the moment in question.
    /// </summary>
    const float Frame = 1 / 60f;

    readonly EmptyWorld world = new();
    readonly Peer server;
    readonly SceneObject game;
    readonly List<string> told = [];
    /// <summary>The row of the last strip that was run on.</summary>
    int strip;

    public ShovelTests()
    {
        // Fixes the random choices, so a run can be repeated.
        Chance.Seed(5);
        ResManager.Inst.InitResData();
        server = new();
        ShovelGameManager.Inst().SetShovelGameRewards(new MSG_ZGC_SHOVEL_GAME_START { RewardIdList = { 1, 2, 3, 4, 1, 2 }, PassRewardId = 3 });
        // Writes down each event without its first 11 characters, the common "SHOVELGAME_".
        // TrimEnd drops the blank that remains when an event has no value.
        foreach (var name in (string[])[SHOVELGAME_GAMEOVER, SHOVELGAME_OPENBOX, SHOVELGAME_REFRESH_BLOOD, SHOVELGAME_INITREWARDS])
            EventManager.AddListener(name, value => told.Add($"{name[11..]} {value}".TrimEnd()));
        var canvas = SceneObject.Create<RectTransform>("Canvas");
        canvas.Add<Canvas>();
        game = Objects.Copy(Platform.Files.Resources.Load<SceneObject>("UI/Widget/ShovelGame/Game")!, canvas.Transform);
    }

    SGDungeonController Panel => game.Get<SGDungeonController>()!;
    SGPlayerController Runner => game.GetInChildren<SGPlayerController>()!;
    /// <summary>
    /// Cuts the frame number off the sprite's name, so all pictures of one movement read alike.
    /// </summary>
    string Shown => Runner.Object.Get<TowerAnim>()!.image!.Sprite!.Name.TrimEnd("0123456789".ToCharArray());
    /// <summary>
    /// The ground lies at -150, so 0 means that he stands on it.
    /// </summary>
    float Height => Runner.Transform.LocalPosition.Y + 150;

    public void Dispose()
    {
        world.Dispose();
        server.Dispose();
    }

    [Fact]
    public void Rewards_lie_in_the_half_of_the_strip_where_they_belong()
    {
        var slots = StripSlots.Between(500, 1500, 250);
        // The upper end is left out: 1500 is no slot.
        Assert.Equal([500, 750, 1000, 1250], slots);
        var taken = StripSlots.TakeFor([7, 8, 9], slots);
        Assert.Equal([7, 8, 9], taken.Select(one => one.Id));
        // With 1000 as the middle, the first reward gets one of the two lower slots and the others
        // get both upper ones.
        Assert.Equal([true, false, false], taken.Select(one => one.X < 1000));
        // TakeFor removes what it hands out from the list, so the unused lower slot is what
        // remains.
        Assert.Equal([taken[0].X == 500 ? 750 : 500], slots);
        // More than there is room for.
        Assert.Equal(4, StripSlots.TakeFor([.. Enumerable.Range(1, 20)], StripSlots.Between(500, 1500, 250)).Count);
        // A step of 0 would never reach the end; it gives the start alone.
        Assert.Equal([500], StripSlots.Between(500, 1500, 0));
    }

    [Fact]
    public void The_chest_ends_a_run_and_the_server_hears_of_it_two_seconds_later()
    {
        Tell(SHOVELGAME_BEGIN, false);
        Assert.Equal(["INITREWARDS 3"], told);
        Panel.OnTouchItem(TriggerType.Reward);
        Panel.OnTouchItem(TriggerType.End);
        Assert.Equal(["GAMEOVER", "OPENBOX"], told[1..]);
        Run(1.9f);
        // Beginning sends an empty message. The report on the run is still held back, just short
        // of two seconds.
        Assert.Equal(["{ }"], Heard());
        // What he falls on now doesn't count any more.
        Panel.OnTouchItem(TriggerType.Reward);
        Run(0.2f);
        // Heard gives what has come since it was last asked, so the first message isn't here
        // again. The count is 1, not 2: the reward touched after the chest was ignored.
        Assert.Equal([Report(1, 3, true)], Heard());
        Tell(SHOVELGAME_GAMEOVER_IMMEDIATELY);
        game.SetActive(false);
        // The run is already reported, so neither the immediate end nor the closing may send it a
        // second time.
        Assert.Empty(Heard());
    }

    [Fact]
    public void A_closed_panel_reports_the_run_that_ended_at_once_and_the_next_one_begins_anew()
    {
        Tell(SHOVELGAME_BEGIN, false);
        Panel.OnTouchItem(TriggerType.End);
        game.SetActive(false);
        // Closing can't wait for the two seconds, as the timed call goes with the panel, so the
        // report is sent there and then.
        Assert.Equal(["{ }", Report(0, 3, true)], Heard());
        game.SetActive(true);
        Assert.Equal(SGDungeonController.GameState.NONE, Panel.curGameState);
        Tell(SHOVELGAME_BEGIN, false);
        Panel.OnTouchItem(TriggerType.Reward);
        Run(3);
        Assert.Equal(["{ }"], Heard());
        // He is in the middle of it: a continuation neither asks nor forgets.
        Tell(SHOVELGAME_BEGIN, true);
        Tell(SHOVELGAME_GAMEOVER_IMMEDIATELY);
        // The reward touched before the continuation still counts, and there is no second empty
        // message. The health is asked for because he may have been hurt during the 3 seconds.
        Assert.Equal([Report(1, Runner.GetCurHp(), false)], Heard());
        Objects.DestroyNow(game);
        Assert.Empty(Heard());
    }

    [Fact]
    public void Who_passes_over_the_chest_has_lost_a_second_after_the_strip_stands_still()
    {
        Tell(SHOVELGAME_BEGIN, false);
        // Nothing can be touched.
        Runner.Object.Get<BoxCollider2D>()!.Enabled = false;
        // Long enough for the whole strip to run through and the further second after it.
        Run(35);
        Assert.Equal(SGDungeonController.GameState.OVER, Panel.curGameState);
        Assert.Equal(["{ }", Report(0, 3, false)], Heard());
    }

    [Fact]
    public void The_first_death_can_be_taken_back_the_second_one_not()
    {
        Tell(SHOVELGAME_BEGIN, false);
        Runner.OnHit();
        Runner.OnHit();
        // The second hit falls into the time in which he is spared, so 3 becomes 2 and not 1.
        Assert.Equal(2, Runner.GetCurHp());
        Run(0.1f);
        Assert.Equal("Hit", Shown);
        Run(0.6f);
        Assert.Equal("Run", Shown);
        Die();
        // There is no GAMEOVER yet: at the first death he waits for the decision about a revival.
        Assert.Equal(["REFRESH_BLOOD 2", "REFRESH_BLOOD 1", "REFRESH_BLOOD 0"], told[1..]);
        Run(0.2f);
        Assert.Equal("Dead", Shown);

        Tell(SHOVELGAME_STOP, true);
        Run(0.5f);
        Tell(SHOVELGAME_REVIVE);
        // He comes back with full health at his starting place.
        Assert.Equal((3, 78.5f), (Runner.GetCurHp(), Runner.Transform.LocalPosition.X));
        Run(1.5f);
        Runner.OnHit();
        Tell(SHOVELGAME_STOP, false);
        Run(0.9f);
        Runner.OnHit();
        // Both hits are without effect. The first comes in the pause; the second comes 0.9 s after
        // it, so the 1.5 s in the pause have not used up his protection.
        Assert.Equal(3, Runner.GetCurHp());
        Run(0.2f);
        told.Clear();
        Die();
        Assert.Equal(["REFRESH_BLOOD 2", "REFRESH_BLOOD 1", "REFRESH_BLOOD 0", "GAMEOVER"], told);
    }

    [Fact]
    public void Whoever_is_hurt_at_the_end_or_in_a_pause_does_not_run_on_the_spot()
    {
        Tell(SHOVELGAME_BEGIN, false);
        Runner.OnHit();
        Run(0.1f);
        Tell(SHOVELGAME_STOP, true);
        Run(1);
        // The time of being hurt is long over, but in a pause the picture has to stay. Going back
        // to running would make him run on the spot.
        Assert.Equal("Hit", Shown);
        Tell(SHOVELGAME_STOP, false);
        Run(0.1f);
        Assert.Equal("Run", Shown);
        Runner.OnHit();
        Panel.OnTouchItem(TriggerType.End);
        Run(0.7f);
        // The strip stands still after the chest, so he ends up idle and not running when the hurt
        // is over.
        Assert.Equal("Idle", Shown);
    }

    [Fact]
    public void He_jumps_twice_before_he_lands()
    {
        Tell(SHOVELGAME_JUMP);
        Run(0.5f);
        Assert.Equal(174, Height, 2f);
        Tell(SHOVELGAME_JUMP);
        Run(0.4f);
        Assert.Equal(230, Height, 2f);
        Tell(SHOVELGAME_JUMP);
        Run(0.1f);
        // A third jump in the air is refused: he is already sinking from the 230 of the second
        // one.
        Assert.InRange(Height, 180, 229);
        Run(0.6f);
        // Landing puts him exactly on the ground, so no remainder adds up over several jumps.
        Assert.Equal((0, "Run"), (Height, Shown));
        Tell(SHOVELGAME_JUMP);
        Run(0.1f);
        Tell(SHOVELGAME_STOP, true);
        var high = Height;
        Run(0.2f);
        // The pause holds him in the air, and the check below it makes sure that he wasn't simply
        // on the ground.
        Assert.Equal(high, Height);
        Assert.True(high > 0);
    }

    [Fact]
    public void The_hard_game_has_strips_of_its_own_and_less_breath()
    {
        game.SetActive(false);
        // The choice is read when the panel opens, so it has to be closed first.
        PLAYER.IsHighShovel = true;
        game.SetActive(true);
        Assert.Equal((2, true), (Runner.GetCurHp(), game.Transform.Child(0).Name.Contains("_Diff_")));
        // The strip of the ordinary game must be gone; a third child would be a leftover.
        Assert.Equal(2, game.Transform.ChildCount);
    }

    [Fact]
    public void Without_a_strip_nothing_begins()
    {
        game.SetActive(false);
        // Leaves the hard game a single row whose strip doesn't exist, so the choice can't fall on
        // another one.
        Assert.True(DataListManager.Inst.Parse("", "<idspace id=\"ShovelDungeon_Diff\"><row id=\"77\" DungeonSpeed=\"300\"/></idspace>"));
        PLAYER.IsHighShovel = true;
        using Logged log = new();
        game.SetActive(true);
        Assert.Contains("there is no strip 77", string.Concat(log.Lines));
        Tell(SHOVELGAME_BEGIN, false);
        Run(0.1f);
        Assert.Equal(SGDungeonController.GameState.NONE, Panel.curGameState);
        Assert.Empty(Heard());
    }

    [Fact]
    public void Nothing_stays_behind_whenever_it_is_closed()
    {
        game.SetActive(false);
        Run(0.1f);
        // Counted while closed and a moment later, when things due for removal are gone. The same
        // state is reached again at the end.
        var before = Count();
        Random chance = new(3);
        // Jumps are listed three times to make them likelier than the other events.
        string[] events = [SHOVELGAME_JUMP, SHOVELGAME_JUMP, SHOVELGAME_JUMP, SHOVELGAME_REVIVE, SHOVELGAME_GAMEOVER_IMMEDIATELY];
        for (var round = 0; round < 100; round++)
        {
            game.SetActive(true);
            // Whatever happened in the round before, opening has to bring back full health, the
            // ground and a game that hasn't begun.
            Assert.Equal((3, 0, SGDungeonController.GameState.NONE), (Runner.GetCurHp(), Height, Panel.curGameState));
            Tell(SHOVELGAME_BEGIN, false);
            for (var deed = chance.Next(5); deed > 0; deed--)
            {
                Run(chance.NextSingle());
                if (chance.Next(3) == 0) Panel.OnTouchItem((TriggerType)chance.Next(3));
                else Tell(events[chance.Next(events.Length)]);
            }
            game.SetActive(false);
            told.Clear();
            // A closed panel must not react to an event any more. The empty list below also covers
            // timed calls that would fire late.
            Tell(SHOVELGAME_JUMP);
            // Effects of things that were touched go with the strip, timed calls with the panel.
            if (round % 10 == 0) Run(3);
            Assert.Empty(told);
        }
        Run(0.1f);
        Assert.Equal(before, Count());

        static int Count() => Objects.FindComponents<Transform>(true).Count;
    }

    void Die()
    {
        Patience.Until(() => Runner.GetCurHp() <= 0, () =>
        {
            Runner.OnHit();
            // Waits until he can be hurt again. After the last hit no time passes, so the caller
            // sees the moment of death itself.
            if (Runner.GetCurHp() > 0) Run(0.6f);
        }, 20);
    }

    /// <summary>
    /// Uses the strip noted by Tell, so an event must have gone through Tell while the strip was
    /// there.
    /// </summary>
    string Report(int rewards, int hp, bool isPass) => new MSG_CG_SHOVEL_GAME_REWARDS { CheckPointId = strip, CollideCount = rewards, Blood = hp, Pass = isPass }.ToString()!;
    List<string> Heard() => server.Read(MSG_CG_SHOVEL_GAME_REWARDS.Parser);

    void Tell(string name, object? value = null)
    {
        // The row is the last part of the strip's name and must be read before the dispatch, which
        // may end the game. With a single child there is no strip, and the last known row is kept.
        if (game.Transform.ChildCount > 1) strip = int.Parse(game.Transform.Child(0).Name.Split('_')[^1]);
        EventManager.Dispatch(name, value);
    }

    static void Run(float seconds)
    {
        for (var t = 0f; t < seconds; t += Frame) FrameLoop.Step(Frame);
    }
}
