/*
 * Tracks a gift from unbought to received; Received is 3, and 2 has no name.
 */
namespace EnumerateUtility;

public enum GiftBuyState
{
    NotBuy = 0,
    Bought = 1,
    Received = 3,
}
