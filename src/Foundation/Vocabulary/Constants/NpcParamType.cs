/*
 * Fixes the parameter names for an NPC's target map, position and angle.
 */
namespace EnumerateUtility;

public static class NpcParamType
{
    public const string FLY_MAP_ID = "fly_map_id";
    public const string POS_X = "pos_x";
    public const string POS_Y = "pos_y";
    public const string ANGLE = "angle";
}
