/*
 * Checks when generators bring their monsters, where they put them and when they replace lost
 * ones. A test loads its ZoneMonster rows before it builds the dungeon, which finds its generators
 * there; then it sets off a wave by the start, a check or a direct call, and steps the dungeon.
 * Dungeon only notes places and creates nobody, while the tests that need living monsters use a
 * plain DungeonMap.
 */
using System.Linq;

namespace Zone.Tests.Maps;

public class MonsterGenTests : DungeonTest
{
    /// <summary>
    /// Shared by the rows below, which centre on (10, 10). An attribute cannot appear twice in a
    /// row, so a test that needs another value replaces it in this text.
    /// </summary>
    const string Common = "MapId='9001' MonsterType='0' MonsterId='101' GenAngle='0' RegenType='0' BattleStage='0' GenPosX='10' GenPosY='10'";

    [Fact]
    public void A_random_place_is_on_a_half_unit_grid_of_free_cells()
    {
        Load("ZoneMonster", $"<z id='1' {Common} GenType='2' GenCount='1' GenRange='1' GenPosType='1'/>");
        using var dungeon = new Dungeon();
        var places = Enumerable.Range(0, 500).Select(_ => dungeon.GetMonsterGen(1)!.CalcGenPos()).Select(place => (place.x, place.y)).ToHashSet();
        // A range of 1 in half units gives 9, 9.5, 10, 10.5 and 11 on each axis, so 5 times 5
        // places. With 500 draws it is very unlikely that one of them is missed.
        Assert.Equal(25, places.Count);
        Assert.Equal(((9, 9), (11, 11)), (places.Min(), places.Max()));
    }

    [Fact]
    public void Waves_take_queued_places_in_turn()
    {
        Load("ZoneMonster", $"<z id='1' {Common} GenType='2' GenCount='5' GenRange='0' GenPosType='2' GenPosParam='1:1|2;2|3:3'/>");
        using var dungeon = new Dungeon();
        dungeon.Start();
        // The wave is due after 0.5 seconds: 0.3 brings nobody, 0.6 all five at once. Three places
        // serve five monsters, so the queue starts over after the third.
        dungeon.GetMonsterGen(1)!.GenerateMonstersDelay(5, 0.5f);
        dungeon.Update(0.3f);
        Assert.Empty(dungeon.Places);
        dungeon.Update(0.3f);
        Assert.Equal([1, 2, 3, 1, 2], dungeon.Places);
        dungeon.GetMonsterGen(1)!.GenerateMonstersDelay(1, 0);
        dungeon.Update(0.3f);
        // The next wave goes on at 3, where the last one stopped, and not at the first place
        // again.
        Assert.Equal([1, 2, 3, 1, 2, 3], dungeon.Places);
    }

    /// <summary>
    /// The update before Start does not count. One step after it the generator has not yet run, and
    /// the following steps bring both monsters, once.
    /// </summary>
    [Fact]
    public void The_first_wave_comes_in_the_second_step_after_the_start()
    {
        Load("ZoneMonster", $"<z id='1' {Common} GenType='1' GenCount='2' GenRange='0' GenPosType='3'/>");
        using var dungeon = new Dungeon();
        dungeon.Update(0);
        dungeon.Start();
        dungeon.Update(0);
        Assert.False(dungeon.GetMonsterGen(1)!.Generated);
        dungeon.Update(0);
        dungeon.Update(0);
        Assert.Equal(2, dungeon.Places.Count);
    }

    /// <summary>
    /// Generator 2 waits for generator 1, as its GenParam says. The first check finds that 1 has
    /// not come yet, so nothing happens.
    /// </summary>
    [Fact]
    public void The_next_wave_waits_until_the_others_have_come_and_gone()
    {
        Load("ZoneMonster", $"""
            <z id='1' {Common} GenType='2' GenCount='1' GenRange='0' GenPosType='3'/>
            <z id='2' {Common} GenType='3' GenCount='2' GenRange='0' GenPosType='3' GenParam='1:1'/>
            """);
        using var dungeon = new Dungeon();
        dungeon.Start();
        dungeon.MonsterGenCheck();
        dungeon.Update(0);
        Assert.False(dungeon.GetMonsterGen(2)!.Generated);
        // A wave of nobody is enough: generator 1 has then come and has none left.
        dungeon.GetMonsterGen(1)!.GenerateMonstersDelay(0, 0);
        dungeon.Update(0);
        dungeon.MonsterGenCheck();
        // The second check in a row must not set off the wave again; the two places noted below
        // are one wave of two.
        dungeon.MonsterGenCheck();
        dungeon.Update(0);
        dungeon.Update(0);
        Assert.Equal(2, dungeon.Places.Count);
    }

