using System.Threading;

namespace HomeServer;

/// <summary>A home server that runs beside the game until it is disposed.</summary>
public sealed class HomeThread : IDisposable
{
    /// <summary>Milliseconds between two steps: what others see of a walker is at most so old.</summary>
    const int StepTime = 100;

    readonly ManualResetEventSlim end = new();
    readonly Thread thread;

    public HomeThread(HomeOptions options)
    {
        Home = new(options);
        thread = new(Run) { Name = "home server", IsBackground = true };
        thread.Start();
    }

    public Home Home { get; }

    public void Dispose()
    {
        end.Set();
        thread.Join();
        Home.Dispose();
        end.Dispose();
    }

    void Run()
    {
        while (!end.Wait(StepTime)) Home.Step();
    }
}
