/*
 * Follows a task from the deed it asks for to its reward, then over a restart. Complete asks to
 * close a task at a person, and Win plays a dungeon through and returns to town.
 */
namespace HomeServer.Tests;

public class TaskTests
{
    [Fact]
    public void Deeds_count_only_for_the_task_that_asks_for_them_and_pay_once()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        // The draw isn't what task 1 asks for, so completing it still fails below.
        anna.Wait<MSG_CG_DRAW_HERO, MSG_ZGC_DRAW_HERO>(new() { IsFree = true });
        Assert.Equal(MSG_ZGC_TASK_COMPLETE.Types.RESULT.Error, Complete(1, 101).Result);
        Win(anna, 9101);
        Assert.Equal((1, 1), anna.Wait<MSG_ZGC_TASK_CHANGE>().UpdateList.Single() is var done ? (done.Id, done.CurNum) : default);
        // The deed is done by now, but 102 is the wrong person; the same request with 101
        // succeeds.
        Assert.Equal(MSG_ZGC_TASK_COMPLETE.Types.RESULT.Error, Complete(1, 102).Result);
        var reply = Complete(1, 101);
        Assert.Equal((MSG_ZGC_TASK_COMPLETE.Types.RESULT.Success, 2), (reply.Result, reply.Rewards.Count));
        var change = anna.Wait<MSG_ZGC_TASK_CHANGE>();
        Assert.Equal((1, 2), (change.RemoveList.Single(), change.AddList.Single().Id));
        Assert.Equal(305, anna.Wait<MSG_ZGC_SYNC_CURRENCIES>().Currencies.Single(one => one.CurrencyType == (int)CurrenciesType.diamond).CurrencyCount);
        Assert.Equal(MSG_ZGC_TASK_COMPLETE.Types.RESULT.Error, Complete(1, 101).Result);

        home.Restart();
        using var again = home.Client("Anna");
        again.ToGate();
        again.Wait<MSG_CG_LOGIN, MSG_GC_LOGIN_RESULT>(new() { AccountId = "Anna", Token = again.Ticket.Token });
        Assert.Equal(2, again.Enter(anna.Uid).TaskList.Single().Id);

        MSG_ZGC_TASK_COMPLETE Complete(int task, int npc) => anna.Wait<MSG_CG_TASK_COMPLETE, MSG_ZGC_TASK_COMPLETE>(new() { TaskId = task, ZoneNpcId = npc });
    }

    /// <summary>
    /// Each Arrive takes one place record, first the dungeon's, then the town's. Load comes last
    /// because it names the place that Zone holds by then.
    /// </summary>
    static void Win(TestClient client, int dungeon)
    {
        client.Ask(new MSG_CG_CREATE_DUNGEON { DungeonId = dungeon });
        client.Arrive();
        client.Ask(new MSG_CG_DUNGEON_RESULT { Result = (int)DungeonResult.Success });
        client.Ask(new MSG_CG_LEAVE_DUNGEON());
        client.Arrive();
        client.Load();
    }
}
