/*
 * Drives a dungeon frame by frame and checks its course from opening to result, and what it tells
 * its players. The constructor collects each written message in one list, which the tests filter
 * by type. Run moves the shared clock together with the dungeon, while tests that call Update
 * themselves leave that clock alone.
 */
using System.Linq;
using Google.Protobuf;

namespace Zone.Tests.Maps;

public class DungeonMapTests : DungeonTest
{
    readonly List<IMessage> sent = [];

    public DungeonMapTests() => Host.Written = (_, record) => sent.Add(record);

    /// <summary>
    /// The battle starts by itself after 3 seconds. StopTime then counts down from 120, so 121
    /// seconds later it is about -1; the range allows for the rounding of many small steps.
    /// </summary>
    [Fact]
    public void A_battle_that_nobody_enters_starts_when_it_is_ready()
    {
        using var dungeon = new DungeonMap(Sample, 1);
        Run(dungeon, 2.9f);
        Assert.Equal(DungeonState.Open, dungeon.State);
        Run(dungeon, 0.1f);
        Assert.Equal(DungeonState.Started, dungeon.State);
        Assert.Equal(BaseApi.now, dungeon.StartTime);
        Assert.Equal(120, dungeon.StopTime);
        Run(dungeon, 121);
        Assert.InRange(dungeon.StopTime, -1.1f, -0.9f);
        Assert.Equal(121, dungeon.GetFinishTime());
    }

    /// <summary>
    /// After 88.5 of 120 seconds 31.5 are left, and nothing is told yet. The message comes when
    /// about 31 remain, in milliseconds, and the rest of the 10 seconds brings no second one.
    /// </summary>
    [Fact]
    public void The_end_is_announced_once_with_the_time_that_is_left()
    {
        using var dungeon = new DungeonMap(Sample, 1);
        Join(dungeon, 1);
        dungeon.Start();
        Run(dungeon, 88.5f);
        Assert.Empty(sent.OfType<MSG_ZGC_BATTLE_END_TIME>());
        Run(dungeon, 10);
        Assert.InRange(Assert.Single(sent.OfType<MSG_ZGC_BATTLE_END_TIME>()).Time, 30900, 31100);
    }

    [Fact]
    public void A_result_is_reported_and_the_battle_state_stays()
    {
        var results = new List<(string, int)>();
        Host.Dispatched = (name, value) => results.Add((name, value));
        var called = false;
        using (var dungeon = new DungeonMap(Sample, 1))
        {
            dungeon.Start();
            dungeon.Stop(DungeonResult.Success);
            Assert.True(dungeon is { Reported: true, State: DungeonState.Started });
            // Due at the next timer update, but the dungeon is disposed before that.
            dungeon.SuccessTimer = TimerManager.Instance.NewOnceTimer(0, _ => called = true);
        }
        // Without the cancelling on disposal the timer would fire here.
        TimerManager.Instance.Update();
        Assert.False(called);
        Assert.Equal([("REQ_SOLO_DUNGEON_RESULT", 3)], results);
    }

    /// <summary>
    /// The steps of a fast frame outnumber what is shown, so the rest is held back. Three fast
    /// frames run steps 1 to 12 but send only 1, 2 and 3.
    /// </summary>
    [Fact]
    public void At_speed_up_each_frame_shows_one_of_the_steps_it_ran()
    {
        DungeonLibrary.SkipBattleSpeedUp = 4;
        DungeonLibrary.SpeedUpPerFpsAddTime = 0.05f;
        using var dungeon = new Talkative();
        Join(dungeon, 1);
        dungeon.Start();
        dungeon.Update(1);
        dungeon.SetSpeedUp(true);
        for (var frame = 0; frame < 3; frame++)
            dungeon.Update(1);
        // Step 0 ran at normal speed; then 12 steps, of which 3 are shown.
        Assert.Equal([0, 1, 2, 3], Steps());
        // One second from the normal step and 12 times 0.05 from the fast ones.
        Assert.Equal(1.6, (dungeon.CurrTime - dungeon.OpenTime).TotalSeconds, 3);
        dungeon.SetSpeedUp(false);
        dungeon.Update(1);
        // Back at normal speed, step 13 goes out at once, followed by the next of those held back,
        // 4.
        Assert.Equal([0, 1, 2, 3, 13, 4], Steps());
        dungeon.SkipBattle(dungeon.GetPlayer(1)!);
        dungeon.Update(1);
        // After the skip only the new step is sent; 5 and the others held back do not follow.
        Assert.Equal([0, 1, 2, 3, 13, 4, 14], Steps());
    }

