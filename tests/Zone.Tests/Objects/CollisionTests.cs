namespace Zone.Tests.Objects;

public class CollisionTests : DungeonTest
{
    readonly FieldMap map = new(Sample, 1);
    readonly PlayerChar player;

    public CollisionTests()
    {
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
        Assert.Equal(5, Math.Abs(Vec2.AngleBetween(new(-1, 0), spot.Item2 - new Vec2(10, 10))), 0.01f);

        Place(1003, 9, 10, 10).SetRadius(5);
        spot = low.GetNonCollisionPos(target, low.Position, 1.1f, 0.1f);
        Assert.Equal((false, new(8, 10)), (spot.Item1, spot.Item2));
    }
}
