using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;
using HotFix;
using Platform.Core;
using Platform.Devices;

namespace Runner;

/// <summary>Kills clients at random moments of their update. The last one is left alone, and must find all that it needs.</summary>
/// <param name="folder">Empty; the clients share it.</param>
/// <param name="client">Starts a client that calls <see cref="Play"/> with this folder.</param>
public sealed class UpdateSoak(PackFolder pack, string folder, Func<string, Process> client, int seed)
{
    /// <summary>How long the longest update takes, in milliseconds.</summary>
    const int Longest = 700;
    /// <summary>In seconds.</summary>
    const int Patience = 60;
    /// <summary>Clients between two words on how far it is.</summary>
    const int Spell = 20;

    readonly Random chance = new(seed);

    /// <summary>Clients that were killed before they were done.</summary>
    public int Killed { get; private set; }
    public List<string> Faults { get; } = [];
    /// <summary>Hears how far it is.</summary>
    public Action<string>? Tell { get; init; }

    public void Run(int starts)
    {
        PackFolder own = new(folder);
        Copy(pack.Start, own.Start);
        Directory.CreateDirectory(own.Server);
        File.Copy(pack.ChannelList, own.ChannelList);
        using ChangingPack changing = new(pack, own);
        for (var i = 1; i < starts; i++)
        {
            if (i % Spell == 0) Tell?.Invoke($"{i} of {starts} clients started");
            changing.Change(chance, .5);
            using var process = client(folder);
            if (!changing.Asked.Wait(TimeSpan.FromSeconds(Patience))) Faults.Add($"start {i}: the client asks for nothing");
            if (process.WaitForExit(chance.Next(Longest))) continue;
            process.Kill(true);
            process.WaitForExit();
            Killed++;
        }
        changing.Change(chance, .1);
        using (var last = client(folder))
        {
            last.WaitForExit();
            if (last.ExitCode != 0) Faults.Add("the last client doesn't come to the title");
        }
        Compare(changing.Files, Path.Combine(folder, "data", "Res", "Assets"));
    }

    /// <summary>One client, up to the title.</summary>
    /// <returns>What the program returns.</returns>
    public static int Play(string folder)
    {
        Screen.Window = new NullWindow();
        EngineLog.Sink = static (level, text) =>
        {
            if (level == LogLevel.Error) Console.Error.WriteLine(text);
        };
        using ClientRun run = new(new PackFolder(folder), Path.Combine(folder, "data"));
        for (var watch = Stopwatch.StartNew(); Scenes.Active.Name != "Title"; Thread.Yield())
        {
            if (watch.Elapsed.TotalSeconds > Patience) return 1;
            run.Step(.02f);
        }
        return 0;
    }

    void Compare(IReadOnlyDictionary<string, byte[]> offered, string kept)
    {
        foreach (var (id, bytes) in offered)
        {
            var copy = Path.Combine(kept, id);
            if (!File.Exists(copy) || !File.ReadAllBytes(copy).AsSpan().SequenceEqual(bytes)) Faults.Add($"{id} is not the offered file");
        }
        foreach (var file in Directory.EnumerateFiles(kept, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(kept, file).Replace('\\', '/')))
            if (!offered.ContainsKey(file)) Faults.Add($"{file} was left behind");
    }

    static void Copy(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}
