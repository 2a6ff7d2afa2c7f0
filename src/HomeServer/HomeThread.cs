using System.Threading;

namespace HomeServer;

/// <summary>A home server that runs beside the game until it is disposed.</summary>
public sealed class HomeThread : IDisposable
{
    /// <summary>Milliseconds between two steps: what others see of a walker is at most so old.</summary>
    const int StepTime = 100;

    readonly ManualResetEventSlim end = new();
    readonly Thread thread;
    readonly Action<string> log;

    public HomeThread(HomeOptions options)
    {
        log = options.Log;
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
        var last = "";
        while (!end.Wait(StepTime))
            try
            {
                Home.Step();
            }
            catch (Exception error)
            {
                // A step that fails is likely to fail again, and the game around it goes on.
                if (error.ToString() != last) log($"[HomeServer] {last = error.ToString()}");
            }
    }
}
