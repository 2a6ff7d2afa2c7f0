/*
 * Separates hearts given from hearts taken; an unset value reads as Give.
 */
namespace EnumerateUtility;

public enum FriendlyHeartCountType
{
    Give = 0,
    Take = 1,
}
