/*
 * Declares, for tables about actors, which columns they have and which check a cell of each must
 * pass. A check gets the row and the cell's text and returns null when content, or else the
 * complaint. The checks are mostly put together from the shared ones, such as Optional around List
 * around Int; two are written here because they need a rule of their own.
 */
using Checks;
using Engine;
using static Checks.Cells;
using static Checks.EffectCells;
using Table = System.Collections.Generic.Dictionary<string, Checks.Cell>;

/// <summary>The columns of the tables that only actors read.</summary>
public sealed class ActorTables : TableRules
{
    /// <summary>
    /// The number's form is checked first, and its complaint wins. After that "len" is read from
    /// the row, not from the text given, so this check fits no column but "len". A length of 0 is
    /// refused.
    /// </summary>
    static readonly Cell lasting = (row, text) => Float(row, text) ?? (row.GetFloat("len") > 0 ? null : "has no length");
    /// <summary>
    /// The text is a format string that the shown words are put into: "&lt;{0}&gt;" passes,
    /// "&lt;&gt;" doesn't.
    /// </summary>
    static readonly Cell form = (_, text) => text.Contains("{0}", StringComparison.Ordinal) ? null : "has no room for the text";
    /// <summary>
    /// One object serves both Buff_Text and Energy_Text, so a column changed here changes for both.
    /// It must stand below the check for "{0}", as static fields are set from top to bottom.
    /// </summary>
    static readonly Table change = new()
    {
        ["BuffText"] = Text, ["IsPercent"] = Optional(Int), ["Atlas"] = File("UIAtlas/{0}"), ["AddBg"] = Text, ["RemoveBg"] = Text, ["AddIcon"] = Text, ["RemoveIcon"] = Text,
        ["AddColor"] = form, ["RemoveColor"] = form, ["AddFontColor"] = form, ["RemoveFontColor"] = form,
    };

    /// <summary>
    /// Names are compared with their case. A name written twice raises no error: the later entry
    /// replaces the earlier one.
    /// </summary>
    public override Dictionary<string, Table> Tables { get; } = new()
    {
        ["Animation"] = new()
        {
            ["model_name"] = Text, ["anim"] = Text, ["len"] = lasting, ["effect"] = Passing, ["target_effect"] = Passing,
            ["camera_shake"] = Optional(List(Parts(Enum<CameraShakeType>(), Int, Float), "||")), ["param"] = Text,
        },
        ["NPC"] = new() { ["id"] = In("NPC_Text"), ["model"] = Id("Model"), ["Born"] = Optional(Bool), ["DisableShadow"] = Optional(Bool), ["UseActorAudio"] = Optional(Bool) },
        ["NPC_Text"] = new() { ["id"] = Id("NPC"), ["name_text"] = Text, ["title_text"] = Text, ["NPC_Camera"] = Text },
        ["ZoneNPC"] = new()
        {
            ["NpcId"] = Id("NPC"), ["ZoneId"] = Id("Zone"), ["Type"] = Enum<NPCType>(), ["PosX"] = Float, ["PosZ"] = Float, ["Angle"] = Int,
            ["TotalTask"] = Optional(List(Int, ":")), ["FollowNPC"] = Optional(Bool), ["NPCBornTask"] = Optional(Int), ["param"] = Text,
        },
        ["Goods"] = new() { ["model"] = Id("Model") },
        ["ZoneGoods"] = new() { ["GoodsId"] = Id("Goods"), ["ZoneId"] = Id("Zone"), ["PosX"] = Float, ["PosZ"] = Float, ["Angle"] = Int, ["TotalTask"] = Optional(List(Int, ":")) },
        ["Monster_Text"] = new() { ["id"] = Id("Monster"), ["MonsterName"] = Text },
        ["HeroGodDetailClient"] = new() { ["HeroCardClientId"] = Id("HeroCardClient"), ["ModelId"] = Id("Model"), ["BattleModelId"] = Optional(Id("Model")), ["GodSound"] = Bool },
        ["ArenaConfig"] = new() { ["PlayerAngle"] = Int, ["EnemyAngle"] = Int },
        ["SceneConfig"] = new() { ["RoleLight_Y"] = Float, ["RoleLight_Intensity"] = Float, ["RoleLight_Range"] = Float, ["RoleLight_Color"] = Text },
        ["Buff_Text"] = change, ["Energy_Text"] = change,
    };
}
