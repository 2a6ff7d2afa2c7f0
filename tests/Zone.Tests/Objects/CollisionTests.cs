/*
 * Checks how heroes keep their distance from each other and look for a free spot near a target.
 * Place puts heroes of chosen priority on a shared map, and the tests then ask one of them about a
 * position without moving it there. GetNonCollisionPos returns a success flag together with the
 * spot.
 */
using System.Linq;

namespace Zone.Tests.Objects;

public class CollisionTests : DungeonTest
{
    readonly FieldMap map;
    readonly PlayerChar player;

    public CollisionTests()
    {
        map = new(Sample, 1);
        player = Join(map, 1);
        player.SetPosition(new(10, 10));
    }

    Hero Place(int id, int priority, float x, float y)
    {
        var hero = new Hero(player, new() { Id = id }) { CollisionPriority = priority };
        map.AddHero(hero);
        hero.SetPosition(new(x, y));
        return hero;
    }

    [Fact]
    public void A_hero_gives_way_to_higher_ones_only()
    {
        Hero low = Place(1001, 1, 10, 10), high = Place(1002, 2, 11.1f, 10), same = Place(1003, 1, 10, 11.1f);
        // Two radii of 0.5 and 0.2 between heroes.
        Assert.True(low.CheckCollision(null, new(10, 10)));
        // Here the higher hero is 1.3 away, more than the 1.2 needed. The equal one is only about
        // 1.12 away but does not count.
        Assert.False(low.CheckCollision(null, new(9.8f, 10)));
        Assert.False(high.CheckCollision(null, new(10, 10)));
        Assert.False(low.CheckCollision(null, new(9, 11)));
        // Between equals the later one.
        Assert.Equal((false, true), (low.CheckCollisionWithPriority(null, new(9, 11)), same.CheckCollisionWithPriority(null, new(9.5f, 10))));
    }

    [Fact]
    public void The_search_for_a_free_spot_starts_beside_the_shortest_way()
    {
        Hero low = Place(1001, 1, 8, 10), target = Place(1002, 0, 10, 10);
        var spot = low.GetNonCollisionPos(target, low.Position, 1.1f, 0.1f);
        Assert.True(spot.Item1);
        Assert.Equal(2, Vec2.GetDistance(spot.Item2, new(10, 10)), 0.001f);
        // The spot lies an angle of 5 off the direct line from the target back to the hero.
        Assert.Equal(5, Math.Abs(Vec2.AngleBetween(new(-1, 0), spot.Item2 - new Vec2(10, 10))), 0.01f);

        Place(1003, 9, 10, 10).SetRadius(5);
        spot = low.GetNonCollisionPos(target, low.Position, 1.1f, 0.1f);
        // The blocker keeps others 5 + 0.5 + 0.2 = 5.7 away, which covers the surroundings of the
        // target. A failed search returns the hero's own position.
        Assert.Equal((false, new(8, 10)), (spot.Item1, spot.Item2));
    }

    [Fact]
    public void Who_aims_at_himself_stays_however_close_the_others_are()
    {
        var low = Place(1001, 1, 10, 10);
        Place(1002, 2, 10.5f, 10);
        Assert.Equal(low.Position, low.GetNonCollisionPos(low, low.Position, 1.1f, 0.1f).Item2);
    }

    [Fact]
    public void Who_stands_on_the_ground_never_steps_off_it()
    {
        // The first walkable column, so the one before it is off the ground, which the second half
        // of the test needs.
        var edge = Enumerable.Range(0, 99).First(x => map.IsWalkableAt(x, 15));
        Hero low = Place(1001, 1, edge + 3, 15), target = Place(1002, 0, edge, 15);
        // In the way everywhere but beyond the edge.
        Place(1003, 9, edge + 4, 15).SetRadius(5);
        Assert.False(low.GetNonCollisionPos(target, low.Position, 2, 0).Item1);
        low.SetPosition(new(edge - 1, 15));
        Assert.True(low.GetNonCollisionPos(target, low.Position, 2, 0).Item1);
    }
}
