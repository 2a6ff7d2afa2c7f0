/*
 * Checks handlers that steer the course of a dungeon: reporting success or failure, and replacing
 * a monster. The constructor collects the results the host is given, and Wait moves the time on so
 * that delayed reports fall due. A dungeon reports one result at most in these tests, whatever is
 * asked of it later.
 */
namespace Zone.Tests.Handlers;

public sealed class FlowHandlerTests : HandlerTest
{
    readonly List<int> results = [];

    public FlowHandlerTests() => Host.Dispatched = (_, result) => results.Add(result);

    /// <summary>
    /// Time moves first and the timers run after it, so that what has just fallen due is handled in
    /// the same call.
    /// </summary>
    static void Wait(float seconds)
    {
        Repeatable.Tick(seconds);
        TimerManager.Instance.Update();
    }

    /// <summary>
    /// An empty delay means 3 seconds, which 2.9 and then 0.2 more straddle. A second success or a
    /// failure, asked for during the wait or after it, must not add a result.
    /// </summary>
    [Theory]
    [InlineData("", 2.9f, 0.2f)]
    [InlineData("1.5", 1.4f, 0.2f)]
    public void A_success_is_reported_once_after_its_delay(string delay, float before, float after)
    {
        var success = Create(TriggerHandlerType.DungeonSuccess, delay);
        success.Handle();
        success.Handle();
        Create(TriggerHandlerType.DungeonFailed, "").Handle();
        Wait(before);
        Assert.Empty(results);
        Wait(after);
        success.Handle();
        Create(TriggerHandlerType.DungeonFailed, "").Handle();
        Wait(10);
        Assert.Equal([(int)DungeonResult.Success], results);
    }

    [Fact]
    public void A_player_who_leaves_before_the_success_has_lost()
    {
        Create(TriggerHandlerType.DungeonSuccess, "1").Handle();
        dungeon.OnStopBattle(player);
        // Goes past the second of delay, so the pending success would show up here if leaving had
        // not settled the battle.
        Wait(2);
        Assert.Equal([(int)DungeonResult.Failed], results);
    }

    [Fact]
    public void Another_monster_takes_the_place_and_the_hit_points_of_the_first()
    {
        const string row = "MapId='9001' MonsterType='0' MonsterId='101' GenAngle='0' RegenType='0' BattleStage='0' GenPosX='10' GenPosY='10'";
        Load("ZoneMonster", $"""
            <z id='1' {row} GenType='2' GenCount='1' GenRange='0' GenPosType='3'/>
            <z id='2' {row} GenType='1' GenCount='1' GenRange='0' GenPosType='3'/>
            """);
        // The first dungeon has read its generators already.
        LibraryCaches.Reset();
        InitLibraries();
        using var other = new Dungeon();
        other.Start();
        var old = AddMonster(7);
        old.SetCurrentMap(other);
        Prepare(old, 234);
        foreach (var generator in new[] { "2", "1" })
            TriggerHandlerFactory.CreateTriggerHandler(new Rule(old), TriggerHandlerType.ReplaceMonster, generator).Handle();
        // The new monster takes the old one's x of 7, not the generator's 10, and its 234 hit
        // points. Two handlers ran, but only one creation is expected.
        Assert.Equal([(7, 234)], other.Created);
        Assert.False(old.InBattle);
    }

    /// <summary>Notes where monsters would appear and with how many hit points.</summary>
    sealed class Dungeon() : DungeonMap(Sample, 1)
    {
        public List<(float, long)> Created { get; } = [];

        /// <summary>
        /// Records the request and returns null, so no real monster is made.
        /// </summary>
        public override Monster? CreateMonster(int monsterId, Vec2 position, BaseMonsterGen generator, long hp)
        {
            Created.Add((position.x, hp));
            return null;
        }
    }
}
