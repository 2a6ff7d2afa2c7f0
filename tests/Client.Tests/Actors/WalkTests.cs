/*
 * Checks how an actor follows the places and destinations that the server reports. Stand makes a
 * walker at a shown place, SetupMovement gives it the server's place and goal, OnMove carries it
 * along, and CheckMoveEnd tells when it has arrived. The last tests turn it through SetForward,
 * lookAngle and Process.
 */
namespace Client.Tests;

public sealed class WalkTests : IDisposable
{
    readonly EmptyWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    // Shown 5 behind what the server reports, with 10 to go at 5 a second: too late by a second.
    [InlineData(-5, 5, 0)]
    // One unit is made up for on the way.
    [InlineData(-1, 5, -1)]
    // Far, but hardly later.
    [InlineData(-1.5f, 50, -1.5f)]
    public void The_place_shown_jumps_only_when_it_is_far_and_late(float shown, float speed, float expected)
    {
        var walker = Stand(shown, 0, speed);
        walker.SetupMovement(0, 0, 10, 0);
        // Lateness is distance divided by speed: 5 / 5 is 1 second and jumps, while 1 / 5 is 0.2
        // and 1.5 / 50 is 0.03, and both of these stay.
        Assert.Equal(expected, walker.Position.x);
        // The record takes the server's place at once, even where the shown one lags behind.
        Assert.Equal((0f, 10f), (walker.Info.cPos.x, walker.Info.dPos.x));
    }

    [Fact]
    public void Others_cover_the_shown_way_in_the_time_that_the_server_needs()
    {
        var walker = Stand(-1, 0, 5);
        walker.SetupMovement(0, 0, 10, 0);
        walker.OnMoveStart();
        walker.OnMove(1);
        // The server needs 10 / 5 = 2 seconds, but 11 units are to be shown, so the walker goes at
        // 5.5 and gets from -1 to 4.5.
        Assert.Equal(4.5f, walker.Position.x, 4);
        Assert.False(walker.CheckMoveEnd());
        walker.OnMove(1.01f);
        Assert.Equal(10, walker.Position.x);
        // The destination waits in the queue as a leg of its own.
        Assert.False(walker.CheckMoveEnd());
        walker.OnMove(0);
        Assert.True(walker.CheckMoveEnd());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-3)]
    public void Who_is_slowed_to_nothing_stands_where_the_server_says(float speed)
    {
        var walker = Stand(0, 0, 5);
        walker.SetupMovement(0, 0, 10, 0);
        walker.OnMoveStart();
        walker.SetSpeed(speed);
        // Without speed the gap from 0 to 2 can't be walked off, so it is closed by a jump, and
        // the way to 10 is dropped.
        walker.SetupMovement(2, 0, 10, 0);
        walker.OnMove(1);
        Assert.Equal(2, walker.Position.x);
        Assert.True(walker.CheckMoveEnd());
    }

    [Fact]
    public void A_way_of_no_numbers_moves_nobody()
    {
        var walker = Stand(1, 2, 5);
        using var log = new Logged();
        walker.SetupMovement(float.NaN, 0, 10, 0);
        walker.SetupMovement(0, 0, float.PositiveInfinity, 0);
        Assert.Equal((1f, 2f), (walker.Info.cPos.x, walker.Info.cPos.y));
        // One line for each refused call; a bad destination is enough to refuse the valid place
        // that comes with it.
        Assert.Equal(2, log.Lines.Count);
    }

    [Theory]
    [InlineData(1, 0, 90)]
    [InlineData(0, -1, 180)]
    [InlineData(-1, 0, 270)]
    [InlineData(0, 1, 360)]
    public void Angles_grow_from_the_map_s_y_toward_its_x(float x, float y, float angle)
    {
        var walker = Stand(0, 0, 1);
        walker.SetForward(x, y);
        // Straight along y gives 360 and not 0, and against x gives 270 and not -90.
        Assert.Equal(angle, walker.lookAngle, 3);
    }

    [Fact]
    public void Turns_go_the_short_way_and_come_to_rest()
    {
        var walker = Stand(0, 0, 1, 350);
        walker.lookAngle = 10;
        FrameLoop.Step(0.05f);
        walker.Process(0.05f);
        // The short way from 350 to 10 is 20 degrees up through 360; the first step covers 8 of
        // them.
        Assert.Equal(358, walker.Transform.EulerAngles.Y, 2);
        for (var i = 0; i < 100; i++) walker.Process(0.05f);
        Assert.InRange(walker.Info.lookAngle, 9, 10);
        walker.lookAngle = 360;
        for (var i = 0; i < 100; i++) walker.Process(0.05f);
        var version = walker.Transform.Version;
        walker.Process(0.05f);
        // Once at rest, Process must stop writing to the transform, or its version would go on
        // changing.
        Assert.Equal(version, walker.Transform.Version);
    }

    static HeroActor Stand(float x, float y, float speed, int angle = 0)
    {
        // The info below gets no uid, so the walker isn't taken for the player's own.
        PLAYER.uid = 7;
        var info = new BattleClientLib.HeroInfo { id = 5, type = ActorType.Hero, speed = speed, lookAngle = angle };
        info.UpdateInitialPos(x, y);
        var walker = new SceneObject("walker").Add<HeroActor>();
        walker.SetActorInfo(info);
        return walker;
    }
}
