/*
 * Fixes the parameter names by which task settings are looked up. DUNGEON, DUNGEON_LIST and
 * DUNGEON_TYPES are three separate keys, "dungeon", "dungeon_list" and "dungeon_types", so a value
 * stored under one is not found under another.
 */
namespace EnumerateUtility;

public static class TaskParamType
{
    public const string NUM = "num";
    public const string CONSUMABLE = "consumable";
    public const string HERO_ID = "hero_id";
    public const string MODEL = "model";
    public const string GOODS = "goods";
    public const string LEVEL = "level";
    public const string MONSTER = "monster";
    public const string JOB = "job";
    public const string QUALITY = "quality";
    public const string TYPE = "type";
    public const string SUB_TYPE = "sub_type";
    public const string DUNGEON = "dungeon";
    public const string DUNGEON_LIST = "dungeon_list";
    public const string DUNGEON_TYPES = "dungeon_types";
    public const string FINISH_PRO = "finish_pro";
    public const string SLOT = "slot";
    public const string VALUE = "value";
    public const string ID = "id";
}