    /// <summary>
    /// The caster does not hear its own message, the enemy is on the other side, and the deaf one
    /// never subscribed, which leaves the ally.
    /// </summary>
    [Fact]
    public void Allies_that_asked_hear_bridge_messages()
    {
        using var dungeon = new DungeonMap(Sample, 1);
        var heard = new List<string>();
        Fighter Listener(string name, bool attacker, bool subscribes)
        {
            var fighter = new Fighter { IsAttacker = attacker };
            if (subscribes)
                fighter.GetDispatcher()!.AddListener(TriggerMessageType.SkillStart, param => heard.Add(name + param));
            dungeon.AddBridgeTriggerMessageListener(TriggerMessageType.SkillStart, fighter);
            // Registering the same fighter again must not double the delivery: the ally hears the
            // message once.
            dungeon.AddBridgeTriggerMessageListener(TriggerMessageType.SkillStart, fighter);
            return fighter;
        }

        var caster = Listener("caster", true, true);
        Listener("enemy", false, true);
        Listener("deaf", true, false);
        Listener("ally", true, true);
        dungeon.DispatchBridgeTriggerMessage(caster, TriggerMessageType.SkillStart, 7);
        Assert.Equal(["ally7"], heard);
    }

    /// <summary>
    /// The second birth of generator 5 replaces the direction and starts the second of waiting
    /// anew. So 0.6 after it nothing is sent, 1.2 after it the walk goes out with the later vector,
    /// and the last check adds nothing.
    /// </summary>
    [Fact]
    public void The_client_hears_of_a_walk_when_the_last_monsters_are_born()
    {
        using var dungeon = new DungeonMap(Sample, 1);
        Join(dungeon, 1);
        dungeon.BroadCastMonsterGen2Hero(5, new(1, 0), 1);
        dungeon.CheckBroadCastMonsterGeneratedWalk(0.6f);
        dungeon.BroadCastMonsterGen2Hero(5, new(0, 2), 1);
        dungeon.CheckBroadCastMonsterGeneratedWalk(0.6f);
        Assert.Empty(sent);
        dungeon.CheckBroadCastMonsterGeneratedWalk(0.6f);
        dungeon.CheckBroadCastMonsterGeneratedWalk(0.6f);
        Assert.Equal(new MSG_ZGC_MONSTER_GENERATED_WALK { GenId = 5, WalkVecY = 2 }, Assert.Single(sent));
    }

    int[] Steps() => [.. sent.OfType<MSG_ZGC_ERROR_CODE>().Select(record => record.ErrorCode)];

    /// <summary>
    /// Moves the clock before the dungeon, so that both agree within a step. The small bound keeps
    /// a rounding remainder from adding one step too many.
    /// </summary>
    static void Run(DungeonMap dungeon, float seconds)
    {
        for (var left = seconds; left > 0.0001f; left -= 0.1f)
        {
            Repeatable.Tick(0.1f);
            dungeon.Update(0.1f);
        }
    }

    /// <summary>Sends the number of each step.</summary>
    sealed class Talkative() : DungeonMap(Sample, 1)
    {
        int step;

        /// <summary>
        /// Does not call the base, so a step here does nothing but send its number, starting at 0.
        /// </summary>
        public override void UpdateState(float dt) => BroadCast(new MSG_ZGC_ERROR_CODE { ErrorCode = step++ });
    }
}
