/*
 * Looks up a figure by name and runs the function stored beside it, so listing the names builds no
 * figure.
 */
using Figures.Beasts;
using Figures.Boss;
using Figures.Clips;
using Figures.Crane;
using Figures.People;
using Figures.People.Folk;
using Figures.People.Heroes;

namespace Figures;

/// <summary>All figures by name; each is built anew when asked for.</summary>
static class Cast
{
    /// <summary>
    /// Most names come from the types, so renaming a class also renames its figure.
    /// </summary>
    static readonly (string Name, Func<IFigure> Make)[] all =
    [
        (nameof(Guardian), () => new Person(new Guardian())), (nameof(BladeDancer), () => new Person(new BladeDancer())), (nameof(Lancer), () => new Person(new Lancer())),
        (nameof(Scribe), () => new Person(new Scribe())), (nameof(Archer), () => new Person(new Archer())),
        ("InkWolf", () => Beast.Wolf), ("RockBoar", () => Beast.Boar), ("Qilin", () => Beast.Qilin), (nameof(SpiritCrane), () => new SpiritCrane()), (nameof(InkDragon), () => new InkDragon()),
        Villager<Granny>(), Villager<Grandfather>(), Villager<Innkeeper>(), Villager<Digger>(), Villager<Drillmaster>(), Villager<Storyteller>(), Villager<FanPainter>(), Villager<Maiden>(), Villager<Child>(), Villager<Porter>(), Villager<Writer>(),
        Villager<Weaver>(), Villager<Girl>(), Villager<Student>(), Villager<Ferryman>(),
    ];

    public static IEnumerable<string> Names => all.Select(f => f.Name);

    /// <summary>
    /// Case doesn't matter: "inkwolf" finds InkWolf. Without a match FirstOrDefault gives an empty
    /// pair whose Make is null, and that leads on to the exception.
    /// </summary>
    public static IFigure Make(string name) =>
        all.FirstOrDefault(f => f.Name.Equals(name, StringComparison.OrdinalIgnoreCase)).Make?.Invoke()
        ?? throw new ArgumentException($"there is no {name}, only {string.Join(", ", Names)}");

    /// <summary>
    /// The constraint to Villager with new() lets the type alone supply both the name and the
    /// maker.
    /// </summary>
    static (string, Func<IFigure>) Villager<T>() where T : Villager, new() => (typeof(T).Name, static () => new Person(new T()));
}
