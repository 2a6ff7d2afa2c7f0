/*
 * Two trident steps, Open being what an unset value reads as.
 */
namespace EnumerateUtility;

public enum GodPathTridentType
{
    Open = 0,
    Push = 1,
}
