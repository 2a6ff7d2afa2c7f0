using System.Linq;
using DataProperty;
using static Checks.Cells;

namespace Checks;

/// <summary>Names of "BattleEffect", and how long such an effect lasts.</summary>
public static class EffectCells
{
    // The pool never takes back what has no life.
    internal static readonly Cell Lasting = (row, text) => Float(row, text) ?? (row.GetFloat("life") == 0 ? "never ends" : null);

    internal static readonly Cell Effects = List(Name("BattleEffect"), "||");

    /// <summary>For what nobody ends: it must do so by itself.</summary>
    internal static readonly Cell PassingOne = All(Name("BattleEffect"), Ends(""));

    /// <inheritdoc cref="PassingOne"/>
    public static readonly Cell Passing = List(PassingOne, "||");

    /// <summary>One for each count of a mark, with the count behind its name.</summary>
    internal static readonly Cell Counted = (row, name) =>
        Enumerable.Range(1, row.GetInt("MaxCount")).Select(count => Name("BattleEffect")(row, name + count)).FirstOrDefault(static fault => fault != null);

    // Huge monsters have effects of their own, with their size behind the name.
    internal static Cell Ends(params string[] sizes) => (_, name) =>
        sizes.Any(size => DataListManager.Inst.GetData("BattleEffect", name + size) is { } effect && effect.GetFloat("life") < 0) ? "never ends" : null;
}
