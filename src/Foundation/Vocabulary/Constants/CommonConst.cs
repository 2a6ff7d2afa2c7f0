/*
 * Gathers the fixed numbers and texts shared by configuration, ranking, map actions, recharge
 * orders and parameter lookups. The id ranges do not overlap, so an id alone tells which kind of
 * entry it belongs to. As constants, the values are compiled into the assemblies that use them, so
 * a change needs those rebuilt too.
 */
namespace CommonUtility;

public static class CommonConst
{
    // Id ranges of the configuration tables, both ends included.
    public const int SKILL_MIN_ID = 1;
    public const int SKILL_MAX_ID = 500;
    /// <summary>
    /// The values of CurrenciesType, 501 to 522, fall inside this range.
    /// </summary>
    public const int RESOURCE_MIN_ID = 501;
    public const int RESOURCE_MAX_ID = 999;
    public const int HERO_MIN_ID = 1000;
    public const int HERO_MAX_ID = 2000;
    public const int EMAIL_MIN_ID = 2001;
    public const int EMAIL_MAX_ID = 5000;
    public const int ITEM_MIN_ID = 5001;
    public const int ITEM_MAX_ID = 9999;
    public const int TASK_MIN_ID = 10000;
    public const int TASK_MAX_ID = 99999;
    public const int HERO_SKIN_MIN_ID = 100000;
    public const int HERO_SKIN_MAX_ID = 200000;
    /// <summary>
    /// Ids 200001 to 299999, between hero skins and fashion, belong to no range here.
    /// </summary>
    public const int FASHION_MIN_ID = 300000;
    public const int FASHION_MAX_ID = 400000;
    public const int ITEM_ROUTE_MIN_ID = 1000000;
    public const int ITEM_ROUTE_MAX_ID = 1100000;

    // Battle ranking.
    public const int BATTLE_LEVEL_BASE = 500;
    public const int BATTLE_RANKING_VALUE_BASE = 1000;
    /// <summary>
    /// Smallest ranking value, well below the base of 1000.
    /// </summary>
    public const int BATTLE_RANKING_VALUE_MINI = 1;

    // Actions of non-player characters and collection points.
    public const string NPC_TRIGGER = "NPC_Trigger";
    public const string GOODS_COLLECT = "Goods_Collect";
    public const string TREASURE_DIG = "Treasure_Dig";
    public const string HIGH_TREASURE_DIG = "High_Treasure_Dig";
    public const string NPC_INTEGRALBOSSPANEL = "NPC_IntegralBossPanel";
    public const string NPC_THEMEBOSS = "NPC_ThemeBoss";

    /// <summary>
    /// Uses a 24-hour clock and four fractional digits, so text keeps time to a tenth of a
    /// millisecond; parsing must expect the same shape.
    /// </summary>
    public const string DATETIME_F_TO_STRING = "yyyy-MM-dd HH:mm:ss.ffff";

    // Steps of a recharge order.
    public const string RECHARGE_CREATE = "create";
    public const string RECHARGE_MAKE = "make";
    public const string RECHARGE_GET = "get";

    public const string CARD_QUALITY_COMMON = "common";
    public const string CARD_QUALITY_RARE = "rare";
    public const string CARD_QUALITY_EPIC = "epic";
    public const string CARD_QUALITY_LEGENDARY = "legendary";

    // Parameter keys.
    public const string EMAIL_HERO_ID = "hero_id";
    public const string EMAIL_ITEM_ID = "item_id";
    public const string CAMP_ID = "camp";
    public const string NAME = "name";
    public const string FORT_ID = "fort_id";
    public const string DUNGEON_ID = "dungeon_id";
    public const string RANK = "rank";
}
