using System.Collections.Generic;
using System.Linq;

namespace Gallery.Playing;

/// <summary>What a character never loses, as the screens know it.</summary>
sealed record Belongings(int Uid, int Task, int Level, HashSet<int> Heroes)
{
    const string Script = """
        local Me, Tasks, heroes = require 'Game.Me', require 'Game.Tasks', {}
        for id in pairs(Me.heroes) do heroes[#heroes + 1] = id end
        return ('%d %d %d '):format(PLAYER.uid, Tasks.now and Tasks.now.Id or 99, Me.info.Level) .. table.concat(heroes, ' ')
        """;

    public static Belongings Read()
    {
        int[] numbers = [.. ((string)LuaManager.GetMainState()!.DoText(Script, "belongings")[0]!).Split(' ', System.StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        return new(numbers[0], numbers[1], numbers[2], [.. numbers[3..]]);
    }

    /// <returns>None when all of the earlier ones are there, or belong to another character.</returns>
    public string? Lacks(Belongings before) => before.Uid != Uid ? null
        : Task < before.Task ? $"task {before.Task}"
        : Level < before.Level ? $"level {before.Level}"
        : Heroes.IsSupersetOf(before.Heroes) ? null : "a hero";
}
