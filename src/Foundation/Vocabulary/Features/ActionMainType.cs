/*
 * Groups actions broadly; its order follows the blocks of fifty in ActionType.
 */
namespace EnumerateUtility;

public enum ActionMainType
{
    None = 0,
    GainHero = 1,
    TrainHero = 2,
    MainTask = 3,
    SecretArea = 4,
    Pay = 5,
    Activity = 6,
    Back = 7,
}
