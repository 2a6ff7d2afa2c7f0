using System.Net;
using System.Threading;
using System.Threading.Tasks;

namespace HomeServer;

/// <summary>Lets in so many at a time, and of each address one. Next is who has had the least time: whoever asks for a lot waits, also when many do so together.</summary>
sealed class Turns(int places, TimeProvider? time = null)
{
    /// <summary>For the server's own work, which comes first.</summary>
    public static readonly IPAddress Own = IPAddress.None;

    readonly TimeProvider time = time ?? TimeProvider.System;
    readonly Lock gate = new();
    /// <summary>Those who wait, by address. It stays while one of them has a turn.</summary>
    readonly Dictionary<IPAddress, Queue<TaskCompletionSource<Turn>>> lines = [];
    readonly PriorityQueue<IPAddress, long> order = new();
    /// <summary>How much time each address has had since nobody had to wait.</summary>
    readonly Dictionary<IPAddress, long> had = [];
    /// <summary>What the last one who was let in had had. Others count as having had as much: nobody gains by staying away.</summary>
    long least;
    int free = places;

    /// <summary>Dispose of the turn to let in the next one. Who has one must not ask for another.</summary>
    public Task<Turn> Take(IPAddress guest)
    {
        var turn = new TaskCompletionSource<Turn>(TaskCreationOptions.RunContinuationsAsynchronously);
        lock (gate)
        {
            if (!lines.TryGetValue(guest, out var line))
            {
                lines[guest] = line = new();
                LineUp(guest);
            }
            line.Enqueue(turn);
            LetIn();
        }
        return turn.Task;
    }

    void Leave(IPAddress guest, long began)
    {
        lock (gate)
        {
            // At least something, so that those who are equally quick alternate. At most a millisecond: the machine itself may have been slow.
            had[guest] = HadBy(guest) + Math.Clamp(time.GetTimestamp() - began, 1, time.TimestampFrequency / 1000);
            if (lines[guest].Count > 0) LineUp(guest);
            else
                lines.Remove(guest);
            if (lines.Count == 0) had.Clear();
            free++;
            LetIn();
        }
    }

    void LetIn()
    {
        if (free == 0 || !order.TryDequeue(out var guest, out var before)) return;
        free--;
        least = Math.Max(least, before);
        lines[guest].Dequeue().SetResult(new(this, guest, time.GetTimestamp()));
    }

    void LineUp(IPAddress guest) => order.Enqueue(guest, guest.Equals(Own) ? -1 : HadBy(guest));

    long HadBy(IPAddress guest) => Math.Max(least, had.GetValueOrDefault(guest));

    public readonly struct Turn(Turns turns, IPAddress guest, long began) : IDisposable
    {
        public void Dispose() => turns.Leave(guest, began);
    }
}
