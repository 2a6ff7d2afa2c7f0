using System.Net;
using System.Threading;
using System.Threading.Tasks;

namespace HomeServer;

/// <summary>Lets in so many at a time. The addresses take turns: who asks for a lot keeps only their own house waiting.</summary>
sealed class Turns(int places)
{
    readonly Lock gate = new();
    /// <summary>Those who wait, by address, and whose address is next.</summary>
    readonly Dictionary<IPAddress, Queue<TaskCompletionSource<Turn>>> lines = [];
    readonly Queue<IPAddress> order = [];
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
                order.Enqueue(guest);
            }
            line.Enqueue(turn);
            LetIn();
        }
        return turn.Task;
    }

    void Leave()
    {
        lock (gate)
        {
            free++;
            LetIn();
        }
    }

    void LetIn()
    {
        if (free == 0 || !order.TryDequeue(out var guest)) return;
        free--;
        var line = lines[guest];
        line.Dequeue().SetResult(new(this));
        if (line.Count > 0) order.Enqueue(guest);
        else
            lines.Remove(guest);
    }

    public readonly struct Turn(Turns turns) : IDisposable
    {
        public void Dispose() => turns.Leave();
    }
}
