/*
 * Names why items are dropped; a default 0 gives no reason.
 */
namespace EnumerateUtility;

public enum DropItemReason
{
    PVPDie = 1,
}
