/*
 * Defines only the empty equipment index, which an unset value also gives.
 */
namespace EnumerateUtility;

public enum EquipIndexType
{
    None = 0,
}
