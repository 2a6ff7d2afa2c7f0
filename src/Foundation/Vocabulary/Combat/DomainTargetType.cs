/*
 * Picks whom a domain affects; its numbers differ from those of TargetType.
 */
namespace CommonUtility;

public enum DomainTargetType
{
    Self = 1,
    AllAlly = 2,
    AllEnemy = 3,
}
