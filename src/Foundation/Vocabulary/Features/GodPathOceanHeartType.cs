/*
 * Separates opening from repainting; an unset value reads as Open.
 */
namespace EnumerateUtility;

public enum GodPathOceanHeartType
{
    Open = 0,
    Repaint = 1,
}
