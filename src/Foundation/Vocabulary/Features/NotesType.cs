/*
 * Kinds of notes; the special ones start at 101, far from Normal.
 */
namespace EnumerateUtility;

public enum NotesType
{
    Normal = 0,
    HidderWeaponItem = 101,
    SeaTreasure = 102,
}
