/*
 * Fixes the parameter names of activities, so writers and readers use the same text.
 */
namespace EnumerateUtility;

public static class ActivityParamType
{
    public const string NUM = "num";
    public const string LIMIT = "limit";
    public const string ITEM = "item";
    public const string GAME_LEVEL = "game_level";
}
