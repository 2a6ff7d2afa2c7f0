/*
 * Walks one character to a goal while a second client in the same town watches, then restarts the
 * server to see that the place was kept. The clock stands still except for home.Pass, so what
 * others see is asked for after the step that sends it.
 */
namespace HomeServer.Tests;

public class RoadTests
{
    [Fact]
    public void From_a_name_to_a_town_where_others_see_one_walk()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        using var ben = home.InTown("Ben");
        home.Pass(0.1);
        Assert.Contains(anna.Happenings(), one => one.CharSimpleInfo?.Name == "Ben");
        ben.Happenings();

        anna.Ask(new MSG_CG_CHARACTER_MOVE { X = 18, Y = 14 });
        // Happenings waits for the answer to a later request, so the server has read the move
        // before the clock steps.
        Assert.DoesNotContain(anna.Happenings(), one => one.Move?.InstanceId == anna.Id);
        home.Pass(0.1);
        var move = ben.Happenings().Single(one => one.Move?.InstanceId == anna.Id).Move;
        Assert.Equal((18f, 14f), (move.DestPosX, move.DestPosY));
        home.Pass(5);
        var stop = ben.Happenings().Single(one => one.Stop?.InstanceId == anna.Id).Stop;
        Assert.Equal((18f, 14f), (stop.PoxX, stop.PoxY));
        // Whoever steers already knows.
        Assert.DoesNotContain(anna.Happenings(), one => one.Move?.InstanceId == anna.Id || one.Stop?.InstanceId == anna.Id || one.CharSimpleInfo?.InstanceId == anna.Id);

        home.Restart();
        using var again = home.InTown("Anna");
        Assert.Equal((anna.Uid, 18f, 14f), (again.Uid, again.Zone.PosX, again.Zone.PosY));
    }
}
