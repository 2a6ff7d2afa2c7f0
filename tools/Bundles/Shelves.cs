using System;
using System.Collections.Generic;
using System.Linq;
using Checks;
using Platform.Devices;

namespace Packer;

/// <summary>Decides which bundle each file goes into: by its folder, or into one that stays open when several bundles need it.</summary>
sealed class Shelves
{
    const string Shared = "other/builtin_res.ab", SharedFigures = "character/character_base.ab", SharedInterface = "ui/atlas/shared.ab";

    /// <summary>In bytes.</summary>
    const int Small = 16_000;

    static readonly HashSet<string> battleTables = [.. new BattleTables().Tables.Keys];

    readonly SortedDictionary<string, string> homes = new(StringComparer.Ordinal);

    public Shelves(Content content)
    {
        Content = content;
        foreach (var path in content.Paths)
            if (Home(path) is { } home) Place(path, home);
        foreach (var bundle in Bundles.Where(IsTooSmall).ToList())
            foreach (var path in bundle) Share(path);
        while (ShareMore()) { }
    }

    public Content Content { get; }

    /// <summary>The bundles with their files, both in the order of their characters.</summary>
    public IEnumerable<IGrouping<string, string>> Bundles => homes.GroupBy(static pair => pair.Value, static pair => pair.Key).OrderBy(static bundle => bundle.Key, StringComparer.Ordinal);

    /// <summary>The other bundles that files of this one name.</summary>
    public IEnumerable<string> NeededBy(IGrouping<string, string> bundle) =>
        bundle.SelectMany(Needs).Select(path => homes[path]).Where(home => home != bundle.Key).Distinct().Order(StringComparer.Ordinal);

    /// <summary>Sounds and films are read from the disk as they are.</summary>
    public static bool IsFileOfItsOwn(string path) => path.Split('/')[0] is "Sound" or "Movie";

    /// <summary>None for what only the small program has, and for the home server's own tables.</summary>
    static string? Home(string path) => path.Split('/') switch
    {
        ["ABLoading" or "Fonts" or "Sound", ..] or ["XML", "Local" or "Server", ..] or ["Scene", "Launch.scene"] => null,
        ["XML", "Client", var table] => battleTables.Contains(AssetPath.WithoutExtension(table)) ? "xml/server_xml.ab" : "xml/client_xml.ab",
        ["XML", "ClientCSV", ..] => "csv/client_csv.ab",
        ["Lua", ..] => "lua/lua.ab",
        ["Shader" or "Shaders", ..] => "shader/shader.ab",
        ["Grid", ..] => "scene/grid_data.ab",
        ["UI", var file] when file.StartsWith("CurrencyAtlas.", StringComparison.Ordinal) => "ui/font/tmp_default_font.ab",
        ["UI", _] => SharedInterface,
        ["UIAtlas", ..] => "ui/atlas/icons.ab",
        ["Character", var kind, var name, _, ..] => Name("character", kind, name),
        ["Character", ..] => SharedFigures,
        // A place lies beside the map that shows it.
        ["Zone" or "Scene", var scene] => Name("scene", AssetPath.WithoutExtension(scene)),
        ["Movie", var film] => Name("movie", AssetPath.WithoutExtension(film)),
        ["XML" or "UI" or "Scene", var folder, ..] and [var top, ..] => Name(top, folder),
        [var folder, _, ..] => Name("other", folder),
        _ => Shared,
    };

    static string Name(params string[] parts) => string.Join('/', parts).ToLowerInvariant() + ".ab";

    static bool StaysOpen(string bundle) =>
        bundle is Shared or SharedFigures or "shader/shader.ab" or "scene/grid_data.ab" or "ui/font/tmp_default_font.ab" || bundle.StartsWith("ui/atlas/", StringComparison.Ordinal);

    // Each file more costs the download a pause.
    bool IsTooSmall(IGrouping<string, string> bundle) =>
        bundle.Key.Split('/')[0] is "ui" or "other" && !StaysOpen(bundle.Key) && bundle.Sum(path => Content.Bytes(path).Length) < Small;

    IEnumerable<string> Needs(string path) => Content.NamedBy(path).Where(homes.ContainsKey);

    // What lies in a bundle that was closed and opened again would exist twice. A bundle that stays open needs others that do, too.
    bool ShareMore()
    {
        var wanted = from path in homes.Keys from other in Needs(path) where homes[path] != homes[other] && !StaysOpen(homes[other]) group homes[path] by other;
        string[] moving = [.. wanted.Where(static group => group.Any(StaysOpen) || group.Distinct().Count() > 1).Select(static group => group.Key)];
        foreach (var path in moving) Share(path);
        return moving.Length > 0;
    }

    void Share(string path) => Place(path, path.Split('/')[0] switch { "Character" => SharedFigures, "UI" => SharedInterface, _ => Shared });

    // With all that is asked for by the same path, such as a sheet and its picture.
    void Place(string path, string bundle)
    {
        var name = AssetPath.WithoutExtension(path);
        if (homes.Any(pair => pair.Value == bundle && AreConfused(pair.Key, path))) bundle = Name(StaysOpen(bundle) ? "ui/atlas" : "other", name.Replace('/', '_'));
        homes[path] = bundle;
        foreach (var same in homes.Keys.Where(other => AssetPath.WithoutExtension(other) == name).ToList()) homes[same] = bundle;
    }

    // The client asks a bundle for the last segment only, and for its one scene without any name.
    static bool AreConfused(string one, string other)
    {
        if (Bundling.Asked(one) == null || Bundling.Asked(other) == null || AssetPath.WithoutExtension(one) == AssetPath.WithoutExtension(other)) return false;
        return AssetPath.Last(AssetPath.WithoutExtension(one)) == AssetPath.Last(AssetPath.WithoutExtension(other)) || Bundling.IsScene(one) && Bundling.IsScene(other);
    }
}
