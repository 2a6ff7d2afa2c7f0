/*
 * Numbers the god path cards from 1; a default 0 is no card.
 */
namespace EnumerateUtility;

public enum GodPathCardType
{
    Power = 1,
    Skill = 2,
    Speed = 3,
    Super = 4,
}
