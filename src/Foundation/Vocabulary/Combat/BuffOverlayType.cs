/*
 * Lists how a new buff meets an existing one, by type or id.
 */
namespace CommonUtility;

public enum BuffOverlayType
{
    NoEffect = 1,
    ReplaceByType = 2,
    Add = 3,
    ReplaceById = 4,
    NotAddById = 5,
    PileById = 6,
    ResetTimeById = 7,
}
