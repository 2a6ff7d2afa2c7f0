/*
 * What may be done with an item; unset permits both operations.
 */
namespace EnumerateUtility;

public enum ItemOperationType
{
    BothUseAndSell = 0,
    OnlyUse = 1,
    OnlySell = 2,
}
