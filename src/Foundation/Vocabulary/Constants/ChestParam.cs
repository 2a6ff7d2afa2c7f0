/*
 * Carries the gold, diamond, recharge, absence and chest-count figures used for chests. It has no
 * logic of its own: unset figures are 0, and nothing here rejects a negative number or keeps
 * related counts consistent.
 */
namespace CommonUtility;

public class ChestParam
{
    public int Gold { get; set; }
    public int Diamond { get; set; }
    public int AccumulatedRecharge { get; set; }
    public int OfflineDays { get; set; }
    public int SevenDayOpenChestCount { get; set; }
    public int GoldChestDay { get; set; }
    public int DiamondChestDay { get; set; }
    public int ExpendChest1Count { get; set; }
    public int ExpendChest2Count { get; set; }
    public int ExpendChest3Count { get; set; }
    public int AttractChest1Count { get; set; }
    public int AttractChest2Count { get; set; }
    public int AttractChest3Count { get; set; }
    public int ReturnChest1Count { get; set; }
    public int ReturnChest2Count { get; set; }
    public int LeaveChestCount { get; set; }
}
