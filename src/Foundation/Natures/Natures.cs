/*
 * Keeps one NatureItem for each NatureType and answers reads and edits by type. The value getters
 * give 0 for a type without an entry and create nothing, while the edits of base, added value and
 * ratio go through ItemOf, which adds an empty item on demand. Each edit makes the item recompute
 * its total at once, so a later read needs no refresh.
 */
using System.Collections.Generic;

namespace CommonUtility;

/// <summary>The attributes of a fighter.</summary>
public class Natures
{
    readonly Dictionary<NatureType, NatureItem> natureList = [];

    /// <summary>The dictionary itself, not a copy.</summary>
    public Dictionary<NatureType, NatureItem> GetNatureList() => natureList;

    public Natures Clone()
    {
        var copy = new Natures();
        // Items are mutable, so each one is cloned too; shared items would carry a change in one
        // fighter over to the other.
        foreach (var (type, item) in natureList)
            copy.AddNewNature(type, item.Clone());
        return copy;
    }

    public void Clear() => natureList.Clear();

    public NatureItem? GetNature(NatureType type) => natureList.GetValueOrDefault(type);

    /// <summary>
    /// Throws when the type already has an entry, because the dictionary's Add does not overwrite.
    /// </summary>
    public void SetNewNature(NatureType type, long value, long addValue, int ratio)
    {
        var item = new NatureItem();
        item.SetValue(value, addValue, ratio);
        AddNewNature(type, item);
    }

    /// <summary>The type must not be there yet.</summary>
    public void AddNewNature(NatureType type, NatureItem nature) => natureList.Add(type, nature);

    /// <summary>Never negative; the base and the added value may be.</summary>
    public long GetNatureValue(NatureType key) => GetNature(key) is { Value: > 0 } item ? item.Value : 0;

    public long GetNatureBaseValue(NatureType key) => GetNature(key)?.BaseValue ?? 0;

    public long GetNatureAddedValue(NatureType key) => GetNature(key)?.AddedValue ?? 0;

    public void AddNatureRatio(NatureType key, int ratio) => ItemOf(key).AddRatio(ratio);

    public void AddNatureBaseValue(NatureType key, long value) => ItemOf(key).AddBaseValue(value);

    public void SetNatureBaseValue(NatureType key, long value) => ItemOf(key).SetBaseValue(value);

    public void AddNatureAddedValue(NatureType key, long value) => ItemOf(key).AddAddedValue(value);

    public void SetNatureAddedValue(NatureType key, long value) => ItemOf(key).SetAddedValue(value);

    NatureItem ItemOf(NatureType key)
    {
        if (!natureList.TryGetValue(key, out var item)) natureList.Add(key, item = new NatureItem());
        return item;
    }
}
