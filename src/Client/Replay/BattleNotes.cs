using System.Linq;

/// <summary>What this device remembers of its kept battles: their names say nothing.</summary>
static class BattleNotes
{
    const int Most = 40;

    static string Key => PlayedServer.Setting("KeptBattles");

    public static void Add(string name, string about) => StoredSettings.Set(Key, string.Join('\n', Lines().Prepend($"{name}|{about}").Take(Most)));

    /// <summary>The battle has another name from now on.</summary>
    public static void Rename(string name, string newName) => StoredSettings.Set(Key, string.Join('\n',
        Lines().Select(line => line.StartsWith(name + "|", StringComparison.Ordinal) ? newName + line[name.Length..] : line)));

    /// <returns>Empty for a battle of another device.</returns>
    public static string Find(string name) => Lines().FirstOrDefault(line => line.StartsWith(name + "|", StringComparison.Ordinal))?[(name.Length + 1)..] ?? "";

    /// <returns>The name under which the last battle can be had now.</returns>
    public static string Newest() => Lines().FirstOrDefault("").Split('|')[0];

    static string[] Lines() => StoredSettings.GetText(Key, "").Split('\n', StringSplitOptions.RemoveEmptyEntries);
}
