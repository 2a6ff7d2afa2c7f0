/*
 * Broad item classes, where 0 stands for no class at all.
 */
namespace EnumerateUtility;

public enum ItemsType
{
    NONE = 0,
    FASHION = 1,
    MATERIAL = 2,
    CONSUMABLES = 3,
    EQUIPMENT = 4,
}
