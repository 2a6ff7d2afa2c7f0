/*
 * Holds a home server open on the calling thread: Run registers the signal handlers, starts the
 * server, prints how to reach it and then blocks on an event that only the handlers set. It
 * returns 0 after a signal and 1 when an IOException stops it.
 */
using System.Net;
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
            // Without this the runtime would go on to end the process at once, and the server
            // below would not be disposed.
            signal.Cancel = true;
            end.Set();
        }
        // Registered before the server starts: the event stays set, so a signal that comes during
        // the start ends the later wait at once.
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        try
        {
            using var home = new HomeThread(options);
            Console.WriteLine(options.IsOpen ? Invite(OwnAddress.Find(), home.Home.Port) : $"The home server runs at port {home.Home.Port}. Ctrl+C ends it.");
            end.Wait();
            return 0;
        }
        catch (IOException error)
        {
            Console.Error.WriteLine(!Database.IsTaken(error) ? error.Message : "Another server has your characters open already: one that runs alone, or that of a game. "
                + "Close the game, start this server, then the game again: it joins.");
            return 1;
        }
    }

    /// <summary>What a host reads.</summary>
    /// <param name="address">Of this machine; none without a network.</param>
    internal static string Invite(IPAddress? address, int port) => address == null
        ? $"The home server runs at port {port}, but this machine is in no network. Ctrl+C ends it."
        : $"""
            The home server runs at port {port}. On another machine a friend types:

                ./play --server {address}{(port == HomeOptions.DefaultPort ? "" : $":{port}")}

            Who is new comes to your town after a first victory. Ctrl+C ends the server.
            """;
}
