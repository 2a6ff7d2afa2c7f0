/*
 * Holds a ring's level, position and year and reads the rest from its model; without a model those
 * values are 0, not an error.
 */
namespace ZoneServerLib;

/// <summary>A soul ring in its place.</summary>
public class SoulRingItem(SoulRingModel? model, int level, int position, int year)
{
    public int Level { get; set; } = level;
    public int Position { get; set; } = position;
    public int Year { get; set; } = year;
    public int modelId => model?.Id ?? 0;
    public int IniLevel => model?.IniLevel ?? 0;
    public TimeSpan AbTime => model?.AbTime ?? default;
    public int SpecId => model?.SPAttrType ?? 0;
}
