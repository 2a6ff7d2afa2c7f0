/*
 * Describes the columns of the tables for cameras, shakes, scene effects and emoticons, with the
 * kind of cell expected in each. It is data only, handed to TableRules through the overridden
 * Tables. The code that uses these tables reads columns by their text names, as Title_WorldEmoji
 * does with "emojiName", so a renamed column has to change in both places.
 */
using Checks;
using static Checks.Cells;
using Table = System.Collections.Generic.Dictionary<string, Checks.Cell>;

/// <summary>The columns of the tables for cameras, scene effects and signs of mood.</summary>
public sealed class WorldTables : TableRules
{
    /// <summary>
    /// In a File pattern the cell takes the place of {0}. The emojiName of "WorldEmoticon" has to
    /// name a row of "DynamicEmoticon", since Title_WorldEmoji plays both kinds by such a name.
    /// </summary>
    public override Dictionary<string, Table> Tables { get; } = new()
    {
        ["BattleCameraConfig"] = new() { ["default"] = Text },
        ["SceneCameraConfig"] = new()
        {
            ["PosX"] = Optional(Float), ["PosY"] = Optional(Float), ["PosZ"] = Optional(Float),
            ["AngleX"] = Optional(Float), ["AngleY"] = Optional(Float), ["AngleZ"] = Optional(Float),
        },
        ["CameraAnimation"] = new() { ["anim"] = File("Camera/CameraAnim/{0}") },
        ["CameraRandomShakeConfig"] = new()
        {
            ["Duration"] = Float, ["MaxOffsetX"] = Optional(Float), ["MaxOffsetY"] = Optional(Float), ["MaxOffsetZ"] = Optional(Float),
            ["MaxAngleX"] = Optional(Float), ["MaxAngleY"] = Optional(Float), ["MaxAngleZ"] = Optional(Float), ["MaxOffsetFOV"] = Optional(Float),
        },
        ["CameraShakeConfig_DL"] = new()
        {
            ["PosX"] = Optional(Float), ["PosY"] = Optional(Float), ["PosZ"] = Optional(Float), ["OffsetFOV"] = Float,
            ["DurationGo"] = Float, ["EaseTypeGo"] = Enum<SimpleEasing.EasingTypes>(), ["DurationBack"] = Optional(Float),
            ["EaseTypeBack"] = Enum<SimpleEasing.EasingTypes>(),
        },
        ["SceneEffect"] = new() { ["path"] = File("Effect/{0}"), ["life"] = Float },
        ["DynamicEmoticon"] = new() { ["img_name"] = Text, ["loop"] = Int, ["total"] = Int, ["per_time"] = Float, ["queue"] = Optional(List(Int, ",")) },
        ["WorldEmoticon"] = new() { ["emojiName"] = Name("DynamicEmoticon") },
    };
}
