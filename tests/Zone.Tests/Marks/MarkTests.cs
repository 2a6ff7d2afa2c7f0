/*
 * Checks how marks on an owner stack, fill, decay and divide among givers. The constructor loads
 * two kinds with at most 3 stacks of 1.5 seconds each: 901 counts what is added, 902 counts
 * givers. Each mark message adds its count to one list and each MarkEnough adds the id to another,
 * so the tests see both what changed and what was told.
 */
using System.Linq;

namespace Zone.Tests.Marks;

public sealed class MarkTests : DungeonTest
{
    readonly List<int> counts = [];
    readonly List<int> full = [];
    readonly Fighter giver = new();
    readonly PlayerChar owner;
    readonly MarkManager marks;

    public MarkTests()
    {
        Load("Mark", """
            <t id='901' Type='1' MaxCount='3' TimeToLive='1.5' DivMark='0'/>
            <t id='902' Type='1' MaxCount='3' TimeToLive='1.5' DivMark='1'/>
            """);
        Host.Written = (_, record) => counts.Add(((MSG_ZGC_MARK)record).Count);
        owner = Join(new FieldMap(Sample, 1), 1);
        owner.InitTrigger();
        owner.GetDispatcher()!.AddListener(TriggerMessageType.MarkEnough, id => full.Add((int)id!));
        marks = new(owner);
        giver.SetInstanceId(77);
    }

    /// <summary>
    /// Two and two stop at the maximum of 3. From then on neither adding nor reducing changes the
    /// mark or sends a count.
    /// </summary>
    [Fact]
    public void A_full_mark_locks_and_tells_in_each_frame_until_it_is_removed()
    {
        marks.AddMark(giver, 901, 2);
        marks.AddMark(giver, 901, 2);
        marks.AddMark(giver, 901, 1);
        marks.ReduceMarkCount(901, 1);
        Assert.Equal([2, 3], counts);
        Assert.Equal([901], full);

        // Ten seconds are far beyond 1.5, yet a full mark does not decay; the update only tells
        // again that it is full.
        marks.Update(10);
        Assert.Equal([901, 901], full);
        // This listener removes the mark while Update is still telling of it, so the update has to
        // bear the loss of a mark halfway.
        owner.GetDispatcher()!.AddListener(TriggerMessageType.MarkEnough, id => marks.RemoveMark((int)id!));
        marks.Update(10);
        Assert.Null(marks.GetMark(901));
        Assert.Equal([2, 3, 0], counts);
    }

    /// <summary>
    /// Each loss starts a new 1.5 seconds: the first stack goes at 1.5, the second at 3, and the
    /// last one takes the mark with it and sends 0.
    /// </summary>
    [Fact]
    public void Stacks_decay_one_by_one()
    {
        marks.AddMark(giver, 901, 2);
        foreach (var (dt, count) in new[] { (1f, 2), (0.5f, 1), (1f, 1) })
        {
            marks.Update(dt);
            Assert.Equal(count, marks.GetMark(901)!.CurCount);
        }
        marks.Update(0.5f);
        Assert.Null(marks.GetMark(901));
        Assert.Equal([2, 1, 0], counts);
    }

    [Fact]
    public void A_mark_reduced_below_nothing_goes_silently()
    {
        marks.AddMark(giver, 901, 2);
        marks.ReduceMarkCount(901, 5);
        // The reduction sends no count, and this update, though no time passes, leaves no mark and
        // sends no 0.
        marks.Update(0);
        Assert.Null(marks.GetMark(901));
        Assert.Equal([2], counts);
    }

    [Fact]
    public void A_divided_mark_counts_each_giver_once_until_it_is_forgotten()
    {
        var givers = Enumerable.Range(1, 3).Select(_ => new Fighter()).ToList();
        for (var i = 0; i < 3; i++)
            givers[i].SetInstanceId(i + 1);
        marks.AddMark(givers[0], 902, 1);
        marks.AddMark(givers[1], 902, 1);
        // Adding again changes nothing but who is forgotten first.
        marks.AddMark(givers[1], 902, 1);
        Assert.Equal(2, marks.GetMark(902)!.CurCount);
        Repeatable.Tick(1);
        marks.Update(1.5f);
        marks.AddMark(givers[0], 902, 1);
        // Still 1 after the first giver and 2 after the second: the share that had gone was that
        // of the second, although it had added last.
        Assert.Equal(1, marks.GetMark(902)!.CurCount);
        marks.AddMark(givers[1], 902, 1);
        Assert.Equal(2, marks.GetMark(902)!.CurCount);
    }
}
