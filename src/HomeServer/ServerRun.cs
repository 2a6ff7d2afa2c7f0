using System.Runtime.InteropServices;
using System.Threading;

namespace HomeServer;

/// <summary>A home server alone, until the process is told to end.</summary>
public static class ServerRun
{
    public static int Run(HomeOptions options)
    {
        using var end = new ManualResetEventSlim();
        void End(PosixSignalContext signal)
        {
            signal.Cancel = true;
            end.Set();
        }
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        try
        {
            using var home = new HomeThread(options);
            Console.WriteLine($"The home server runs at port {home.Home.Port}{(options.IsOpen ? ", also for other machines" : "")}. Ctrl+C ends it.");
            end.Wait();
            return 0;
        }
        catch (IOException error)
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    }
}
