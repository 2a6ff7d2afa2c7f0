using System.Threading;
using Logger;

namespace HomeServer;

/// <summary>What a home server is started with.</summary>
/// <param name="DataFolder">Where accounts, keys, pictures and battles stay; made when it is missing.</param>
public sealed record HomeOptions(string ContentFolder, string DataFolder)
{
    public const int DefaultPort = 27180;

    /// <summary>Of the web pages, which tell the others. Taken by somebody else, or 0: a free one.</summary>
    public int Port { get; init; } = DefaultPort;

    /// <summary>For which a game waits when another program has the data open: most likely another window, which is about to start the server.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(5);
    /// <summary>Whoever leaves the game meanwhile waits no longer.</summary>
    public CancellationToken Leaving { get; init; }

    /// <summary>Files that the web pages give out as well.</summary>
    public string? PackFolder { get; init; }

    /// <summary>Games on this machine join it without an address, whoever started them. Else only those do that keep their things in the same folder.</summary>
    public bool IsShared { get; init; }

    /// <summary>Other machines may come, too.</summary>
    public bool IsOpen { get; init; }
    public TimeProvider Clock { get; init; } = TimeProvider.System;
    public Action<string> Log { get; init; } = PlatformLog.Write;
}
