using System;
using System.Collections;
using System.Collections.Generic;

namespace ServerShared;

/// <summary>Knows the cache of every library, so that one call can empty them all.</summary>
/// <remarks>They are emptied where the tables may be others afterwards: at the start, before a battle that must be repeatable, after a test.</remarks>
public static class LibraryCaches
{
    static readonly List<Action> resets = [];

    /// <summary>Use it where the cache is created: <c>static readonly ... list = LibraryCaches.Track(new ...)</c>.</summary>
    public static T Track<T>(T cache) where T : IDictionary
    {
        resets.Add(cache.Clear);
        return cache;
    }

    public static void OnReset(Action reset) => resets.Add(reset);

    public static void Reset()
    {
        foreach (var reset in resets.ToArray())
            reset();
    }
}
