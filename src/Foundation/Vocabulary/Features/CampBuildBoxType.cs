/*
 * Tells camp building boxes apart; a default 0 is no box.
 */
namespace EnumerateUtility;

public enum CampBuildBoxType
{
    StepBox = 1,
    BuildBox = 2,
    FlagBox = 3,
}
