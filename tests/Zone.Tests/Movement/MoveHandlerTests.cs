/*
 * Checks how a player walks to a destination. The constructor puts a host with a replaceable path
 * search into the static ZoneHost.Inst and gives the player a speed. A test then calls
 * SetDestination, OnMoveStart and OnMove, in that order. OnMove takes the time passed and returns
 * true at the end of the way, so position and result are read after each step.
 */
using System.Linq;

namespace Zone.Tests.Movement;

public class MoveHandlerTests : DungeonTest
{
    readonly Maze maze = new();
    readonly PlayerChar player;

    public MoveHandlerTests()
    {
        ZoneHost.Inst = maze;
        player = Join(new FieldMap(Sample, 1), 1);
        // Speed counts in ten-thousandths: 20000 covers 2 units per unit of time.
        player.SetNatureBaseValue(NatureType.PRO_SPD, 20000);
    }

    [Fact]
    public void A_walk_takes_its_length_divided_by_the_speed()
    {
        player.SetDestination(new(3, 4), MoveType.COMMON);
        player.OnMoveStart(1);
        Assert.False(player.OnMove(1));
        // Two of five units give 3 * 2 / 5 = 1.2 and 4 * 2 / 5 = 1.6. The third step would
        // overshoot and must end exactly on the destination.
        Assert.Equal((1.2f, 1.6f), (player.Position.x, player.Position.y));
        Assert.False(player.OnMove(1));
        Assert.True(player.OnMove(1));
        Assert.Equal(new(3, 4), player.Position);
        Assert.False(player.IsMoving);
    }

    [Theory]
    [InlineData(0.05f, 0.05f, false)]
    [InlineData(0.2f, 0, true)]
    public void Almost_the_same_destination_does_not_start_a_new_way(float x, float y, bool changed)
    {
        player.SetDestination(new(5, 5), MoveType.COMMON);
        player.OnMoveStart(1);
        player.SetDestination(new(5 + x, 5 + y), MoveType.COMMON);
        Assert.Equal(changed, player.CheckDestination());
    }

    [Fact]
    public void A_player_follows_the_path_and_announces_each_turn()
    {
        maze.Path = (from, to) => [from, new(2, 0), to];
        player.SetDestination(new(2, 2), MoveType.COMMON);
        player.OnMoveStart(1);
        Assert.False(player.OnMove(1));
        // This step ends on the corner (2, 0), and the single entry already names the end of the
        // next leg.
        Assert.Equal((2f, 2f), (Sent().DestPosX, Sent().DestPosY));
        // A new destination on the way belongs to the next start.
        player.SetDestination(new(9, 9), MoveType.COMMON);
        Assert.True(player.OnMove(1));
        Assert.Equal(new(2, 2), player.Position);

        MSG_GC_FieldObject_MOVE Sent() => Assert.Single(player.BroadcastList.List).Move;
    }

    [Fact]
    public void A_player_without_a_way_stays_and_arrives()
    {
        maze.Path = (from, _) => [from];
        player.SetDestination(new(2, 2), MoveType.COMMON);
        player.OnMoveStart(1);
        Assert.True(player.OnMove(1));
        Assert.Equal(new(0, 0), player.Position);
        // The request asked for a straight line: one move does not look for a path.
        player.MoveHandler.NeedFindPath = false;
        player.SetDestination(new(2, 2), MoveType.COMMON);
        player.OnMoveStart(1);
        player.OnMove(5);
        // The search would still return nothing but the start, so arriving shows that it was not
        // asked. The flag is back at true for the next move.
        Assert.Equal((new(2, 2), true), (player.Position, player.MoveHandler.NeedFindPath));
    }

    [Fact]
    public void Without_speed_nobody_gets_anywhere()
    {
        player.SetNatureBaseValue(NatureType.PRO_SPD, 0);
        player.SetDestination(new(2, 2), MoveType.COMMON);
        player.OnMoveStart(1);
        Assert.False(player.OnMove(100));
        Assert.Equal(new(0, 0), player.Position);
    }

    [Fact]
    public void A_random_destination_can_be_reached()
    {
        player.SetPosition(new(1, 1));
        var map = player.CurrentMap!;
        Assert.All(Enumerable.Range(0, 50).Select(_ => player.RandomDes()), spot => Assert.True(map.CheckPath(new(1, 1), spot)));
    }

    /// <summary>
    /// Answers a path search with whatever Path holds, by default the straight line from start to
    /// end.
    /// </summary>
    sealed class Maze : HeadlessHost
    {
        public Func<Vec2, Vec2, Vec2[]> Path = (from, to) => [from, to];

        public override Vec2[]? GetPath(Vec2 from, Vec2 to) => Path(from, to);
    }
}
