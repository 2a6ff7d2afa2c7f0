/*
 * Checks how a map finds players near a point, leads a path around fighters and goes on when a
 * player's update throws. The tests put players or an obstacle on a sample map and then query or
 * update it. Two nested classes help: one player counts its steps down and throws at zero, and one
 * map starts with every cell free.
 */
using CommonUtility.Jps;
using Logger;

namespace Zone.Tests.Maps;

public class FieldMapTests : DungeonTest
{
    [Fact]
    public void Players_near_a_point_are_found_by_the_reach_of_their_body()
    {
        var map = new FieldMap(Sample, 1);
        foreach (var x in new[] { 10f, 12.4f, 12.5f, 11, 11 })
        {
            var player = Join(map, (int)(x * 10));
            player.SetPosition(new(x, 10));
            player.SetRadius(0.5f);
        }
        map.GetPlayer(4)!.IsObserver = true;
        // Range 2 and radius 0.5 reach 2.5: the player at 12.4 is found, the one at 12.5 just not,
        // and the observer is left out. The first argument excludes an id and the second caps the
        // count.
        Assert.Equal([1, 2, 5], Find(-1, 10));
        Assert.Equal([2], Find(1, 1));
        Assert.Empty(Find(-1, 10, alive: false));

        List<int> Find(int without, int limit, bool alive = true)
        {
            var found = new List<FieldObject>();
            map.GetPlayerInRange(new(10, 10), 2, found, without, limit, alive);
            return found.ConvertAll(player => player.InstanceId);
        }
    }

    [Fact]
    public void A_way_leads_around_fighters_only_when_asked_to()
    {
        var map = new Crowded();
        // Two points, start and end, mean a straight way.
        Assert.Equal(2, map.GetPath_New(new(5, 10), new(15, 10), true)!.Length);
        var guard = new Fighter();
        guard.SetPosition(new(10.5f, 10));
        guard.SetRadius(2.9f);
        // The guard blocks the straight line until the same call with false takes it off. Only a
        // search with true as its last argument minds it.
        map.SetFieldObjectObstract(guard, true);
        Assert.Equal([new(5, 10), new(15, 10)], map.GetPath_New(new(5, 10), new(15, 10), false));
        var around = map.GetPath_New(new(5, 10), new(15, 10), true)!;
        Assert.Contains(around, cell => Math.Abs(cell.y - 10) >= 3);
        map.SetFieldObjectObstract(guard, false);
        Assert.Equal(2, map.GetPath_New(new(5, 10), new(15, 10), true)!.Length);
    }

    [Fact]
    public void Whoever_fails_in_every_step_is_told_once_and_stops_nobody()
    {
        List<string> errors = [];
        PlatformLog.ErrorSink = errors.Add;
        var map = new FieldMap(Sample, 1);
        // The broken one is added first, so its exception comes before the other's step in each
        // update.
        Walker broken = new(0), other = new(10);
        foreach (var player in new[] { broken, other })
        {
            player.SetCurrentMap(map);
            map.AddPlayer(player, false);
        }
        for (var i = 0; i < 3; i++) map.Update(0.1f);
        PlatformLog.ErrorSink = null;
        Assert.Contains(nameof(Walker), Assert.Single(errors));
        // Three updates took the other from 10 to 7, although the broken one threw each time.
        Assert.Equal(7, other.Steps);
    }

    sealed class Walker(int steps) : PlayerChar(steps)
    {
        public int Steps { get; private set; } = steps;

        public override void OnUpdate(float dt)
        {
            if (Steps == 0) throw new InvalidOperationException("no steps left");
            Steps--;
        }
    }

    sealed class Crowded : FieldMap
    {
        /// <summary>
        /// Both grids are cleared, so that the guard is the only obstacle the search can meet.
        /// </summary>
        public Crowded() : base(Sample, 1)
        {
            dynamicMap = new GridMap(Model!.JpsPathFinder!.GetGridMap());
            rDynamicMap = GridMap.CreateRMap(dynamicMap);
            dynamicMap.SetAllWalkable();
            rDynamicMap.SetAllWalkable();
        }
    }
}
