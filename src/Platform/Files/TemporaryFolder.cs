using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Runtime.InteropServices;
using System.Threading;

namespace Platform.Files;

/// <summary>An empty folder that goes with its owner, or with the program if that is told to end before.</summary>
public sealed class TemporaryFolder : IDisposable
{
    /// <summary>Others may still write while the program ends.</summary>
    const int Tries = 20;

    static readonly HashSet<string> all = [];
    // What is no longer known hears no signal.
    static readonly PosixSignalRegistration[] signals;

    static TemporaryFolder()
    {
        AppDomain.CurrentDomain.ProcessExit += static (_, _) => DeleteAll();
        AppDomain.CurrentDomain.UnhandledException += static (_, _) => DeleteAll();
        PosixSignal[] ends = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGQUIT];
        signals = [.. ends.Select(static signal => PosixSignalRegistration.Create(signal, static _ => DeleteAll()))];
    }

    public TemporaryFolder(string name)
    {
        // An end that comes in between waits until the folder is known.
        lock (all) all.Add(Path = Directory.CreateTempSubdirectory(name + "-").FullName);
    }

    public string Path { get; }

    public void Dispose()
    {
        lock (all)
            if (!all.Remove(Path)) return;
        Directory.Delete(Path, true);
    }

    static void DeleteAll()
    {
        lock (all)
        {
            foreach (var folder in all) Delete(folder);
            all.Clear();
        }
    }

    static void Delete(string folder)
    {
        for (var left = Tries; left > 0 && Directory.Exists(folder); left--)
            try
            {
                Directory.Delete(folder, true);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(50);
            }
    }
}