    [Fact]
    public void Lost_monsters_come_back_when_too_few_are_left()
    {
        Load("ZoneMonster", $"<z id='1' {Common.Replace("RegenType='0'", "RegenType='1'")} RegenParam='2' GenType='1' GenCount='5' GenRange='1' GenPosType='1'/>");
        using var dungeon = new DungeonMap(Sample, 1);
        dungeon.Start();
        dungeon.Update(0);
        dungeon.Update(0);
        // Monsters on their way already count as alive, though none is on the map yet. Otherwise
        // the generator would see too few and send more.
        Assert.Equal((5, 0), (dungeon.GetAliveMonsterCountByGenId(1), dungeon.MonsterList.Count));
        dungeon.Update(0);
        Assert.Equal([1, 2, 3, 4, 5], dungeon.MonsterList.Keys);
        Remove(3);
        Assert.Equal([4, 5], dungeon.MonsterList.Keys);
        Remove(1);
        // Two left, equal to RegenParam, brought nobody. With one left the missing four are
        // ordered and counted at once, and the next update puts them on the map as 6 to 9.
        Assert.Equal(5, dungeon.GetAliveMonsterCountByGenId(1));
        dungeon.Update(0);
        Assert.Equal([5, 6, 7, 8, 9], dungeon.MonsterList.Keys.Order());

        void Remove(int count)
        {
            foreach (var id in dungeon.MonsterList.Keys.Take(count))
            {
                dungeon.RemoveMonster(id);
                // Removing the same id again must not lower the count a second time, or the next
                // wave would come too early.
                dungeon.RemoveMonster(id);
            }
            dungeon.Update(0);
        }
    }

    /// <summary>
    /// Each monster carries buff 7 twice, once from its own passive skill and once from the
    /// other's. Had the skills started as each one arrived, the first would have missed the second.
    /// </summary>
    [Fact]
    public void Those_who_come_together_reach_each_other_with_their_passive_skills()
    {
        Load("ZoneMonster", $"<z id='1' {Common} GenType='2' GenCount='2' GenRange='0' GenPosType='3'/>");
        Load("Buff", "<t id='7' BuffType='12' OverlayType='3' s='10' SpecConType='0'/>");
        Load("SkillEffect", "<t id='1' StartType='2' SplashType='6' TargetType='2' TargetMaxCount='9' Alive='true' AfterProbability='10000' AfterEventType='1' AfterEventParam='7'/>");
        Load("Skill", "<t id='5001' Type='299' PositionType='1' EffectList='1'/>");
        using var dungeon = new DungeonMap(Sample, 1);
        dungeon.Start();
        dungeon.GetMonsterGen(1)!.GenerateMonstersWithPosition(2, new(10, 10));
        dungeon.Update(0);
        Assert.Equal([2, 2], dungeon.MonsterList.Values.Select(monster => monster.BuffManager!.GetBuffIds().Count(id => id == 7)));
    }

    [Fact]
    public void Who_is_replaced_on_arrival_is_gone_and_the_next_wave_comes()
    {
        Load("ZoneMonster", $"""
            <z id='1' {Common} GenType='2' GenCount='1' GenRange='0' GenPosType='3'/>
            <z id='2' {Common} GenType='3' GenCount='1' GenRange='0' GenPosType='3' GenDelay='0' GenParam='1:1'/>
            """);
        using var dungeon = new DungeonMap(Sample, 1);
        dungeon.Start();
        // Marks generator 1 as having come without making anyone, so that the monster made by hand
        // below is the only one it has.
        dungeon.GetMonsterGen(1)!.GenerateMonstersWithPosition(0, new(10, 10));
        // Replaced before an update has run. It must neither appear on the map nor keep generator
        // 2 waiting.
        dungeon.CreateMonster(101, new(10, 10), dungeon.GetMonsterGen(1)!, 0)!.OnChanged();
        for (var i = 0; i < 3; i++)
            dungeon.Update(0);
        Assert.Equal([2], dungeon.MonsterList.Values.Select(monster => monster.Generator.Id));
    }

    /// <summary>Notes where monsters would appear.</summary>
    sealed class Dungeon() : DungeonMap(Sample, 1)
    {
        public List<float> Places { get; } = [];

        /// <summary>
        /// Keeps only x, which is enough to tell the places apart, and returns null, so no monster
        /// enters the map.
        /// </summary>
        public override Monster? CreateMonster(int monsterId, Vec2 position, BaseMonsterGen generator, long hp)
        {
            Places.Add(position.x);
            return null;
        }
    }
}
